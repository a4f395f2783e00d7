/*
 * Builds a list of how many seafarers embarked, disembarked or were promoted per duty, with the
 * ship as its only filter.
 */
import { crewTurnoverGetCrewTurnoverDetailGroupDuty } from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { beside } from '@/shared/cells/lines'
import { unpaged } from '@/shared/lists/unpaged'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/**
 * The call is wrapped in unpaged to fit where recordList expects a page call. The undefined compId
 * keeps the user's company out of the query.
 */
export const jobTransferStatistics = recordList({
  title: 'crew.statisticalAnalysis.jobTransferStatistics',
  fetchPage: unpaged(crewTurnoverGetCrewTurnoverDetailGroupDuty),
  query: { compId: undefined },
  filters: [menu('vesselId', shipOptions)],
  card: {
    title: 'dutyName',
    colon: '：',
    lines: [
      beside(['crew.statisticalAnalysis.onShipNum', 'upCount'], ['crew.statisticalAnalysis.downShipNum', 'downCount']),
      ['crew.statisticalAnalysis.promotionNum', 'promotionCount'],
    ],
  },
})
