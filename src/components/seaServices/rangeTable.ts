/*
 * Lists the tables of distances between ports and shows a chosen one on three tabs. When the
 * detail record arrives, `withNumberedLegs` copies it and adds `legs`, with the total first and an
 * index in each row. The segment tab draws a panel for each of those rows and uses nothing but
 * `number` to tell the total from a leg. The signing tab has one card without values.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import {
  monitorLegDistanceInfoGetDetailById,
  monitorLegDistanceInfoGetPageByCondition,
  monitorLegDistanceInfoStatusOptions,
} from '@/api/sea'
import { t } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { noValue } from '@/shared/cells/values'
import { childPanels } from '@/shared/figures/panels'
import { lastFirst } from '@/shared/figures/totals'
import { shipFilter, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, grid, when } from '@/shared/records/sections'
import { seaFilters } from './filters'
import Signature from './Signature.vue'

/** The distances from port to port, leg by leg. */
export const rangeTable = recordList({
  title: 'energy.rangeTable',
  fetchPage: monitorLegDistanceInfoGetPageByCondition,
  filters: seaFilters('sea.hint2', shipFilter(), statuses(monitorLegDistanceInfoStatusOptions)),
  card: {
    title: ['dispatch.common.voyageUnit', 'voyageNumber'],
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      beside(['wb.inspection.departurePort', 'departurePortName'], ['energy.arrivedPort', 'arrivalPortName']),
      beside(...createdBy('producerUser', 'makeDate')),
    ],
    status: approvalState('statusFlagName'),
  },
  opens: 'rangeTableDetail',
})

/** The server sends the totals as the last row. They are shown first, as number 0, and the legs count from 1. */
export const withNumberedLegs = (table: Data): Data => ({
  ...table,
  legs: lastFirst(table.detailInfoList ?? []).map((leg, number) => ({ ...leg, number })),
})
/**
 * Relies on the total being at index 0. A row without a `number` would count as the total too, so
 * the rows must have gone through `withNumberedLegs`.
 */
const isTotal = ({ number }: Data) => !number
/**
 * Returns the number itself, not a boolean: 0 hides the sections of a leg, and 1 or more shows
 * them.
 */
const isLeg = ({ number }: Data) => number

/**
 * Reads the added field `legs`, not the server's `detailInfoList`. For the server's rows A, B, T,
 * the panels are T with number 0, A with 1 and B with 2. T then shows just the accumulated
 * distance, while A and B show position, course and the other grids.
 */
const legs = childPanels('legs', {
  // 0 is falsy, so the total gets the word for a total, while the second leg gets its label and
  // ":2".
  title: ({ number }) => (number ? `${t('wb.equipmentManagement.bjId')}:${number}` : t('cg.cgsparedetail.total')),
  sections: [
    ...when(isTotal, [grid([['energy.accumulatedVoyageAcc', 'accDist']])]),
    ...when(isLeg, [
      grid(
        [
          ['energy.degree', 'latDegree'],
          ['energy.minute', 'latBranch'],
          ['energy.NS', 'latNs'],
        ],
        { heading: 'energy.LatitudeLat', columns: 3 },
      ),
      grid(
        [
          ['energy.degree', 'longDegree'],
          ['energy.minute', 'longBranch'],
          ['energy.EW', 'longEw'],
        ],
        { heading: 'energy.LongitudeLong', columns: 3 },
      ),
      grid([['energy.date1', 'riskSafetyTips']], { heading: 'energy.RiskSafetyRemarks', columns: 1 }),
      grid([
        ['energy.course', 'course'],
        ['energy.cromDist', 'dist'],
        ['energy.accumulatedVoyageAcc', 'accDist'],
        ['energy.restVoyage', 'distGo'],
        ['sea.hint24', 'speeds'],
        ['energy.SurplusWaterDepthUKC', 'surplusWaterDepth'],
      ]),
      grid([['energy.ETAexpectedReachNextTurningPoint', 'etaDate']], { columns: 1 }),
      grid([
        ['energy.PositioningFrequencyFREQ', 'locationFreq'],
        ['energy.PositioningMETHOD', 'locationMethod'],
      ]),
      grid([['energy.ChartsNo', 'chartsNo']], { columns: 1 }),
    ]),
  ],
})

/** The server doesn't send who has signed, so the card is empty. */
const signature = childCards(() => [{}], {
  title: ['userInfo.duty', noValue],
  lines: [
    ['ma.date', noValue],
    () => [`${t('energy.signatureSigner')}：`, h(Signature, { label: 'energy.signatureSigner' })],
  ],
})

/**
 * Without `transform` the record would have no `legs` for the segment tab to show.
 */
export const rangeTableDetail = recordDetail({
  title: 'energy.date2',
  fetchRecord: monitorLegDistanceInfoGetDetailById,
  transform: withNumberedLegs,
  tabs: [
    basicsTab(
      [
        ['wb.inspection.voyageNumber', 'voyageNumber'],
        ['navigation.shipSupply.shipName', 'vesselName'],
        ...createdBy('producerUser', 'makeDate'),
        ['wb.inspection.departurePort', 'departurePortName'],
        ['energy.arrivedPort', 'arrivalPortName'],
      ],
      { status: 'statusFlagName' },
    ),
    { title: 'energy.segmentInformation', sections: [legs] },
    { title: 'energy.signingMessages', sections: [signature] },
  ],
})
