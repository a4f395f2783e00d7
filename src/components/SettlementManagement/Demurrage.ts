import { demurrageGetDetail, demurrageGetPage, settlementGetStatusList } from '@/api/settlement'
import { maker } from '@/shared/cells/whoAndWhen'
import { officeRecord } from '@/shared/records/officeRecord'
import { basics, cells, filesCell } from '@/shared/records/sections'
import { settlementList } from './settlementList'
import { bill } from './voyageCells'

export const Demurrage = settlementList({
  title: 'route.demurrageConfirmation',
  page: demurrageGetPage,
  states: settlementGetStatusList,
  card: {
    title: 'vesselName',
    lines: [
      [
        ['word.voyage', 'voyageNo'],
        ['word.businessType', 'businessName'],
      ],
      ['word.route', 'voyageLine'],
      ['settlementManagement.NameOfGoods', 'goodsName'],
      maker('preparedBy', 'makeDate'),
    ],
    status: 'statusFlagName',
  },
  opens: 'DemurrageInfo',
})

/** What a cargo owner owes for a ship that was kept waiting, and the times from which it follows. */
export const DemurrageInfo = officeRecord({
  title: 'route.demurrageConfirmationInfo',
  record: demurrageGetDetail,
  tabs: [
    basics(
      [
        ...bill,
        ['word.cargoOwner', 'shipperName'],
        ['word.loadingPort', 'loadingPort'],
        ['word.dischargePort', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ['settlementManagement.QuantityOfGoods', 'goodsNum'],
        ['settlementManagement.LoadingPeriod', 'loadingPeriod'],
      ],
      { status: 'statusFlagName', after: [filesCell()] },
    ),
    {
      title: 'word.demurrage',
      sections: [
        cells([
          ['settlementManagement.arrivedAtAnchorage', 'arrivalAnchorageDate'],
          ['settlementManagement.berthedAtLoadingPort', 'loadingPortBerthingDate'],
          ['settlementManagement.leftLoadingPort', 'loadingPortDepartureDate'],
          ['settlementManagement.timeAtLoadingPort', 'loadingPortTotalDate'],
        ]),
        cells([
          ['settlementManagement.arrivedAtDischargePort', 'arrivalUnloadingDate'],
          ['settlementManagement.berthedAtDischargePort', 'unloadingBerthingDate'],
          ['settlementManagement.discharged', 'dischargeDate'],
          ['settlementManagement.timeForDischarge', 'unloadingOperationTime'],
        ]),
        cells([
          ['settlementManagement.timeAtBerth', 'actualBerthingTime'],
          ['settlementManagement.agreedLaytime', 'agreedTime'],
          ['settlementManagement.timeOnDemurrage', 'lagTime'],
          ['settlementManagement.demurrageRate', 'demurrageRate'],
          ['word.demurrage', 'demurrage'],
        ]),
      ],
    },
  ],
})
