import {
  repairVoyageQuotesStatusOptions,
  repairVoyageRepairQuotesInfoGetOneById,
  repairVoyageRepairQuotesInfoGetPageByCondition,
  repairVoyageRepairQuotesInfoGetRelevanceBill,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { firstShip, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { filesCell, basics, childCards, remark, textBlock } from '@/shared/records/sections'
import { amount } from '../amounts'
import { queue, repairDates, unsorted } from '../filters'
import { itemName, itemRemark, singleItem } from '../itemLines'
import { billsOfRepair } from './billsOfRepair'

/** What repairers ask for a voyage repair. */
export const temporaryQuotationList = recordList({
  title: 'rp.quotations',
  page: repairVoyageRepairQuotesInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.temporaryRepair.quotationPlaceHolder'),
    queue,
    firstShip(),
    statuses(repairVoyageQuotesStatusOptions),
    repairDates('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['word.quotationNo', 'quotesNo'],
      ['rp.projectItem', 'project'],
      ['word.department', 'deptName'],
      ['word.amountQuoted', amount('quotesTotalAmount')],
      ['rp.repairUnit', 'repairer'],
    ],
    status: approvalState(),
  },
  opens: 'temporaryQuotationDetail',
})

export const temporaryQuotationDetail = recordDetail({
  title: 'route.quotesDetailMap',
  record: repairVoyageRepairQuotesInfoGetOneById,
  unpack: withLines,
  histories: operationHistory,
  related: billsOfRepair(repairVoyageRepairQuotesInfoGetRelevanceBill),
  tabs: [
    basics(
      [
        ['word.quotationNo', 'quotesNo'],
        ['word.ship', 'vesselName'],
        ['word.department', 'deptName'],
        ['shipRepairManagement.reporter', 'applyUser'],
        ['word.date', 'applicationDate'],
        ['word.amountQuoted', amount('quotesTotalAmount')],
        ['rp.repairUnit', 'repairer'],
      ],
      { status: 'status', after: [remark('remark'), filesCell('appendixId')] },
    ),
    {
      title: 'rp.selfStudy.repairDetails',
      sections: [
        childCards('details', {
          title: itemName,
          lines: [...singleItem, ['word.amountQuoted', amount('quotesAmount')], itemRemark],
        }),
      ],
    },
    {
      title: 'rp.temporaryRepair.quotationSupplement',
      shown: ({ instructions }) => !!instructions,
      sections: [textBlock('instructions', 'rp.temporaryRepair.quotationSupplement')],
    },
  ],
})
