import type { Data } from '@/api/call'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { totalBar, type Section } from './sections'

/** What is granted concerns whoever decides it, and everybody once it is decided. */
export const isGranted = ({ taskId, statusFlag }: Data): boolean => !!taskId || String(statusFlag) === '11'

/** What has been granted of all that was applied for, at the foot of its tab. */
export const approvedTotal: Section = {
  ...totalBar('rp.approveAllMoney', ({ spAmount }) => inCurrency(spAmount || '0.00', companyCurrency())),
  shown: isGranted,
}
