import {
  operationSchedulingLogInfoFindInfoById,
  operationSchedulingLogInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { dateRange, search, ships } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, cells, remark, statusLine } from '@/shared/records/sections'
import DailyMessages from './DailyMessages.vue'
import PortCalls from './PortCalls.vue'
import QuantityCells from './QuantityCells.vue'

/** What happened on one voyage of a ship, from its departure to the last discharge port. */
export const schedulingLog = recordList({
  title: 'operation.operationLog',
  page: operationSchedulingLogInfoGetPageByCondition,
  query: () => ({ status: '', month: '' }),
  filters: [search('operation.message06'), ships(), dateRange('departureStartDate', 'departureEndDate')],
  card: {
    title: 'vesselName',
    lines: [
      [
        ['operation.voyageNumber', 'voyageNum'],
        ['operation.PortRev', 'portRev'],
      ],
      ['operation.loadingPort', 'loadingPort'],
      ['operation.PortDischarge', 'dischargePort'],
      ['operation.departureTime', 'departureDate'],
      ['operation.dischargeTime', 'dischargeDate'],
    ],
  },
  opens: 'schedulingLogInfo',
})

export const schedulingLogInfo = recordDetail({
  title: 'operation.operationLogInfo',
  record: operationSchedulingLogInfoFindInfoById,
  // The log is only read: it has neither a history nor a decision.
  unpack: ({ taskId: _, ...log }) => log,
  histories: {},
  tabs: [
    {
      title: 'notice.noticeMainNavXX',
      sections: [
        statusLine('statusFlagName'),
        cells([
          ['operation.shipName', 'vesselName'],
          ['operation.PortRev', 'portRev'],
          ['operation.loadingPort', 'loadingPort'],
          ['operation.PortDischarge', 'dischargePort'],
        ]),
        { component: QuantityCells },
        cells([
          ['operation.loadingDate', 'loadingDate'],
          ['operation.unloadingDate', 'unloadingDate'],
        ]),
        remark('remarks', 'cost.monthlyBudget.remarks'),
        attachments('appendixIds', 'notice.enclosure'),
      ],
    },
    {
      title: 'operation.dynamicInformation',
      sections: [
        cells([
          ['operation.placeOfDeparture', 'departurePlace'],
          ['operation.departureTime', 'departureDate'],
        ]),
        { component: PortCalls },
      ],
    },
    { title: 'operation.dynamicMessage', sections: [{ component: DailyMessages }] },
  ],
})
