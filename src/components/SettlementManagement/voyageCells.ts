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
  ['settlementManagement.freightRate', 'unitPrice'],
  ['settlementManagement.freightAmount', 'amount'],
]

/** What comes to the freight, up to the total. */
export const charges: Cell[] = [
  ['settlementManagement.prepaidExpenses', 'prepaidExpenses'],
  ['settlementManagement.subtotalExpenses', 'subtotalExpenses'],
  ['settlementManagement.additionalRate', 'additionalUnitPrice'],
  ['settlementManagement.additionalExpenses', 'additionalSubstitute'],
  ['settlementManagement.additionalFreight', 'additionalFreight'],
  ['settlementManagement.taxes', 'taxes'],
  ['settlementManagement.totalReceivable', 'totalReceivables'],
]
