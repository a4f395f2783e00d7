import { h } from 'vue'
import type { Data } from '@/api/call'
import {
  monitorLegDistanceInfoGetDetailById,
  monitorLegDistanceInfoGetPageByCondition,
  monitorLegDistanceInfoStatusOptions,
} from '@/api/sea'
import { t } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { unknown } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { childPanels } from '@/shared/figures/panels'
import { lastFirst } from '@/shared/figures/totals'
import { ships, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, childCards, grid, when } from '@/shared/records/sections'
import { seaFilters } from './filters'
import Signature from './Signature.vue'

/** The way from port to port, leg by leg. */
export const rangeTable = recordList({
  title: 'sea.distanceTables',
  page: monitorLegDistanceInfoGetPageByCondition,
  filters: seaFilters('word.shipOrAuthor', ships(), statuses(monitorLegDistanceInfoStatusOptions)),
  card: {
    title: ['word.voyage', 'voyageNumber'],
    lines: [
      ['word.ship', 'vesselName'],
      [
        ['sea.portOfDeparture', 'departurePortName'],
        ['sea.portOfArrival', 'arrivalPortName'],
      ],
      maker('producerUser', 'makeDate'),
    ],
    status: approvalState('statusFlagName'),
  },
  opens: 'rangeTableDetail',
})

/** The totals come last and are shown first; the legs behind them count from 1. */
export const withNumberedLegs = (table: Data): Data => ({
  ...table,
  legs: lastFirst(table.detailInfoList ?? []).map((leg, number) => ({ ...leg, number })),
})
const isTotal = ({ number }: Data) => !number
const isLeg = ({ number }: Data) => number

const legs = childPanels('legs', {
  title: ({ number }) => (number ? `${t('sea.leg')}:${number}` : t('word.total')),
  sections: [
    ...when(isTotal, [grid([['sea.accumulatedDistance', 'accDist']])]),
    ...when(isLeg, [
      grid(
        [
          ['sea.degrees', 'latDegree'],
          ['sea.minutes', 'latBranch'],
          ['sea.northOrSouth', 'latNs'],
        ],
        { heading: 'sea.latitude', columns: 3 },
      ),
      grid(
        [
          ['sea.degrees', 'longDegree'],
          ['sea.minutes', 'longBranch'],
          ['sea.eastOrWest', 'longEw'],
        ],
        { heading: 'sea.longitude', columns: 3 },
      ),
      grid([['sea.toNote', 'riskSafetyTips']], { heading: 'sea.risksAndSafety', columns: 1 }),
      grid([
        ['sea.course', 'course'],
        ['sea.legDistance', 'dist'],
        ['sea.accumulatedDistance', 'accDist'],
        ['sea.distanceToGo', 'distGo'],
        ['sea.speed', 'speeds'],
        ['sea.underKeelClearance', 'surplusWaterDepth'],
      ]),
      grid([['sea.nextWaypointEta', 'etaDate']], { columns: 1 }),
      grid([
        ['sea.fixInterval', 'locationFreq'],
        ['sea.fixMethod', 'locationMethod'],
      ]),
      grid([['sea.charts', 'chartsNo']], { columns: 1 }),
    ]),
  ],
})

/** Nothing in the record says who has signed. */
const signature = childCards(() => [{}], {
  title: ['word.position', unknown],
  lines: [['word.date', unknown], () => [`${t('word.signature')}：`, h(Signature, { label: 'word.signature' })]],
})

export const rangeTableDetail = recordDetail({
  title: 'sea.distanceTable',
  record: monitorLegDistanceInfoGetDetailById,
  unpack: withNumberedLegs,
  tabs: [
    basics(
      [
        ['word.voyage', 'voyageNumber'],
        ['word.ship', 'vesselName'],
        ...maker('producerUser', 'makeDate'),
        ['sea.portOfDeparture', 'departurePortName'],
        ['sea.portOfArrival', 'arrivalPortName'],
      ],
      { status: 'statusFlagName' },
    ),
    { title: 'sea.legs', sections: [legs] },
    { title: 'sea.signatures', sections: [signature] },
  ],
})
