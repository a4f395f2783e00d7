import { oilEfficiencyReportOne, oilEfficiencyReportPage, oilEfficiencyReportStatusOptions } from '@/api/energy'
import { maker } from '@/shared/cells/whoAndWhen'
import { dateRange, search, ships, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { ending } from './ending'

/** The ships' yearly reports for their classification society. */
export const energyEfficiencyReport = recordList({
  title: 'energy.classificationSocietyEnergy',
  page: oilEfficiencyReportPage,
  filters: [
    search('word.shipOrAuthor'),
    workQueue('statusType'),
    ships(),
    statuses(oilEfficiencyReportStatusOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['word.ship', 'vesselName'],
    lines: [['word.year', 'oilYear'], maker('reporter', 'reportDate')],
    status: 'statusName',
  },
  opens: ({ id }) => ({ name: 'energyEfficiencyReportDetail', query: { oilReportId: id } }),
})

export const energyEfficiencyReportDetail = recordDetail({
  title: 'energy.classificationSocietyEnergyDetail',
  record: oilEfficiencyReportOne,
  asks: ({ oilReportId }) => ({ oilReportId }),
  tabs: [
    basics([['word.ship', 'vesselName'], ['word.year', 'oilYear'], ...maker('reporter', 'reportDate')], {
      after: ending,
    }),
  ],
})
