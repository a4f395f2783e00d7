/*
 * Builds two screens for demurrage: a list of confirmations and the page for one of them. The list
 * gets its rows from `demurrageGetPage` and takes its filters from `settlementList`; tapping a
 * card leads to the screen named in `opens`, which loads its record with `demurrageGetDetail`.
 * Nothing is calculated here: the times, the rate and the amount are fields of the record, paired
 * with their labels. A field name that doesn't match the server's answer is therefore not noticed
 * by any logic in this code.
 */
import { demurrageGetDetail, demurrageGetPage, settlementGetStatusList } from '@/api/settlement'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { officeBasicsTab, officeFiles, officeRecord } from '@/shared/records/officeRecord'
import { cells } from '@/shared/records/sections'
import { settlementList } from './settlementList'
import { bill } from './voyageCells'

/**
 * The card's title is the plain ship name, without a label. `createdBy` returns several cells,
 * which are spread into `beside` so that they share a line; without `beside`, as in the list of
 * freight settlements, they are separate lines. `opens` is the name of a screen and not an import,
 * so it has to change together with `DemurrageInfo`.
 */
export const Demurrage = settlementList({
  title: 'route.demurrageConfirmation',
  fetchPage: demurrageGetPage,
  fetchStatuses: settlementGetStatusList,
  card: {
    title: 'vesselName',
    lines: [
      beside(['settlementManagement.voyageNumber', 'voyageNo'], ['settlementManagement.BusinessType', 'businessName']),
      ['settlementManagement.route', 'voyageLine'],
      ['settlementManagement.NameOfGoods', 'goodsName'],
      beside(...createdBy('preparedBy', 'makeDate')),
    ],
    status: 'statusFlagName',
  },
  opens: 'DemurrageInfo',
})

/** What a cargo owner owes for a ship's delay in port, and the times from which the amount is calculated. */
export const DemurrageInfo = officeRecord({
  title: 'route.demurrageConfirmationInfo',
  fetchRecord: demurrageGetDetail,
  tabs: [
    officeBasicsTab(
      'statusFlagName',
      [
        ...bill,
        ['settlementManagement.CargoOwner', 'shipperName'],
        ['settlementManagement.LoadingPort', 'loadingPort'],
        ['settlementManagement.UnloadingPort', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ['settlementManagement.QuantityOfGoods', 'goodsNum'],
        ['settlementManagement.LoadingPeriod', 'loadingPeriod'],
      ],
      [officeFiles],
    ),
    {
      title: 'settlementManagement.Demurrage',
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
          ['settlementManagement.table13', 'demurrage'],
        ]),
      ],
    },
  ],
})
