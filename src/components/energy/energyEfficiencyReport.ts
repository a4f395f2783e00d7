import { oilEfficiencyReportOne, oilEfficiencyReportPage, oilEfficiencyReportStatusOptions } from '@/api/energy'
import { beside } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { dateRange, search, ships, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { remarkAndFiles } from './remarkAndFiles'

/** The ships' yearly reports for their classification society. */
export const energyEfficiencyReport = recordList({
  title: 'energy.classificationSocietyEnergy',
  fetchPage: oilEfficiencyReportPage,
  filters: [
    search('sea.hint1'),
    workQueue('statusType'),
    ships(),
    statuses(oilEfficiencyReportStatusOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['navigation.application.shipName', 'vesselName'],
    lines: [['cw.annualBudget.years', 'oilYear'], beside(...maker('reporter', 'reportDate'))],
    status: 'statusName',
  },
  opens: ({ id }) => ({ name: 'energyEfficiencyReportDetail', query: { oilReportId: id } }),
})

export const energyEfficiencyReportDetail = recordDetail({
  title: 'energy.classificationSocietyEnergyDetail',
  fetchRecord: oilEfficiencyReportOne,
  params: ({ oilReportId }) => ({ oilReportId }),
  tabs: [
    basics([['navigation.application.shipName', 'vesselName'], ['cw.annualBudget.years', 'oilYear'], ...maker('reporter', 'reportDate')], {
      after: remarkAndFiles,
    }),
  ],
})
