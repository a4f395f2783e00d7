import type { Data } from '@/api/call'
import { shipDeptOptions, shipOptions } from '@/api/shared'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import { localizedOrEmpty } from '@/shared/cells/values'
import { chips, menu } from '@/shared/lists/filters'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { withLines } from '@/shared/records/recordDetail'
import { filesCell, remark } from '@/shared/records/sections'

// What the lists and the records of the stores have in common

/** Whoever stands in a store without a connection still has in hand what was found. */
export const storeList = ({ card, ...description }: ListDescription & { card: Card }) =>
  recordList({ ...description, card: { colon: '：', ...card }, staysOffline: true })

/** The ship stays when the sheet of filters is reset. */
export const shipMenu = menu('vesselId', shipOptions)

/** For lists that start with the bills of all departments, whoever looks at them. */
export const anyDepartment = chips('deptId', 'wb.workFirst.department', shipDeptOptions)

/** In English it is as it was sent, even if that is nothing. */
export const billStatus = (own = 'statusName') => approvalState(own, localizedOrEmpty)

/**
 * A bill with its lines and the user's task. Some name their id after their kind, and the steps of their approval go
 * by that; an "id" beside it is another's.
 */
export const billWithId =
  (ownId: string) =>
  (answer: Data): Data => ({ ...withLines(answer), id: answer.info?.[ownId] })

/** What stands around the particulars of a bill. */
export const billBasicsOptions = {
  status: approvalState('statusName'),
  after: [remark('remark', 'cg.applydetails.applemark'), filesCell('appendixId', 'oil.common.file')],
}
