import {
  aviationFuelToBeSettledGetDetail,
  aviationFuelToBeSettledGetPage,
  aviationFuelToBeSettledGetStatistics,
} from '@/api/settlement'
import { t } from '@/lang'
import { listTotals } from '@/shared/lists/listTotals'
import { commonHistory } from '@/shared/records/histories'
import { officeRecord } from '@/shared/records/officeRecord'
import { basics } from '@/shared/records/sections'
import { settlementList } from './settlementList'
import { charges, freight } from './voyageCells'

export const AviationFuelToBeSettled = settlementList({
  title: 'route.AviationFuelToBeSettledSummary',
  page: aviationFuelToBeSettledGetPage,
  totals: aviationFuelToBeSettledGetStatistics,
  card: {
    title: ['word.cargoOwner', 'shipperName'],
    lines: [
      [
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNo'],
      ],
      [
        ['word.loadingDate', 'loadingDate'],
        ['word.dischargeDate', 'unloadingDate'],
      ],
      ['settlementManagement.AmountReceivable', 'totalReceivables'],
    ],
  },
  below: listTotals([
    [
      'settlementManagement.totalReceivable',
      ({ totalReceivablesSum }) => `${totalReceivablesSum ?? ''} ${t('common.yuan')}`,
    ],
  ]),
  opens: 'AviationFuelToBeSettledInfo',
})

/** The jet fuel that a ship carried for a cargo owner, before it is settled. */
export const AviationFuelToBeSettledInfo = officeRecord({
  title: 'route.AviationFuelToBeSettledSummaryInfo',
  record: aviationFuelToBeSettledGetDetail,
  histories: { ...commonHistory, tabs: 'pageAlone' },
  tabs: [
    basics(
      [
        ['word.cargoOwner', 'shipperName'],
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNo'],
        ['word.loadingDate', 'loadingDate'],
        ['word.dischargeDate', 'unloadingDate'],
        ['word.loadingPort', 'loadingPort'],
        ['word.dischargePort', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ...freight,
        ...charges,
      ],
      { status: 'statusFlagName', after: [] },
    ),
  ],
})
