/*
 * Lists yearly energy efficiency reports and shows one of them on a single tab. The id of a row
 * travels as oilReportId from the card through the query to the call. The state appears on the
 * card, straight from statusName, while the detail passes no status to basicsTab.
 */
import { oilEfficiencyReportOne, oilEfficiencyReportPage, oilEfficiencyReportStatusOptions } from '@/api/energy'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'
import { remarkAndFiles } from './remarkAndFiles'

/** The ships' yearly reports for their classification society. */
export const energyEfficiencyReport = recordList({
  title: 'energy.classificationSocietyEnergy',
  fetchPage: oilEfficiencyReportPage,
  filters: [
    search('sea.hint1'),
    workQueue('statusType'),
    shipFilter(),
    statuses(oilEfficiencyReportStatusOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['navigation.application.shipName', 'vesselName'],
    lines: [['cw.annualBudget.years', 'oilYear'], beside(...createdBy('reporter', 'reportDate'))],
    status: 'statusName',
  },
  // A row with id 7 opens the detail with oilReportId 7, the name that params picks out there.
  opens: ({ id }) => ({ name: 'energyEfficiencyReportDetail', query: { oilReportId: id } }),
})

export const energyEfficiencyReportDetail = recordDetail({
  title: 'energy.classificationSocietyEnergyDetail',
  fetchRecord: oilEfficiencyReportOne,
  // Passes on oilReportId and nothing else. There is no fallback to id, so whatever opens this
  // screen has to supply that name.
  params: ({ oilReportId }) => ({ oilReportId }),
  tabs: [
    basicsTab(
      [
        ['navigation.application.shipName', 'vesselName'],
        ['cw.annualBudget.years', 'oilYear'],
        ...createdBy('reporter', 'reportDate'),
      ],
      { after: remarkAndFiles },
    ),
  ],
})
