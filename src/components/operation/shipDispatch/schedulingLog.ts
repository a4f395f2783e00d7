import {
  operationSchedulingLogInfoFindInfoById,
  operationSchedulingLogInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { asSent } from '@/shared/cells/values'
import { dateRange, search, ships } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { onlyRead } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, cells, childCards, when } from '@/shared/records/sections'
import DailyMessages from './DailyMessages.vue'
import { quantities } from './quantities'

/** What happened on one voyage of a ship, from its departure to the last discharge port. */
export const schedulingLog = recordList({
  title: 'operation.operationLog',
  page: operationSchedulingLogInfoGetPageByCondition,
  query: { status: '', month: '' },
  filters: [search('word.shipOrVoyage'), ships(), dateRange('departureStartDate', 'departureEndDate')],
  card: {
    title: 'vesselName',
    lines: [
      [
        ['word.voyage', 'voyageNum'],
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
  histories: {},
  decided: onlyRead,
  tabs: [
    basics(
      (log) => [
        ['word.ship', 'vesselName'],
        ['operation.PortRev', 'portRev'],
        ['operation.loadingPort', 'loadingPort'],
        ['operation.PortDischarge', 'dischargePort'],
        ...quantities(log),
        ['word.loadingDate', 'loadingDate'],
        ['word.dischargeDate', 'unloadingDate'],
      ],
      { status: 'statusFlagName' },
    ),
    {
      title: 'operation.dynamicInformation',
      sections: [
        cells([
          ['operation.placeOfDeparture', 'departurePlace'],
          ['operation.departureTime', 'departureDate'],
        ]),
        ...when(({ schedulingLogDynamicInfoVoList: calls }) => calls?.length, [
          childCards('schedulingLogDynamicInfoVoList', {
            title: ['operation.portName', asSent('portName')],
            colon: ': ',
            lines: [
              ['operation.dynamicType', asSent('dynamicType')],
              ['operation.anchorageLocation', asSent('anchoragePlace')],
              ['operation.anchoringTime', asSent('anchoragePlaceDate')],
              ['operation.anchorLiftingLocation', asSent('anchoringAnchoragePlace')],
              ['operation.anchorTime', asSent('anchoringAnchorageDate')],
              ['operation.berthingLocation', asSent('berthingPlace')],
              ['operation.berthingTime', asSent('berthingDate')],
              ['operation.unberthingLocation', asSent('unBerthingPlace')],
              ['operation.LeaveTime', asSent('unBerthingDate')],
            ],
          }),
        ]),
      ],
    },
    { title: 'operation.dynamicMessage', sections: [{ component: DailyMessages }] },
  ],
})
