/*
 * Defines the list of quotations for voyage repairs and the screen for one quotation. The quoted
 * total, `quotesTotalAmount`, appears on the card and among the basics, whereas the items carry
 * their own `quotesAmount`. The detail screen runs the record through `withLines` before the tabs
 * use it, and reaches the other bills of the repair through `billsOfRepair`.
 */
import {
  repairVoyageQuotesStatusOptions,
  repairVoyageRepairQuotesInfoGetOneById,
  repairVoyageRepairQuotesInfoGetPageByCondition,
  repairVoyageRepairQuotesInfoGetRelevanceBill,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark, textBlock } from '@/shared/records/sections'
import { amountUnlessZero } from '../amounts'
import { oneShip, repairQueue, repairDates, unsorted } from '../filters'
import { itemName, itemRemark, singleItem } from '../itemLines'
import { billsOfRepair } from './billsOfRepair'

/** The repairers' quotations for voyage repairs. */
export const temporaryQuotationList = recordList({
  title: 'button.quotation',
  fetchPage: repairVoyageRepairQuotesInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.temporaryRepair.quotationPlaceHolder'),
    repairQueue,
    oneShip,
    statuses(repairVoyageQuotesStatusOptions),
    repairDates('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['cg.naviQuotation.quotationNo', 'quotesNo'],
      ['rp.projectItem', 'project'],
      ['cg.applydetails.deptName', 'deptName'],
      ['rp.temporaryRepair.quotationMoney', amountUnlessZero('quotesTotalAmount')],
      ['rp.repairUnit', 'repairer'],
    ],
    status: approvalState(),
  },
  opens: 'temporaryQuotationDetail',
})

/**
 * The basics take the status from the plain field `status`, while the list's card uses
 * `approvalState()`; a change to one does not reach the other. An item card starts with the shared
 * lines of `singleItem`, then gives the item's amount and ends with its remark, so lines added to
 * `singleItem` appear above the amount. The total among the basics is the server's figure and is
 * not added up from the items.
 */
export const temporaryQuotationDetail = recordDetail({
  title: 'route.quotesDetail',
  fetchRecord: repairVoyageRepairQuotesInfoGetOneById,
  transform: withLines,
  histories: operationHistory,
  related: billsOfRepair(repairVoyageRepairQuotesInfoGetRelevanceBill),
  tabs: [
    basicsTab(
      [
        ['cg.naviQuotation.quotationNo', 'quotesNo'],
        ['rp.vesselName', 'vesselName'],
        ['login.registerDepartment', 'deptName'],
        ['shipRepairManagement.reporter', 'applyUser'],
        ['shipRepairManagement.requisition.repairDate', 'applicationDate'],
        ['rp.temporaryRepair.quotationMoney', amountUnlessZero('quotesTotalAmount')],
        ['rp.repairUnit', 'repairer'],
      ],
      { status: 'status', after: [remark('remark'), filesCell('appendixId')] },
    ),
    {
      title: 'rp.selfStudy.repairDetails',
      sections: [
        childCards('details', {
          title: itemName,
          lines: [...singleItem, ['rp.temporaryRepair.quotationMoney1', amountUnlessZero('quotesAmount')], itemRemark],
        }),
      ],
    },
    {
      title: 'rp.temporaryRepair.quotationSupplement',
      // Null, undefined or empty `instructions` hide the whole tab, since its one section is that
      // text.
      shown: ({ instructions }) => !!instructions,
      sections: [textBlock('instructions', 'rp.temporaryRepair.quotationSupplement')],
    },
  ],
})
