import { listOf, type Data } from '@/api/call'
import { oilVoyageConsumptionInfoMonthOptions, oilVoyageConsumptionInfoStatusOptions } from '@/api/energy'
import { operationPortChargeRecordFindInfoById, operationPortChargeRecordGetPage } from '@/api/operation/plans'
import { shipOptions } from '@/api/shared'
import { asSent } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, childCards, grid, heading, remark, when, within } from '@/shared/records/sections'
import { voyageDates } from './voyageDates'

export const PortChargesRecord = recordList({
  title: 'operation.PortChargesRecord',
  page: operationPortChargeRecordGetPage,
  filters: [
    search('word.noShipOrVoyage', { start: {} }),
    workQueue('statusFlagArr'),
    menu('vesselId', shipOptions),
    chips('oilMonth', 'word.month', oilVoyageConsumptionInfoMonthOptions),
    statuses(oilVoyageConsumptionInfoStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      [
        ['word.voyage', 'voyageNum'],
        ['word.month', 'oilMonth'],
      ],
      ['word.route', 'voyageLine'],
      ['operation.voyageDates', voyageDates()],
      maker('reporter', 'reportDate'),
    ],
    status: 'statusName',
  },
  opens: 'PortChargesRecordDetail',
})

/** The first row of the charges is about the voyage itself; each of the others is an expense. */
const voyage = ({ operationDetails }: Data) => listOf(operationDetails)[0]
const expenses = ({ operationDetails }: Data) => listOf(operationDetails).slice(1)

export const PortChargesRecordDetail = recordDetail({
  title: 'operation.PortChargesRecord',
  record: operationPortChargeRecordFindInfoById,
  tabs: [
    basics(
      [
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNum'],
        ...maker('reporter', 'reportDate'),
        ['word.route', 'voyageLine'],
        ['operation.voyageStartDate', 'voyageTimeStart'],
        ['operation.voyageEndDate', 'voyageTimeEnd'],
        ['operation.chargedPer', 'unit'],
      ],
      { after: [remark('recordMemo'), filesCell('appendixArray')] },
    ),
    {
      title: 'word.voyageDetails',
      sections: [
        heading('operation.portChargeDetails'),
        ...when(
          voyage,
          within(voyage, [
            grid([
              ['word.loadingPort', 'loadingPort'],
              ['word.dischargePort', 'unloadingPort'],
            ]),
            grid([['word.remarks', 'recordMemo']], { columns: 1 }),
          ]),
        ),
        ...when((record) => expenses(record).length, [
          childCards(expenses, {
            title: asSent('expenseName'),
            lines: [
              ['word.loadingPort', 'loadingPort'],
              ['word.dischargePort', 'unloadingPort'],
              ['word.remarks', 'recordMemo'],
            ],
          }),
        ]),
      ],
    },
  ],
})
