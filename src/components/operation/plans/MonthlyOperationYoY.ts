/*
 * Shows a single row from the server in two panels, one for the month and one for the longer
 * period. Each panel compares the volume and the number of voyages with the year before, through
 * grids that `compared` builds.
 */
import { operatingMonthlySouthGetPageByCondition } from '@/api/operation/plans'
import { t, type MessageKey } from '@/lang'
import { raw, noValue, type Value } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { oneRow } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/**
 * `now` and `before` are names of fields, but `growth` is a finished cell value. This lets the
 * numbers of voyages pass `noValue`, as they have no growth rate here, and still fill the third
 * column.
 */
const compared = (heading: MessageKey, now: string, before: string, growth: Value) =>
  grid(
    [
      ['operation.OperationStatistics07', raw(now)],
      ['operation.OperationStatistics08', raw(before)],
      ['operation.OperationStatistics09', growth],
    ],
    { heading, columns: 3 },
  )

/** What the company transported in a month and in a longer period, compared with the year before. */
export const MonthlyOperationYoY = figuresTable({
  title: 'operation.MonthlyOperationYoY',
  fetchPage: oneRow(operatingMonthlySouthGetPageByCondition),
  filters: monthFilters,
  panels: [
    {
      title: () => t('operation.OperationStatistics05'),
      sections: [
        compared('operation.OperationStatistics06', 'currentBusinessVolume', 'beforeBusinessVolume', raw('growthRate')),
        compared('operation.OperationStatistics10', 'currentVoyageNum', 'beforeVoyageNum', noValue),
      ],
    },
    {
      // These fields, which end in `Interval`, come from the same row, so no second request is
      // needed.
      title: () => t('operation.OperationStatistics13'),
      sections: [
        compared(
          'operation.OperationStatistics11',
          'currentBusinessVolumeInterval',
          'beforeBusinessVolumeInterval',
          raw('growthRateInterval'),
        ),
        compared('operation.OperationStatistics12', 'currentVoyageNumInterval', 'beforeVoyageNumInterval', noValue),
      ],
    },
  ],
  open: 2,
})
