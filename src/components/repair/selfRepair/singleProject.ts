import type { Data } from '@/api/call'
import {
  repairSelfApplyInfoGetInfoById,
  repairSelfApplyInfoGetPageByCondition,
  repairSelfApplyStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { fileLink } from '@/shared/cells/fileLink'
import { companyCurrency } from '@/shared/cells/values'
import { chips, dateRange, search, workQueue } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { attachments, basics, childCards, remark, totalBar, when } from '@/shared/records/sections'
import { amount } from '../amounts'
import { ship, unsorted } from '../filters'
import { workDone } from './workDone'

/** What a ship or the firm wants to repair by itself. */
export const singleProject = recordList({
  title: 'rp.selfStudy.singleProject',
  page: repairSelfApplyInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.selfStudy.placeHolder'),
    workQueue('searchType'),
    ship,
    chips('statusFlag', 'common.status', repairSelfApplyStatusOptions),
    dateRange('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.itemNumber', 'applyNo'],
      ['rp.projectItem', 'projectName'],
      ['rp.money', amount('spAmount')],
      [
        ['cg.spareParity.makeUserName', 'makeUserName'],
        ['cg.spareParity.makeDate', 'makeDate'],
      ],
    ],
    status: approvalState('statusName'),
  },
  opens: 'singleProjectDetail',
})

/** The amounts concern whoever approves them, and everybody once they are approved. */
const showsAmounts = ({ taskId, statusFlag }: Data) => !!taskId || String(statusFlag) === '11'

const files = fileLink('cg.oilPurchase.appendix', 'appendixId')

export const singleProjectDetail = recordDetail({
  title: 'rp.selfStudy.singleProjectDetail',
  record: repairSelfApplyInfoGetInfoById,
  unpack: withLines,
  histories: operationHistory,
  tabs: [
    basics(
      [
        ['rp.itemNumber', 'applyNo'],
        ['rp.vesselName', 'vesselName'],
        ['rp.dept', 'deptName'],
        ['cg.oilPurchase.makeUserName', 'makeUserName'],
        ['cg.oilPurchase.makeDate', 'makeDate'],
        ['home.type', 'typeName'],
      ],
      { after: [remark('remark'), attachments('appendixId')] },
    ),
    {
      title: 'rp.selfStudy.repairDetails',
      sections: [
        ...when(showsAmounts, [childCards('details', workDone(['rp.approveMoney', amount('spCost')], files))]),
        ...when((application) => !showsAmounts(application), [childCards('details', workDone(files))]),
      ],
      foot: {
        ...totalBar('rp.approveAllMoney', ({ spAmount }) => `${spAmount || '0.00'}${companyCurrency()}`),
        shown: showsAmounts,
      },
    },
  ],
})
