/*
 * Declares the list of settlements for yard repairs and the detail screen with the cost lines of
 * one settlement. The two screens get their totals from different places: a card in the list shows
 * the `totalAmount` that came with the row, while the bar at the foot of the detail is worked out
 * from the `money` of the lines. The list names the detail screen by a string that must stay equal
 * to the name of the second export.
 */
import {
  repairYardSettlementInfoGetPageByCondition,
  repairYardSettlementInfoGetSettlementInfo,
  repairYardSettlementStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark, totalBar } from '@/shared/records/sections'
import { amountUnlessZero, totalOf } from '../amounts'
import { repairQueue, shipMenu, unsorted } from '../filters'

/** What a yard repair has cost. */
export const planRepairStatementList = recordList({
  title: 'route.statement',
  fetchPage: repairYardSettlementInfoGetPageByCondition,
  query: { ...unsorted, repairerId: '' },
  filters: [
    search('rp.temporaryRepair.statementPlaceHolder'),
    repairQueue,
    shipMenu,
    statuses(repairYardSettlementStatusOptions),
    dateRange('startDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['shipRepairManagement.statementOrderNo', 'settlementNo'],
      ['rp.repairUnit', 'shipyardName'],
      ['rp.totalMoney', amountUnlessZero('totalAmount')],
      beside(...createdBy('fillUser', 'singleDate')),
    ],
    status: approvalState(),
  },
  opens: 'planRepairStatementDetail',
})

/**
 * The cost cards and the total bar both read `details`, so renaming that field means changing
 * both. The tab has no `shown` condition and therefore stays when a settlement has no lines. The
 * attachments are read from `appendixId` here, and the state comes from the plain field `status`,
 * where the list uses approvalState().
 */
export const planRepairStatementDetail = recordDetail({
  title: 'rp.temporaryRepair.statementDetail',
  fetchRecord: repairYardSettlementInfoGetSettlementInfo,
  transform: withLines,
  histories: operationHistory,
  approvalButtons: noButtons,
  tabs: [
    basicsTab(
      [
        ['shipRepairManagement.statementOrderNo', 'settlementNo'],
        ['rp.vesselName', 'vesselName'],
        ['knowledge.makeAdult', 'fillUser'],
        ['knowledge.makeDate', 'singleDate'],
      ],
      { status: 'status', after: [remark('remark'), filesCell('appendixId', 'route.statement')] },
    ),
    {
      title: 'rp.planRepair.repairMoneyInfo',
      sections: [
        childCards('details', {
          title: ['rp.repairUnit', 'repairUnit'],
          lines: [
            ['shipRepairManagement.engineeringCategory', 'projectType'],
            ['rp.money', amountUnlessZero('money')],
            ['common.remark', 'itemRemark'],
          ],
        }),
      ],
      foot: totalBar('shipRepairManagement.total', totalOf('details', 'money')),
    },
  ],
})
