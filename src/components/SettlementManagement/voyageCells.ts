/*
 * Holds the cells that several settlement pages show for a voyage, as pairs of a message key and a
 * field name. The pages spread or pass these arrays, so a change here shows on all pages that use
 * them, and their order is the order on the screen.
 */
import { createdBy } from '@/shared/cells/createdBy'
import type { Cell } from '@/shared/cells/lines'

/** The first cells of a bill for a voyage. */
export const bill: Cell[] = [
  ['settlementManagement.NameOfVessel', 'vesselName'],
  ['settlementManagement.voyageNumber', 'voyageNo'],
  ...createdBy('preparedBy', 'makeDate'),
  ['settlementManagement.BusinessType', 'businessName'],
  ['settlementManagement.ContractNo', 'contractCode'],
]

/**
 * The quantity, the price and the resulting amount are three separate fields of a voyage; the
 * amount isn't multiplied out here.
 */
export const freight: Cell[] = [
  ['settlementManagement.table45', 'quantity'],
  ['settlementManagement.table46', 'unitPrice'],
  ['settlementManagement.table47', 'amount'],
]

/** The charges in addition to the freight, and the total. */
export const charges: Cell[] = [
  ['settlementManagement.table48', 'prepaidExpenses'],
  ['settlementManagement.table49', 'subtotalExpenses'],
  ['settlementManagement.table50', 'additionalUnitPrice'],
  ['settlementManagement.table51', 'additionalSubstitute'],
  ['settlementManagement.table52', 'additionalFreight'],
  ['settlementManagement.table53', 'taxes'],
  ['settlementManagement.table54', 'totalReceivables'],
]
