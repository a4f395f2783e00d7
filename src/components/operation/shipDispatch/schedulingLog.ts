/*
 * Describes the list of scheduling logs and the record that a card opens. The list is narrowed by
 * a search, a ship and a range of departure dates, while `status` and `month` start empty in its
 * query. The record goes from the general to the particular: basic fields with cargo quantities,
 * remarks and files, then the port calls, then the daily messages, which have a component of their
 * own. `quantities` supplies a varying number of rows to the first tab, so that tab is computed
 * from the loaded log.
 */
import {
  operationSchedulingLogInfoFindInfoById,
  operationSchedulingLogInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { dateRange, search, shipFilter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { officeBasicsTab, officeFiles } from '@/shared/records/officeRecord'
import { recordDetail } from '@/shared/records/recordDetail'
import { cells, childCards, remark, when } from '@/shared/records/sections'
import DailyMessages from './DailyMessages.vue'
import { quantities } from './quantities'

/** What happened on one voyage of a ship, from its departure to the last discharge port. */
export const schedulingLog = recordList({
  title: 'operation.operationLog',
  fetchPage: operationSchedulingLogInfoGetPageByCondition,
  query: { status: '', month: '' },
  filters: [search('operation.message06'), shipFilter(), dateRange('departureStartDate', 'departureEndDate')],
  card: {
    title: 'vesselName',
    lines: [
      beside(['operation.voyageNumber', 'voyageNum'], ['operation.PortRev', 'portRev']),
      ['operation.loadingPort', 'loadingPort'],
      ['operation.PortDischarge', 'dischargePort'],
      ['operation.departureTime', 'departureDate'],
      ['operation.dischargeTime', 'dischargeDate'],
    ],
  },
  opens: 'schedulingLogInfo',
})

/**
 * The basic cells are a function of the log because their number depends on its ports: two loading
 * ports and one discharge port give 2 × 2 + 1 = 5 quantity rows between the discharge port and the
 * loading date. On the second tab, the place and time of departure are shown in either case, but
 * the cards of the port calls need a non-empty `schedulingLogDynamicInfoVoList`; null, a missing
 * list and an empty one all leave them out. `noButtons` takes the place of the approval buttons.
 */
export const schedulingLogInfo = recordDetail({
  title: 'operation.operationLogInfo',
  fetchRecord: operationSchedulingLogInfoFindInfoById,
  histories: {},
  approvalButtons: noButtons,
  tabs: [
    officeBasicsTab(
      'statusFlagName',
      (log) => [
        ['operation.shipName', 'vesselName'],
        ['operation.PortRev', 'portRev'],
        ['operation.loadingPort', 'loadingPort'],
        ['operation.PortDischarge', 'dischargePort'],
        ...quantities(log),
        ['operation.loadingDate', 'loadingDate'],
        ['operation.unloadingDate', 'unloadingDate'],
      ],
      [remark('remarks', 'cost.monthlyBudget.remarks'), officeFiles],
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
            title: ['operation.portName', raw('portName')],
            colon: ': ',
            lines: [
              ['operation.dynamicType', raw('dynamicType')],
              ['operation.anchorageLocation', raw('anchoragePlace')],
              ['operation.anchorageTime', raw('anchoragePlaceDate')],
              ['operation.anchorLiftingLocation', raw('anchoringAnchoragePlace')],
              ['operation.anchorLiftingTime', raw('anchoringAnchorageDate')],
              ['operation.berthingLocation', raw('berthingPlace')],
              ['operation.berthingTimes', raw('berthingDate')],
              ['operation.unberthingLocation', raw('unBerthingPlace')],
              ['operation.unberthingTime', raw('unBerthingDate')],
            ],
          }),
        ]),
      ],
    },
    { title: 'operation.dynamicMessage', sections: [{ component: DailyMessages }] },
  ],
})
