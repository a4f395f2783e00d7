import { approvalState } from '@/shared/cells/approvalState'
import { attachments, remark } from '@/shared/records/sections'

/** How far the approval is; before it begins, the status of the record itself. */
export const approvalStatus = approvalState('statusName')

/** What stands at the end of a record's first page. */
export const ending = [remark('recordMemo'), attachments('appendixArray')]
