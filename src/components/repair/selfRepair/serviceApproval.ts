/*
 * Defines the list of service fees and the screen for one of them. Both show the total from
 * `servChargeAmount` through `amountUnlessZero`, so the card and the detail screen treat a zero
 * amount alike. The detail screen passes the fetched record through `withLines` before its tabs
 * read it, then shows the basics, the repaired items with their own fees, and a remark if there is
 * one.
 */
import {
  repairServChargeApproveInfoGetInfoById,
  repairServChargeApproveInfoGetPageByCondition,
  repairServChargeApproveStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, lineGroups, textBlock } from '@/shared/records/sections'
import { amountUnlessZero } from '../amounts'
import { repairQueue, shipMenu, unsorted } from '../filters'
import { workDone } from './workDone'

/** The service fees for repairs without a yard. */
export const serviceApproval = recordList({
  title: 'rp.selfStudy.serviceApproval',
  fetchPage: repairServChargeApproveInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.selfStudy.placeHolder2'),
    repairQueue,
    shipMenu,
    statuses(repairServChargeApproveStatusOptions),
    dateRange('startDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.approveNumber', 'approveNo'],
      ['rp.mainprojectContent', 'projectName'],
      ['rp.totalServiceFee', amountUnlessZero('servChargeAmount')],
      beside(...createdBy('makeUserName', 'makeDate')),
    ],
    status: approvalState('statusName'),
  },
  opens: 'serviceApprovalDetail',
})

/**
 * The items tab names 'details' twice: once for the groups, which are headed by their `applyNo`,
 * and once for the lines inside a group. `workDone` builds the card of a line and places the fee
 * from `spCost` after the quantity and finish date but before the item's remark.
 */
export const serviceApprovalDetail = recordDetail({
  title: 'rp.selfStudy.serviceApprovalDetail',
  fetchRecord: repairServChargeApproveInfoGetInfoById,
  transform: withLines,
  histories: operationHistory,
  tabs: [
    basicsTab(
      [
        ['rp.approveNumber', 'approveNo'],
        ['rp.vesselName', 'vesselName'],
        ['home.type', 'typeName'],
        ...createdBy('makeUserName', 'makeDate'),
        ['rp.completionDeadline', 'repairEndDate'],
        ['rp.totalServiceFee', amountUnlessZero('servChargeAmount')],
      ],
      { after: [filesCell('appendixId')] },
    ),
    {
      title: 'rp.mainprojectContent',
      sections: [
        lineGroups({
          groups: 'details',
          heading: { title: ['rp.itemNumber', 'applyNo'] },
          lines: 'details',
          card: workDone(['rp.serviceFee', amountUnlessZero('spCost')]),
        }),
      ],
    },
    {
      title: 'cg.sparePurchase.remark',
      // Null, undefined and an empty text all hide the tab, which has nothing but this remark to
      // show. A remark of spaces alone still counts as text.
      shown: ({ remark }) => !!remark,
      sections: [textBlock('remark', 'rp.remarkInfo')],
    },
  ],
})
