import type { Cell } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/whoAndWhen'

/** Stands at the head of a bill for a voyage. */
export const bill: Cell[] = [
  ['word.ship', 'vesselName'],
  ['word.voyage', 'voyageNo'],
  ...maker('preparedBy', 'makeDate'),
  ['word.businessType', 'businessName'],
  ['settlementManagement.ContractNo', 'contractCode'],
]

export const freight: Cell[] = [
  ['word.quantity', 'quantity'],
  ['settlementManagement.table46', 'unitPrice'],
  ['settlementManagement.table47', 'amount'],
]

/** What comes to the freight, up to the total. */
export const charges: Cell[] = [
  ['settlementManagement.table48', 'prepaidExpenses'],
  ['settlementManagement.table49', 'subtotalExpenses'],
  ['settlementManagement.table50', 'additionalUnitPrice'],
  ['settlementManagement.table51', 'additionalSubstitute'],
  ['settlementManagement.table52', 'additionalFreight'],
  ['settlementManagement.table53', 'taxes'],
  ['settlementManagement.table54', 'totalReceivables'],
]
