/*
 * Defines the list of completion records for voyage repairs and the screen for one record. The
 * list can be narrowed by repairer, with the choices coming from `repairVoyageRepairerOptions`,
 * and its cards give the number of completion files. The detail screen shows the files themselves,
 * links the bills that belong to the same repair through `billsOfRepair`, and names the repairers
 * in a second tab.
 */
import {
  repairVoyageCompleteStatusOptions,
  repairVoyageRepairCompleteInfoGetOneById,
  repairVoyageRepairCompleteInfoGetPageByCondition,
  repairVoyageRepairCompleteInfoGetRelevanceBill,
  repairVoyageRepairerOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { fileCount } from '@/shared/cells/fileCount'
import { beside } from '@/shared/cells/lines'
import { chips, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark } from '@/shared/records/sections'
import { oneShip, repairQueue, repairDates, unsorted } from '../filters'
import { billsOfRepair } from './billsOfRepair'
import { repairers } from './repairers'

/** What was done on a voyage repair, and by whom. */
export const temporaryCompletionList = recordList({
  title: 'rp.temporaryRepair.completionDetail',
  fetchPage: repairVoyageRepairCompleteInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.temporaryRepair.completionPlaceHolder'),
    repairQueue,
    oneShip,
    chips('repairerId', 'rp.repairUnit', repairVoyageRepairerOptions),
    statuses(repairVoyageCompleteStatusOptions),
    repairDates('startDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.temporaryRepair.completionNo', 'completeNo'],
      ['rp.repairUnit', 'repairer'],
      beside(...createdBy('makeUser', 'makeDate')),
      fileCount('cg.oilPurchase.appendix', 'completeAppendixIds'),
    ],
    status: approvalState(),
  },
  opens: 'temporaryCompletionDetail',
})

/**
 * Two sets of files stand below the basics, so each has its own label: the project's files and
 * those of the completion. The latter come from `completeAppendixIds`, the field that the list
 * counts.
 */
export const temporaryCompletionDetail = recordDetail({
  title: 'rp.temporaryRepair.completionDetail',
  fetchRecord: repairVoyageRepairCompleteInfoGetOneById,
  histories: operationHistory,
  related: billsOfRepair(repairVoyageRepairCompleteInfoGetRelevanceBill),
  tabs: [
    basicsTab(
      [
        ['rp.temporaryRepair.completionNo', 'completeNo'],
        ['rp.vesselName', 'vesselName'],
        ...createdBy('makeUser', 'makeDate'),
      ],
      {
        status: approvalState(),
        after: [
          remark('remark'),
          filesCell('projectAppendixIds', 'rp.temporaryRepair.engineeringData'),
          filesCell('completeAppendixIds', 'rp.temporaryRepair.completionList'),
        ],
      },
    ),
    {
      title: 'rp.temporaryRepair.outsourcingUnit',
      // The tab is hidden if the server sends no `detailList`. An empty array is truthy and keeps
      // the tab, but `repairers` then checks the length and leaves just its heading. With two
      // entries it shows the heading and a card for each, titled by `repairer`.
      shown: ({ detailList }) => !!detailList,
      sections: repairers('detailList'),
    },
  ],
})
