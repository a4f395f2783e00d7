/*
 * Defines the list of statements for voyage repairs and the screen for one statement. The card and
 * the basics show the server's `totalAmount`, whereas the foot of the cost tab adds up the amounts
 * of the detail lines, so the two figures are obtained separately. The detail screen reuses
 * `repairers`, which expects a list, by wrapping the statement's single yard name, and links
 * related bills through `billsOfRepair`.
 */
import {
  repairVoyageSettlementInfoGetPageByCondition,
  repairVoyageSettlementInfoGetSettlementInfo,
  repairVoyageSettlementInfoGetSettlementRelevanceBill,
  repairVoyageSettlementShipyardOptions,
  repairVoyageSettlementStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { chips, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark, totalBar, when, within } from '@/shared/records/sections'
import { amountUnlessZero, totalOf } from '../amounts'
import { oneShip, repairQueue, repairDates, unsorted } from '../filters'
import { billsOfRepair } from './billsOfRepair'
import { repairers } from './repairers'

/** What a voyage repair has cost. */
export const temporaryStatementList = recordList({
  title: 'route.statement',
  fetchPage: repairVoyageSettlementInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.temporaryRepair.statementPlaceHolder'),
    repairQueue,
    oneShip,
    chips('shipyardId', 'rp.repairUnit', repairVoyageSettlementShipyardOptions),
    statuses(repairVoyageSettlementStatusOptions),
    repairDates('startDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['shipRepairManagement.statementOrderNo', 'settlementNo'],
      ['rp.repairUnit', 'shipyardName'],
      ['rp.totalMoney', amountUnlessZero('totalAmount')],
      beside(['knowledge.makeAdult', 'fillUser'], ['knowledge.makeDate', 'singleDate']),
    ],
    status: approvalState(),
  },
  opens: 'temporaryStatementDetail',
})

/**
 * `repairers` reads an array of records, but a statement has just one name. For a `shipyardName`
 * of 'North Yard', `within` supplies `{ repairers: [{ repairer: 'North Yard' }] }`, which gives
 * the heading and one card. The outer `when` is needed because without a name the array would
 * still have one entry, and a card without a title would follow the heading.
 */
const repairer = when(
  ({ shipyardName }) => shipyardName,
  within(({ shipyardName }) => ({ repairers: [{ repairer: shipyardName }] }), repairers('repairers')),
)

/**
 * `repairer` is spread because `when` gives a list of sections, which here stand between the
 * remark and the files. The cost cards and the foot both read `amountMoney` from
 * `settlementDetailList`; a change of either name has to be made in both places, or the total no
 * longer fits the cards above it.
 */
export const temporaryStatementDetail = recordDetail({
  title: 'rp.temporaryRepair.statementDetail',
  fetchRecord: repairVoyageSettlementInfoGetSettlementInfo,
  histories: operationHistory,
  related: billsOfRepair(repairVoyageSettlementInfoGetSettlementRelevanceBill),
  tabs: [
    basicsTab(
      [
        ['shipRepairManagement.statementOrderNo', 'settlementNo'],
        ['rp.vesselName', 'vesselName'],
        ['rp.totalMoney', amountUnlessZero('totalAmount')],
        ['knowledge.makeAdult', 'fillUser'],
        ['knowledge.makeDate', 'singleDate'],
      ],
      { status: 'status', after: [remark('remark'), ...repairer, filesCell('appendixId')] },
    ),
    {
      title: 'rp.temporaryRepair.projectCost',
      sections: [
        childCards('settlementDetailList', {
          title: ['shipRepairManagement.engineeringCategory', 'projectType'],
          lines: [
            ['rp.money', amountUnlessZero('amountMoney')],
            ['common.remark', 'remark'],
          ],
        }),
      ],
      foot: totalBar('shipRepairManagement.total', totalOf('settlementDetailList', 'amountMoney')),
    },
  ],
})
