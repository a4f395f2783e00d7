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
          ['settlementManagement.table01', 'arrivalAnchorageDate'],
          ['settlementManagement.table02', 'loadingPortBerthingDate'],
          ['settlementManagement.table03', 'loadingPortDepartureDate'],
          ['settlementManagement.table04', 'loadingPortTotalDate'],
        ]),
        cells([
          ['settlementManagement.table05', 'arrivalUnloadingDate'],
          ['settlementManagement.table06', 'unloadingBerthingDate'],
          ['settlementManagement.table07', 'dischargeDate'],
          ['settlementManagement.table08', 'unloadingOperationTime'],
        ]),
        cells([
          ['settlementManagement.table09', 'actualBerthingTime'],
          ['settlementManagement.table10', 'agreedTime'],
          ['settlementManagement.table11', 'lagTime'],
          ['settlementManagement.table12', 'demurrageRate'],
          ['word.demurrage', 'demurrage'],
        ]),
      ],
    },
  ],
})
