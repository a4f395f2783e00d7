/*
 * Defines a list of voyages whose jet fuel is still to be settled, and the page for one such
 * voyage. The list fetches its rows and a separate sum, and its `opens` carries the name of the
 * voyage page. That page shows a single tab of basics, where the shared freight and charge rows
 * follow the voyage's own fields. Its `tabs` setting replaces the one in commonHistory as a whole,
 * so both history tabs are listed and set to 'never'.
 */
import {
  aviationFuelToBeSettledGetDetail,
  aviationFuelToBeSettledGetPage,
  aviationFuelToBeSettledGetStatistics,
} from '@/api/settlement'
import { t } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { listTotals } from '@/shared/lists/listTotals'
import { commonHistory } from '@/shared/records/histories'
import { officeBasicsTab, officeRecord } from '@/shared/records/officeRecord'
import { settlementList } from './settlementList'
import { charges, freight } from './voyageCells'

/**
 * The sum below the list comes from the totals call, not from adding up the loaded cards. A sum of
 * 0 is shown as 0, because ?? replaces just null and undefined. Without a sum, the line has an
 * empty amount followed by the unit text.
 */
export const AviationFuelToBeSettled = settlementList({
  title: 'route.AviationFuelToBeSettledSummary',
  fetchPage: aviationFuelToBeSettledGetPage,
  totals: aviationFuelToBeSettledGetStatistics,
  card: {
    title: ['settlementManagement.CargoOwner', 'shipperName'],
    lines: [
      beside(['settlementManagement.NameOfVessel', 'vesselName'], ['settlementManagement.voyageNumber', 'voyageNo']),
      beside(
        ['settlementManagement.LoadingTime', 'loadingDate'],
        ['settlementManagement.UnloadingTime', 'unloadingDate'],
      ),
      ['settlementManagement.AmountReceivable', 'totalReceivables'],
    ],
  },
  below: listTotals([
    [
      'settlementManagement.table55',
      ({ totalReceivablesSum }) => `${totalReceivablesSum ?? ''} ${t('settlementManagement.table56')}`,
    ],
  ]),
  opens: 'AviationFuelToBeSettledInfo',
})

/** A voyage with a cargo owner's jet fuel that isn't settled yet. */
export const AviationFuelToBeSettledInfo = officeRecord({
  title: 'route.AviationFuelToBeSettledSummaryInfo',
  fetchRecord: aviationFuelToBeSettledGetDetail,
  histories: { ...commonHistory, tabs: { audit: 'never', operations: 'never' } },
  tabs: [
    officeBasicsTab('statusFlagName', [
      ['settlementManagement.CargoOwner', 'shipperName'],
      ['settlementManagement.NameOfVessel', 'vesselName'],
      ['settlementManagement.voyageNumber', 'voyageNo'],
      ['settlementManagement.LoadingTime', 'loadingDate'],
      ['settlementManagement.UnloadingTime', 'unloadingDate'],
      ['settlementManagement.table17', 'loadingPort'],
      ['settlementManagement.table18', 'dischargePort'],
      ['settlementManagement.table44', 'goodsName'],
      ...freight,
      ...charges,
    ]),
  ],
})
