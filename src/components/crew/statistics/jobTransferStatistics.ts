import { crewTurnoverGetCrewTurnoverDetailGroupDuty } from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/** All posts come at once. */
async function posts(query?: object | string) {
  const { vesselId } = query as { vesselId: string }
  const answer = await crewTurnoverGetCrewTurnoverDetailGroupDuty({ vesselId })
  const records = answer.data ?? []
  return { ...answer, data: { records, total: records.length } }
}

export const jobTransferStatistics = recordList({
  title: 'crew.statisticalAnalysis.jobTransferStatistics',
  page: posts,
  filters: [menu('vesselId', shipOptions)],
  card: {
    title: 'dutyName',
    colon: '：',
    lines: [
      [
        ['crew.statisticalAnalysis.onShipNum', 'upCount'],
        ['crew.statisticalAnalysis.downShipNum', 'downCount'],
      ],
      ['crew.statisticalAnalysis.promotionNum', 'promotionCount'],
    ],
  },
})
