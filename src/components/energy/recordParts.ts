import { approvalState } from '@/shared/cells/approvalState'
import type { Cell } from '@/shared/cells/lines'
import { attachments, remark } from '@/shared/records/sections'

/** How far the approval is; before it begins, the status of the record itself. */
export const approvalStatus = approvalState('statusName')

/** Who made a record, and when. */
export const maker: readonly [Cell, Cell] = [
  ['cg.spareParity.makeUserName', 'reporter'],
  ['cg.spareParity.makeDate', 'reportDate'],
]

/** What stands at the end of a record's first page. */
export const ending = [remark('recordMemo'), attachments('appendixArray')]
