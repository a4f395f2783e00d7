/*
 * Declares the list of yearly repair plans and the detail screen of one plan. A plan is identified
 * by its year and number, and its ships are the lines in `details`, each with its own category,
 * duration, month and yard. The list is filtered by queue, status and creation date, and its cards
 * lead to the detail through the name of the second export.
 */
import {
  repairAnnualPlanInfoGetOneById,
  repairAnnualPlanInfoGetPageBy,
  repairAnnualPlanStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark } from '@/shared/records/sections'
import { unsorted } from './filters'

/** Which ships go to which yard in a year. */
export const yearRepairPlan = recordList({
  title: 'rp.planRepair.yearRepairPlan',
  fetchPage: repairAnnualPlanInfoGetPageBy,
  query: unsorted,
  filters: [
    search('rp.planRepair.yearRepairPlanPlaceHolder'),
    workQueue(),
    statuses(repairAnnualPlanStatusOptions, 'queryStatus'),
    dateRange('startMakeDate', 'endMakeDate', 'shipRepairManagement.makeDate'),
  ],
  card: {
    title: ['rp.planRepair.planYear', 'planYear'],
    lines: [
      ['rp.planRepair.planNo', 'planNo'],
      ['rp.planRepair.planRepairShip', 'vesselName'],
      beside(...createdBy('maker', 'makeDate')),
    ],
    status: approvalState(),
  },
  opens: 'yearRepairPlanDetail',
})

/**
 * The creator and the creation date come from the same createdBy fields as on the card, but the
 * state is read from `status` and not through approvalState().
 */
export const yearRepairPlanDetail = recordDetail({
  title: 'rp.planRepair.yearRepairPlanDetali',
  fetchRecord: repairAnnualPlanInfoGetOneById,
  transform: withLines,
  tabs: [
    basicsTab(
      [
        ['rp.planRepair.planNo', 'planNo'],
        ['rp.planRepair.planYear', 'planYear'],
        ...createdBy('maker', 'makeDate'),
      ],
      { status: 'status', after: [remark('remark'), filesCell('appendixId')] },
    ),
    {
      title: 'rp.planRepair.planRepairShipInfo',
      // Only a missing `details` hides the tab. An empty array passes this test, and as the cards
      // have no further condition on the length, the tab then appears without any ships.
      shown: ({ details }) => !!details,
      sections: [
        childCards('details', {
          title: 'vesselName',
          lines: [
            beside(['rp.planRepair.repairCategory', 'itemName'], ['rp.planRepair.estimatedRepairDays', 'repairDays']),
            ['rp.planRepair.expectedRepairMonth', 'planMonth'],
            ['rp.planRepair.plannedRepairManufacturer', 'planRepairFactory'],
            ['rp.planRepair.certTerm', 'certificateDate'],
            ['rp.planRepair.lastRepairManufactor', 'lastRepairFactory'],
            ['cg.sparePurchase.remark', 'itemRemark'],
          ],
        }),
      ],
    },
  ],
})
