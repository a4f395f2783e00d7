import type { Data } from '@/api/call'
import { shipDeptOptions, shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import { chips, menu } from '@/shared/lists/filters'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { withLines } from '@/shared/records/recordDetail'
import { filesCell, remark } from '@/shared/records/sections'

// What the lists and the records of the stores have in common

/** A list that keeps its rows when the phone goes offline, because a ship's store often has no connection. */
export const storeList = ({ card, ...description }: ListDescription & { card: Card }) =>
  recordList({ ...description, card: { colon: '：', ...card }, staysOffline: true })

/** A reset of the filters keeps the ship. */
export const shipMenu = menu('vesselId', shipOptions)

/** For lists that start with all departments for every user. */
export const anyDepartment = chips('deptId', 'wb.workFirst.department', shipDeptOptions)

export const billStatus = (field = 'statusName') => approvalState(field, localized)

/**
 * A bill with its lines and the user's task. `idField` has the bill's id, by which its approval history is found. A
 * field `id` beside it would belong to another record.
 */
export const billWithId =
  (idField: string) =>
  (data: Data): Data => ({ ...withLines(data), id: data.info?.[idField] })

/** The options for the first tab of a bill. */
export const billBasicsOptions = {
  status: approvalState('statusName'),
  after: [remark('remark', 'cg.applydetails.applemark'), filesCell('appendixId', 'oil.common.file')],
}
