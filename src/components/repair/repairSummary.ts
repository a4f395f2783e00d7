/*
 * Defines the list of feedback on repairs and the screen for one feedback record. The list fetches
 * pages by the chosen filters and shows them as cards; a card leads to the detail screen through
 * the name in `opens`, which has to match the exported `repairSummaryDetail`. Both screens take
 * the author and date from `createdBy`, which yields several lines: the card puts them beside each
 * other, the detail screen spreads them into its basics.
 */
import {
  repairQualityFeedbackInfoGetFeedbackInfo,
  repairQualityFeedbackInfoGetPageByCondition,
  repairQualityFeedbackStatusOptions,
} from '@/api/repair'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, departments, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark, textBlock } from '@/shared/records/sections'
import { repairQueue, shipMenu, unsorted } from './filters'
import RepairerRating from './RepairerRating.vue'

/** The ships' feedback on repairs and repairers. */
export const repairSummary = recordList({
  title: 'rp.planRepair.repairSummary',
  fetchPage: repairQualityFeedbackInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.planRepair.repairSummaryPlaceHolder'),
    repairQueue,
    shipMenu,
    departments('wb.plan.deptName'),
    statuses(repairQualityFeedbackStatusOptions),
    dateRange('startDate', 'endDate', 'shipRepairManagement.makeDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.repairUnit', 'shipyardName'],
      beside(...createdBy('fillUserName', 'fillDate')),
    ],
    status: 'status',
  },
  opens: 'repairSummaryDetail',
})

/**
 * The record fills three tabs. Its `remark` appears twice, below the basics and as the text of the
 * second tab, so a change to that field affects both. The third tab combines `RepairerRating`, a
 * component of its own because a rating is not a plain label and value, with the written
 * `evaluation` below it. The status is read directly from the field `status`, as on the card in
 * the list.
 */
export const repairSummaryDetail = recordDetail({
  title: 'rp.planRepair.repairSummaryDetail',
  fetchRecord: repairQualityFeedbackInfoGetFeedbackInfo,
  histories: operationHistory,
  tabs: [
    basicsTab(
      [
        ['rp.vesselName', 'vesselName'],
        ['rp.repairUnit', 'shipyardName'],
        ...createdBy('fillUserName', 'fillDate'),
        ['rp.temporaryRepair.completionNo', 'feedbackNo'],
        ['rp.planRepair.actualRepairStartTime', 'repairStartDate'],
        ['rp.planRepair.actualRepairEndTime', 'repairEnDate'],
        ['rp.planRepair.total', 'totalDays'],
      ],
      { status: 'status', after: [remark('remark'), filesCell('appendixFlag')] },
    ),
    { title: 'rp.mainprojectContent', sections: [textBlock('remark', 'rp.planRepair.mainContent')] },
    {
      title: 'rp.planRepair.repairUnitEvaluation',
      sections: [{ component: RepairerRating }, textBlock('evaluation', 'rp.planRepair.supplementaryEvaluation')],
    },
  ],
})
