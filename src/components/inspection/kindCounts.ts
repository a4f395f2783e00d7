import { h } from 'vue'
import type { Call } from '@/api/call'
import { shipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import { numeric } from '@/shared/cells/values'
import type { FiguresDescription } from '@/shared/figures/figuresTable'
import { lastFirst } from '@/shared/figures/totals'
import { unpaged, withoutPaging } from '@/shared/lists/unpaged'
import { dateRange, menu } from '@/shared/lists/filters'
import { grid } from '@/shared/records/sections'
import KindsChart from './KindsChart.vue'

interface KindCounts {
  title: MessageKey
  /** The query fields of the date filter, and its title. */
  dates: [from: string, to: string, title: MessageKey]
  /** The call for the chart, and the response's field with the data. */
  chart: [call: Call, field: string]
  rows: Call
  shipNameField: string
  kinds: readonly (readonly [label: MessageKey, field: string])[]
}

/** The numbers of inspections or non-conformities by kind: a chart, and panels for the whole fleet and each ship. */
export function kindCounts(options: KindCounts): FiguresDescription {
  const { title, dates: period, rows, shipNameField, kinds } = options
  const [call, field] = options.chart
  return {
    title,
    fetchPage: unpaged(rows, lastFirst),
    totals: withoutPaging(call),
    query: { compId: undefined },
    filters: [menu('vesselId', shipOptions), dateRange(...period)],
    before: ({ list }) => h(KindsChart, { list, field }),
    panels: [
      {
        title: shipNameField,
        aside: ['cg.cgsmadetail.total', numeric('totalInspectionX')],
        sections: [grid(kinds.map(([label, count]) => [label, numeric(count)]))],
      },
    ],
    open: Infinity,
  }
}
