import { listOf, type Call, type Data } from '@/api/call'
import type { ChartData } from '@/shared/charts/chartData'
import { userInfo } from '@/utils/session'

/** The number of the company's seafarers in each category of a statistics call. */
export async function headCounts(statistics: Call<Data[] | null>): Promise<ChartData> {
  const { data } = await statistics({ compId: userInfo().compId })
  const rows = listOf(data)
  return {
    names: rows.map(({ typeValue }) => typeValue),
    series: [{ values: rows.map(({ typeNumber }) => typeNumber) }],
  }
}
