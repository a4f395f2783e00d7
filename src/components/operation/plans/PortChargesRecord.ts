/*
 * Lists the records of port charges and shows one of them in detail. The detail has a tab for the
 * record itself and a tab for its `operationDetails`, which `voyage` and `expenses` divide by
 * position. Both parts of that second tab are conditional, so a record without such rows shows
 * only the heading there.
 */
import { listOf, type Data } from '@/api/call'
import { oilVoyageConsumptionInfoMonthOptions, oilVoyageConsumptionInfoStatusOptions } from '@/api/energy'
import { operationPortChargeRecordFindInfoById, operationPortChargeRecordGetPage } from '@/api/operation/plans'
import { purchaseShipOptions } from '@/api/shared'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, grid, heading, remark, when, within } from '@/shared/records/sections'
import { voyageDates } from './voyageDates'

/**
 * The options for months and statuses come from the calls for oil consumption, so a change to
 * those calls affects this list too. `createdBy` returns several cells and is spread because
 * `beside` takes each as an argument of its own.
 */
export const PortChargesRecord = recordList({
  title: 'operation.PortChargesRecord',
  fetchPage: operationPortChargeRecordGetPage,
  filters: [
    search('energy.message01', { initial: {} }),
    workQueue('statusFlagArr'),
    menu('vesselId', purchaseShipOptions),
    chips('oilMonth', 'oil.common.month', oilVoyageConsumptionInfoMonthOptions),
    statuses(oilVoyageConsumptionInfoStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      beside(['operation.PortCommission01', 'voyageNum'], ['oil.common.month', 'oilMonth']),
      ['operation.PortCommission02', 'voyageLine'],
      ['operation.PortCommission27', voyageDates()],
      beside(...createdBy('reporter', 'reportDate')),
    ],
    status: 'statusName',
  },
  opens: 'PortChargesRecordDetail',
})

/** The first row of the charges is about the voyage itself; each of the others is an expense. */
const voyage = ({ operationDetails }: Data) => listOf(operationDetails)[0]
/**
 * Both selectors rely on the order in which the server sends the rows. Of three rows, the first is
 * the voyage and the other two are expenses; with a single row this gives an empty array.
 */
const expenses = ({ operationDetails }: Data) => listOf(operationDetails).slice(1)

/**
 * Inside `within`, fields are read from the row of the voyage instead of the record, so
 * `recordMemo` there is the remark on the voyage, while the one in the basics tab belongs to the
 * whole record. The condition for the expenses tests the length because an empty array is truthy
 * and would let an empty section through.
 */
export const PortChargesRecordDetail = recordDetail({
  title: 'operation.PortChargesRecord',
  fetchRecord: operationPortChargeRecordFindInfoById,
  tabs: [
    basicsTab(
      [
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['operation.PortCommission01', 'voyageNum'],
        ...createdBy('reporter', 'reportDate'),
        ['operation.PortCommission02', 'voyageLine'],
        ['operation.monthly07', 'voyageTimeStart'],
        ['operation.monthly09', 'voyageTimeEnd'],
        ['operation.PortCommission28', 'unit'],
      ],
      { after: [remark('recordMemo'), filesCell('appendixArray')] },
    ),
    {
      title: 'energy.voyageInformation',
      sections: [
        heading('operation.PortCommission29'),
        ...when(
          voyage,
          within(voyage, [
            grid([
              ['operation.PortCommission30', 'loadingPort'],
              ['operation.PortCommission31', 'unloadingPort'],
            ]),
            grid([['operation.PortCommission32', 'recordMemo']], { columns: 1 }),
          ]),
        ),
        ...when((record) => expenses(record).length, [
          childCards(expenses, {
            title: raw('expenseName'),
            lines: [
              ['operation.PortCommission33', 'loadingPort'],
              ['operation.PortCommission34', 'unloadingPort'],
              ['operation.PortCommission32', 'recordMemo'],
            ],
          }),
        ]),
      ],
    },
  ],
})
