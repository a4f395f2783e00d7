import type { Data } from '@/api/call'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { isCode } from '@/utils/isCode'
import { totalBar, type Section } from './sections'

/** The approved amounts are shown to the user who decides, and after the decision to everybody. */
export const showsApprovedAmounts = ({ taskId, statusFlag }: Data): boolean => !!taskId || isCode(statusFlag, '11')

/** The total of the approved amounts. */
export const approvedTotal: Section = {
  ...totalBar('rp.approveAllMoney', ({ spAmount }) => inCurrency(spAmount || '0.00', companyCurrency())),
  shown: showsApprovedAmounts,
}
