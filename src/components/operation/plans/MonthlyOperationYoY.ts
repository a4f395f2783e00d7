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
      ['operation.currentPeriod', asSent(now)],
      ['operation.yearBefore', asSent(before)],
      ['operation.growth', growth],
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
      title: () => t('operation.thisMonth'),
      sections: [
        compared('operation.businessVolume', 'currentBusinessVolume', 'beforeBusinessVolume', asSent('growthRate')),
        compared('operation.voyageCount', 'currentVoyageNum', 'beforeVoyageNum', unknown),
      ],
    },
    {
      title: () => t('operation.period'),
      sections: [
        compared(
          'operation.businessVolume',
          'currentBusinessVolumeInterval',
          'beforeBusinessVolumeInterval',
          asSent('growthRateInterval'),
        ),
        compared('operation.voyageCount', 'currentVoyageNumInterval', 'beforeVoyageNumInterval', unknown),
      ],
    },
  ],
  open: 2,
})
