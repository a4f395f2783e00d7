import { h } from 'vue'
import type { Data } from '@/api/call'
import { operationAnalysisTableGetPage } from '@/api/operation/plans'
import { t, type MessageKey } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { asSent, valueOf, type Value } from '@/shared/cells/values'
import FiguresPanel from '@/shared/figures/FiguresPanel.vue'
import { figuresTable } from '@/shared/figures/figuresTable'
import type { FiguresPanel as Panel } from '@/shared/figures/panels'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** A figure with its share in the whole behind it. */
const share = (label: MessageKey, field: string, figure: Value = field): Cell => [
  label,
  (row) => `${valueOf(row, figure)} (${valueOf(row, `${field}Percentage`)})`,
]

/** What a voyage spends its time on. */
const spentOn: Cell[] = [
  share('word.loadingPort', 'loadingPort'),
  share('operation.loadingPortDetention', 'detentionPort'),
  share('operation.loadingPortTime', 'portConsumption'),
  share('word.dischargePort', 'unloadingPort'),
  share('operation.dischargePortDetention', 'unloadingDetentionPort'),
  share('operation.dischargePortTime', 'unloadingConsumption'),
  share('operation.discharging', 'unloadingTime'),
  share('operation.weatherInfluence', 'weatherInfluence'),
  share('word.other', 'other'),
  share('operation.nonOperatingTime', 'nonOperatingHours'),
]

const total: Panel = {
  title: () => t('word.total'),
  sections: [
    grid([
      share('operation.voyageTime', 'voyageTime'),
      ...spentOn,
      share('operation.totalVoyageTime', 'totalVoyageTime'),
    ]),
  ],
}

const ship: Panel = {
  title: asSent('vesselName'),
  // A ship has a panel for each month.
  aside: 'actualMonth',
  sections: [
    grid([['operation.actualMonth', 'actualMonth']], { columns: 1 }),
    grid([
      share('operation.voyageTime', 'voyageTime', asSent('voyageTime')),
      share('operation.voyageDays', 'voyageDay', asSent('voyageDay')),
    ]),
    grid(spentOn, { heading: 'operation.timeSpent' }),
    grid([share('operation.totalVoyageTime', 'totalVoyageTime')]),
  ],
}

/** The server puts the total behind the ships: whichever row came last stands for it. */
const totalOf = (rows: readonly Data[]): Data | undefined => rows.at(-1)

/** How much of the time of its voyages each ship spent on what, month by month. */
export const AnalysisTable = figuresTable({
  title: 'operation.AnalysisTable',
  page: operationAnalysisTableGetPage,
  query: { statusFlagArr: '1' },
  filters: voyageFilters,
  before: ({ list: { list } }: { list: RecordListState }) =>
    h(FiguresPanel, { row: totalOf(list.rows) ?? {}, panel: total, open: false, style: { margin: '10px 12px 0' } }),
  panels: [{ ...ship, shown: (row, rows) => row !== totalOf(rows) }],
})
