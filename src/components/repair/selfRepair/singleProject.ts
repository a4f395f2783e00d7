/*
 * Defines the list of applications for own repairs and the screen for one application. The list
 * takes its work queue from 'searchType', not from the shared `repairQueue`, in step with the
 * count in the menu. The detail screen prepares the record with `withLines` and builds the item
 * cards from the application itself, because the application decides whether approved amounts may
 * be seen.
 */
import {
  repairSelfApplyInfoGetInfoById,
  repairSelfApplyInfoGetPageByCondition,
  repairSelfApplyStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Cell } from '@/shared/cells/lines'
import { dateRange, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { approvedTotal, showsApprovedAmounts } from '@/shared/records/approvedTotal'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark } from '@/shared/records/sections'
import { amountUnlessZero } from '../amounts'
import { shipMenu, unsorted } from '../filters'
import { workDone } from './workDone'

/** Applications for repairs that a ship or the company wants to carry out itself. */
export const singleProject = recordList({
  title: 'rp.selfStudy.singleProject',
  fetchPage: repairSelfApplyInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.selfStudy.placeHolder'),
    workQueue('searchType'),
    shipMenu,
    statuses(repairSelfApplyStatusOptions),
    dateRange('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.itemNumber', 'applyNo'],
      ['rp.projectItem', 'projectName'],
      ['rp.money', amountUnlessZero('spAmount')],
      beside(...createdBy('makeUserName', 'makeDate')),
    ],
    status: approvalState('statusName'),
  },
  opens: 'singleProjectDetail',
})

/**
 * Kept apart from the cards because it is added only for applications that pass
 * `showsApprovedAmounts`.
 */
const granted: Cell = ['rp.approveMoney', amountUnlessZero('spCost')]
/**
 * Unlike `granted`, this line goes on the item cards of every application.
 */
const files = fileLink('cg.oilPurchase.appendix', 'appendixId')

/**
 * The item cards come from a function of the application, so the choice of lines is made for the
 * application as a whole and not item by item. If `showsApprovedAmounts` holds, `workDone`
 * receives `granted` and `files`; otherwise the empty array spreads to nothing and only `files` is
 * passed. In both cases they stand before the item's remark. `approvedTotal` supplies the foot of
 * the same tab.
 */
export const singleProjectDetail = recordDetail({
  title: 'rp.selfStudy.singleProjectDetail',
  fetchRecord: repairSelfApplyInfoGetInfoById,
  transform: withLines,
  histories: operationHistory,
  tabs: [
    basicsTab(
      [
        ['rp.itemNumber', 'applyNo'],
        ['rp.vesselName', 'vesselName'],
        ['rp.dept', 'deptName'],
        ...createdBy('makeUserName', 'makeDate'),
        ['home.type', 'typeName'],
      ],
      { after: [remark('remark'), filesCell('appendixId')] },
    ),
    {
      title: 'rp.selfStudy.repairDetails',
      sections: [
        childCards('details', (application) => workDone(...(showsApprovedAmounts(application) ? [granted] : []), files)),
      ],
      foot: approvedTotal,
    },
  ],
})
