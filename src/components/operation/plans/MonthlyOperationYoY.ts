import { operatingMonthlySouthGetPageByCondition } from '@/api/operation/plans'
import { t, type MessageKey } from '@/lang'
import { asSent, unknown, type Value } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { oneRow } from '@/shared/lists/allAtOnce'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

const compared = (heading: MessageKey, now: string, before: string, growth: Value) =>
  grid(
    [
      ['operation.OperationStatistics07', asSent(now)],
      ['operation.OperationStatistics08', asSent(before)],
      ['operation.OperationStatistics09', growth],
    ],
    { heading, columns: 3 },
  )

/** What the firm carried in a month and in a longer period, beside the year before. */
export const MonthlyOperationYoY = figuresTable({
  title: 'operation.MonthlyOperationYoY',
  page: oneRow(operatingMonthlySouthGetPageByCondition),
  filters: monthFilters,
  panels: [
    {
      title: () => t('operation.OperationStatistics05'),
      sections: [
        compared('operation.OperationStatistics06', 'currentBusinessVolume', 'beforeBusinessVolume', asSent('growthRate')),
        compared('operation.OperationStatistics10', 'currentVoyageNum', 'beforeVoyageNum', unknown),
      ],
    },
    {
      title: () => t('operation.OperationStatistics13'),
      sections: [
        compared(
          'operation.OperationStatistics11',
          'currentBusinessVolumeInterval',
          'beforeBusinessVolumeInterval',
          asSent('growthRateInterval'),
        ),
        compared('operation.OperationStatistics12', 'currentVoyageNumInterval', 'beforeVoyageNumInterval', unknown),
      ],
    },
  ],
  open: 2,
})
