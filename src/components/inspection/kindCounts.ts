import { h } from 'vue'
import type { Call } from '@/api/call'
import { shipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import { numeric } from '@/shared/cells/values'
import type { FiguresDescription } from '@/shared/figures/figuresTable'
import { lastFirst } from '@/shared/figures/totals'
import { unpaged } from '@/shared/lists/unpaged'
import { dates, menu } from '@/shared/lists/filters'
import { grid } from '@/shared/records/sections'
import KindsChart from './KindsChart.vue'

interface KindCounts {
  title: MessageKey
  /** The two dates of the query, and what they are about. */
  dates: [from: string, to: string, title: MessageKey]
  /** The call for the chart, and where its answer holds it. */
  chart: [call: Call, field: string]
  rows: Call
  /** The field with the ship's name. */
  ship: string
  kinds: readonly (readonly [label: MessageKey, field: string])[]
}

/** How many inspections or non-conformities of each kind there were, as a chart and ship by ship; the fleet comes first. */
export function kindCounts({ title, dates: period, chart, rows, ship, kinds }: KindCounts): FiguresDescription {
  const [call, field] = chart
  return {
    title,
    fetchPage: unpaged(rows, lastFirst),
    query: { compId: undefined },
    filters: [menu('vesselId', shipOptions), dates(...period)],
    before: ({ list }) => h(KindsChart, { list, call, field }),
    panels: [
      {
        title: ship,
        aside: ['cg.cgsmadetail.total', numeric('totalInspectionX')],
        sections: [grid(kinds.map(([label, count]) => [label, numeric(count)]))],
      },
    ],
    open: Infinity,
  }
}
