/*
 * Shows how the time of voyages is divided, with one panel for the total above a panel for each
 * ship and month. The server sends the total among the ordinary rows, so totalRow picks it out of
 * the loaded ones. The same function then serves twice: it fills the panel at the top and keeps
 * that row out of the panels below.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import { operationAnalysisTableGetPage } from '@/api/operation/plans'
import { t, type MessageKey } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { raw, valueOf, type Value } from '@/shared/cells/values'
import FiguresPanel from '@/shared/figures/FiguresPanel.vue'
import { figuresTable } from '@/shared/figures/figuresTable'
import type { FiguresPanel as Panel } from '@/shared/figures/panels'
import type { PagedList } from '@/shared/lists/usePagedList'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** A figure followed by its percentage of the total. */
const share = (label: MessageKey, field: string, figure: Value = field): Cell => [
  label,
  (row) => `${valueOf(row, figure)} (${valueOf(row, `${field}Percentage`)})`,
]

/**
 * Each share reads two fields: for loadingPort it joins the values of loadingPort and
 * loadingPortPercentage, so 12 and 10% become "12 (10%)".
 */
const totalPanel: Panel = {
  // A function, so that the text is looked up when the panel asks for it.
  title: () => t('operation.RawData31'),
  sections: [
    grid([
      share('operation.RawData32', 'voyageTime'),
      share('operation.RawData33', 'loadingPort'),
      share('operation.RawData34', 'detentionPort'),
      share('operation.RawData35', 'portConsumption'),
      share('operation.RawData36', 'unloadingPort'),
      share('operation.RawData37', 'unloadingDetentionPort'),
      share('operation.RawData38', 'unloadingConsumption'),
      share('operation.RawData39', 'unloadingTime'),
      share('operation.RawData40', 'weatherInfluence'),
      share('operation.RawData41', 'other'),
      share('operation.RawData42', 'nonOperatingHours'),
      share('operation.RawData43', 'totalVoyageTime'),
    ]),
  ],
}

/**
 * The third argument of share replaces only how the figure is read; the percentage still comes
 * from voyageTimePercentage or voyageDayPercentage.
 */
const shipPanel: Panel = {
  title: raw('vesselName'),
  // A ship has a panel for each month.
  aside: 'actualMonth',
  sections: [
    grid([['operation.RawData44', 'actualMonth']], { columns: 1 }),
    grid([
      share('operation.RawData45', 'voyageTime', raw('voyageTime')),
      share('operation.RawData46', 'voyageDay', raw('voyageDay')),
    ]),
    grid(
      [
        share('operation.RawData48', 'loadingPort'),
        share('operation.RawData49', 'detentionPort'),
        share('operation.RawData50', 'portConsumption'),
        share('operation.RawData51', 'unloadingPort'),
        share('operation.RawData52', 'unloadingDetentionPort'),
        share('operation.RawData53', 'unloadingConsumption'),
        share('operation.RawData54', 'unloadingTime'),
        share('operation.RawData55', 'weatherInfluence'),
        share('operation.RawData56', 'other'),
        share('operation.RawData57', 'nonOperatingHours'),
      ],
      { heading: 'operation.RawData47' },
    ),
    grid([share('operation.RawData58', 'totalVoyageTime')]),
  ],
}

/** The total is the last row without a month. If the server sends a month with it too, it is the last row of all. */
const totalRow = ({ rows, finished }: PagedList): Data | undefined =>
  rows.filter(({ actualMonth }) => !actualMonth).at(-1) ?? (finished ? rows.at(-1) : undefined)

/** How each ship spent the time of its voyages, month by month. */
export const AnalysisTable = figuresTable({
  title: 'operation.AnalysisTable',
  fetchPage: operationAnalysisTableGetPage,
  query: { statusFlagArr: '1' },
  filters: voyageFilters,
  // Until a total is found the panel gets an empty object, so it is present from the start. If
  // every loaded row has a month, the total stays unknown until the list is finished; then the
  // last row moves up here and loses its own panel below.
  before: ({ list: { list } }: { list: RecordListState }) =>
    h(FiguresPanel, {
      row: totalRow(list) ?? {},
      panel: totalPanel,
      open: false,
      style: { margin: '10px 12px 0' },
    }),
  panels: [{ ...shipPanel, shown: (row, list) => row !== totalRow(list) }],
})
