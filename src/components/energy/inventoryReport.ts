/*
 * Lists the reports of fuel measured in tanks and shows one of them. The id of a row travels as
 * oilFuelInventoryReportId from the card through the query to the call. The second tab goes two
 * levels down: a panel for each entry of oilDetail with its figures in a grid, and inside it the
 * cards of that oil's tanks.
 */
import type { Data } from '@/api/call'
import {
  oilFuelInventoryReportGetIosOne,
  oilFuelInventoryReportPage,
  oilFuelInventoryReportYearOptions,
} from '@/api/energy'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { childPanels } from '@/shared/figures/panels'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, grid, when } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { remarkAndFiles } from './remarkAndFiles'

/** The fuel measured in the ships' tanks. */
export const inventoryReport = recordList({
  title: 'energy.inventoryReport',
  fetchPage: oilFuelInventoryReportPage,
  filters: [
    search('energy.message026'),
    workQueue(),
    shipFilter(),
    statuses(oilFuelInventoryReportYearOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['insp.supply.reportNo', 'billNo'],
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['energy.measuringPort', 'surveyPort'],
      beside(['energy.measuringPeople', 'reporter'], ['energy.MeasurementDate', 'reportDate']),
    ],
    status: approvalState('statusName'),
  },
  // A row with id 7 opens the detail with oilFuelInventoryReportId 7. The detail reads no other
  // name, so a change here needs the same change in its params.
  opens: ({ id }) => ({ name: 'inventoryReportDetail', query: { oilFuelInventoryReportId: id } }),
})

/**
 * A section for the panel of one oil: oilIosList is a field of the oil, not of the report, so this
 * can't stand directly in a tab.
 */
const tanks = childCards('oilIosList', {
  title: ['energy.nameOilTank', 'tankName'],
  lines: [
    ['energy.frameNumber', 'ribPosition'],
    ['energy.annotation1', 'oilStoragePercentage'],
    ['energy.annotation2', 'oilStorageActual'],
    ['energy.annotation3', 'oilWeightPercentage'],
    ['energy.annotation4', 'oilWeightActual'],
    ['energy.percentage', 'percentage'],
    ['energy.temperature', 'temperature'],
  ],
})

/**
 * The tanks are added under a condition on the length of oilIosList: a missing or empty list
 * leaves them out, so the panel ends with the grid, and a list of three shows them.
 */
export const inventoryReportDetail = recordDetail({
  title: 'energy.inventoryReportDetail',
  fetchRecord: oilFuelInventoryReportGetIosOne,
  // Picks out the one field and drops the rest of the query. Without it the call gets undefined,
  // as there is no fallback to id.
  params: ({ oilFuelInventoryReportId }) => ({ oilFuelInventoryReportId }),
  tabs: [
    basicsTab(
      [
        ['energy.receiptNumber', 'billNo'],
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['energy.port', 'surveyPort'],
        ['energy.measuringPeople', 'reporter'],
        ['energy.MeasurementDate', 'reportDate'],
        ['energy.companyRepresentative', 'companyRepresentative'],
      ],
      { status: approvalState('statusName'), after: remarkAndFiles },
    ),
    {
      title: 'energy.metricalInformation',
      sections: [
        childPanels('oilDetail', {
          // Both parts fall back to emptyTxt separately, so the title keeps its form if one is
          // missing. Because of ||, an oilSg of 0 counts as missing too.
          title: ({ oilName, oilSg }: Data) => `${oilName || emptyTxt}SG=${oilSg || emptyTxt}`,
          sections: [
            grid(
              [
                ['energy.total', 'total'],
                ['energy.error', 'oilErrorNum'],
                ['energy.shipNumberOff', 'shipReport'],
              ],
              { columns: 3 },
            ),
            ...when(({ oilIosList }) => oilIosList?.length, [tanks]),
          ],
        }),
      ],
    },
  ],
})
