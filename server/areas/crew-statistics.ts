import { between, day, many, oneOf, ships } from '../fleet'
import type { Kit, Row } from '../kit'

const provinces =
  '山东 江苏 浙江 福建 辽宁 广东 上海 河南 湖北 安徽 河北 天津 湖南 江西 四川 重庆 广西 海南 陕西 山西 ' +
  '黑龙江 吉林 北京 云南 贵州 甘肃 内蒙古 宁夏 青海 新疆 西藏 台湾 香港 澳门'
const posts = [
  ['船长', 'Master'],
  ['大副', 'Chief officer'],
  ['二副', 'Second officer'],
  ['三副', 'Third officer'],
  ['轮机长', 'Chief engineer'],
  ['大管轮', 'Second engineer officer'],
  ['二管轮', 'Third engineer officer'],
  ['三管轮', 'Fourth engineer officer'],
  ['电子电气员', 'Electro-technical officer'],
  ['水手长', 'Bosun'],
  ['值班水手', 'Rating forming part of a navigational watch'],
  ['值班机工', 'Rating forming part of an engine-room watch'],
] as const
const bands = ['1年以下', '1至3年', '3至5年', '5至10年', '10至15年', '15至20年', '20年以上']
/** In the order of the company's list of duties. */
const duties = ['船长', '大副', '轮机长', '二副']
const reasons = ['合同期满', '公休', '伤病', '换船']

/** The server counts as text, and leaves blanks around its names. */
const counts = (categories: readonly string[], most: number) =>
  categories.map((typeValue, index) => ({ typeValue: `${typeValue} `, typeNumber: String(between(1, most - index)) }))

export default function ({ read, resource }: Kit) {
  const statistics: Record<string, Row[]> = {
    getEducation: counts(['本科', '大专', '中专', '高中', '研究生'], 260),
    getPlaceOfOrigin: counts(provinces.split(' '), 90),
    getCrtDuty: counts(posts.map((names) => names.join(' ')), 60),
    getWorkYear: counts(bands, 120),
    getCompYear: counts(bands, 120),
  }
  for (const [call, rows] of Object.entries(statistics)) read(`/humanStatistics/query/${call}`, () => rows)
  read('/disembarkationStatistics/query/getDisembarkStatistics', () => counts(reasons, 80))

  resource('/disembarkationStatistics', {
    page: 'query/getPageByCondition',
    date: 'downBoardDate',
    noWorkflow: true,
    rows: many(37, (index) => {
      const { vesselId, vesselName } = ships[index % ships.length]!
      const reason = index % reasons.length
      return {
        seafarerName: `${oneOf([...'赵钱孙李周吴郑王冯陈'])}${oneOf(['建国', '海涛', '志强', '伟', '文博', '振华'])}`,
        dutyId: `DU${(index % duties.length) + 1}`,
        dutyName: duties[index % duties.length],
        vesselId,
        vesselName,
        downBoardDate: `${day(-index * 4)} 10:30:00`,
        downBoardReasonKey: String(reason + 1),
        downBoardReasonValue: reasons[reason],
        mobilePhone: index % 7 ? `139${between(10_000_000, 99_999_999)}` : '',
      }
    }),
  })

  read('/crewTurnover/query/getCrewTurnoverDetailGroupDuty', ({ query }) =>
    posts.map(([dutyName], index) => ({
      id: String(index + 1),
      dutyName,
      upCount: query.vesselId ? index % 3 : between(2, 20),
      downCount: query.vesselId ? index % 2 : between(2, 20),
      promotionCount: between(0, 3),
    })),
  )
}
