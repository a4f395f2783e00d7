/*
 * Builds two screens for crew change plans from plain configuration: a filtered, paged list and
 * the detail that its cards open by the name 'ScheduleDetail'. The list's state cell goes through
 * planState, which picks one of two fields of a plan. The detail fetches one plan, passes it
 * through transform, and only then do the tabs read it, so the cards of detailInfos work on the
 * extended lines and not on those the server sent. Histories and approval buttons come from shared
 * definitions for this kind of plan.
 */
import type { Data } from '@/api/call'
import { crewBatchShiftsPlanInfoGetBatchShiftsInfoById, crewBatchShiftsPlanInfoGetPageByCondition } from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { crewPlan } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { reviewQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { screenButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { childCards } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { userInfo } from '@/utils/session'
import { crewBasicsTab } from '../crewRecord'
import ContractLink from './ContractLink.vue'
import { crewPlanHistory } from './histories'

/**
 * A plan with statusFlag '3' shows its approveStatus, and one with another flag shows its status.
 * The reviewQueue filter below passes a '3' of its own for the same field, so a change to this
 * constant doesn't reach the filter.
 */
const inApproval = '3'

/** The approval's status while the plan is in approval, otherwise the plan's own status. */
const planState = (plan: Data) => localized(isCode(plan.statusFlag, inApproval) ? 'approveStatus' : 'status')(plan)

/** The plans of crew changes: who leaves a ship and who joins. */
export const ScheduleList = recordList({
  title: 'crewManage.allocate.plan',
  fetchPage: crewBatchShiftsPlanInfoGetPageByCondition,
  query: { status: '' },
  filters: [
    search('crewManage.allocate.placeHolder', { initial: {} }),
    reviewQueue('statusFlag', '3'),
    menu('vesselIdArr', shipOptions),
    dateRange('changeStartDate', 'changeEndDate', 'crewManage.screenCondition.allocaDate'),
  ],
  card: {
    title: ['crewManage.allocate.batchNo', 'batchNo'],
    colon: '：',
    lines: [
      beside(['crewManage.allocate.shipName', 'vesselName'], ['crewManage.allocate.allocateType', 'shiftsType']),
      beside(['crewManage.allocate.allocateUser', 'shiftsUser'], ['crewManage.allocate.allocateDate', 'changeDate']),
      ['crewManage.allocate.boardingStaff', 'seafarerOn'],
      ['crewManage.allocate.boatStaff', 'seafarerDown'],
      ['crewManage.common.remarks', 'remark'],
    ],
    status: ['crewManage.common.status', planState],
  },
  opens: 'ScheduleDetail',
})

/**
 * The index that transform adds is the line's zero-based place in the server's array: plan 12 with
 * two lines gives index 0 and 1, both with planId 12. Sorting or filtering the lines before this
 * step would therefore change what the index points to. A plan without detailInfos keeps the field
 * undefined, and the rest of the plan is copied unchanged.
 */
export const ScheduleDetail = recordDetail({
  title: 'crewManage.allocate.detail',
  // Only the id comes from the caller. The company is read from the session at each call, not when
  // the module loads, so it belongs to the user of that moment.
  params: ({ id }) => ({ id, compId: userInfo().compId }),
  fetchRecord: crewBatchShiftsPlanInfoGetBatchShiftsInfoById,
  // The link to a line's contract needs the plan's id and the line's index.
  transform: (plan) => ({
    ...plan,
    detailInfos: plan.detailInfos?.map((line: Data, index: number) => ({ ...line, index, planId: plan.id })),
  }),
  histories: crewPlanHistory,
  approvalButtons: screenButtons(crewPlan),
  followUps: ['ScheduleContract'],
  tabs: [
    crewBasicsTab([
      ['crewManage.allocate.shipName', 'vesselName'],
      ['crewManage.allocate.allocateType', 'shiftsType'],
      ['crewManage.allocate.allocateDate', 'changeDate'],
      ['crewManage.allocate.allocateUser', 'shiftsUser'],
      ['crewManage.common.remarks', 'remark'],
    ]),
    {
      title: 'crewManage.allocate.contentInfo',
      sections: [
        childCards('detailInfos', {
          title: 'dutyNameOn',
          lines: [
            beside(
              ['crewManage.allocate.boardingStaff', 'seafarerNameOn'],
              ['crewManage.allocate.boatStaff', 'seafarerNameDown'],
            ),
            ['crewManage.allocate.downDate', 'disembarkationDate'],
            ['crewManage.allocate.upDate', 'embarkationDate'],
            beside(
              ['crewManage.allocate.downPlace', 'disembarkationPlace'],
              ['crewManage.allocate.upPlace', 'embarkationPlace'],
            ),
            ContractLink,
            ['crewManage.allocate.downReason', 'downReason'],
            ['crewManage.common.remarks', 'remarks'],
          ],
        }),
      ],
    },
  ],
})
