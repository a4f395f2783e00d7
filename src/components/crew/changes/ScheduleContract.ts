/*
 * Shows the contract of one seafarer in a crew change plan, read-only. The route gives the plan's
 * id and the line's index; the whole plan is loaded, and only the contract of that line is passed
 * on as the record.
 */
import type { Data } from '@/api/call'
import { crewBatchShiftsPlanInfoGetBatchShiftsInfoById } from '@/api/crew'
import { isFilled } from '@/shared/forms/checks'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { crewBasicsTab } from '../crewRecord'

/**
 * Both numbers are needed: 12 and 0 give "12±0", but 12 and '' give no term.
 */
const term = ({ contractTermBegin: months, contractTermEnd: margin }: Data) =>
  isFilled(months) && isFilled(margin) ? `${months}±${margin}` : undefined

/** Loads the contract of one line of a crew change plan. The server only sends contracts with the whole plan. */
async function fetchContract({ index, ...query }: Data) {
  // The index was taken out of the query, so the server only gets id and compId.
  const response = await crewBatchShiftsPlanInfoGetBatchShiftsInfoById(query)
  // The index from the route is a string, which works as an array key: "0" finds the first line. A
  // missing plan, line or contract gives undefined instead of throwing.
  return { ...response, data: response.data?.detailInfos?.[index]?.contractInfoTemp }
}

export const ScheduleContract = recordDetail({
  title: 'crewManage.allocateContract.contract',
  params: ({ id, index }) => ({ id, index, compId: userInfo().compId }),
  fetchRecord: fetchContract,
  ...readOnly,
  tabs: [
    crewBasicsTab(
      [
        ['crewManage.allocateContract.contractNumber', 'contractNo'],
        ['crewManage.allocateContract.signingDate', 'signDate'],
        ['crewManage.allocateContract.status', 'contractStatusValue'],
        ['crewManage.allocateContract.term', term],
        ['crewManage.allocateContract.shipowner', 'compName'],
        ['crewManage.allocateContract.ship', 'vesselName'],
        ['crewManage.allocateContract.position', 'servDutyName'],
        ['crewManage.allocateContract.onDate', 'onBoardDate'],
        ['crewManage.allocateContract.downDate', 'upBoardDate'],
        ['crewManage.allocateContract.company', 'ownedOutCompName'],
        ['crewManage.allocateContract.person', 'successionUser'],
      ],
      [filesCell('appendixFileUrl', 'crewManage.allocateContract.file', 'addressCount')],
    ),
  ],
})
