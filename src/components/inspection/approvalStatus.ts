import type { Data } from '@/api/call'
import { inLanguage, language } from '@/lang'

/** How far the approval is; a report without one has a status of its own. */
const statusField = ({ approveStatus }: Data) => (approveStatus ? 'approveStatus' : 'status')

export const approvalStatus = (report: Data) => inLanguage(report, statusField(report)) || undefined

/** The same where a status without an English text stays empty in English. */
export const approvalStatusAsSent = (report: Data) =>
  language() === 'en' ? (report[`${statusField(report)}En`] ?? '') : approvalStatus(report)
