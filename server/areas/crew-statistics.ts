/*
 * Counts seafarers by education, origin, duty and years of service, and lists those who have left
 * a ship with their reasons. The general counts and the list are built once when the exported
 * function runs; the counts by reason and by duty are worked out on each request.
 */
import {
  ashore,
  crewPage,
  dateAfterJoining,
  daysOnBoard,
  duties,
  homes,
  onBoard,
  posts,
  reasons,
  seafarers,
  type Seafarer,
} from '../firm/crew'
import { shipFields } from '../firm/fleet'
import type { Kit, Row } from '../kit'

/**
 * The provinces of `homes` come first, so no seafarer's origin lacks a category. The set removes
 * names that occur twice, which would otherwise be counted in two rows.
 */
const provinces = [
  ...new Set([
    ...homes.map(([province]) => province),
    ...'上海 天津 重庆 广西 山西 吉林 北京 云南 贵州 甘肃 内蒙古 宁夏 青海 新疆 西藏 台湾 香港 澳门'.split(' '),
  ]),
]
const educations = ['本科', '大专', '中专', '高中']
const bands = ['1年以下', '1至3年', '3至5年', '5至10年', '10至15年', '15至20年', '20年以上']
/**
 * Finds the first limit above the number, so limits are exclusive: 3 years falls into 3至5年. The
 * limits must match `bands` one to one, and Infinity catches the rest.
 */
const bandOf = (years: number) => bands[[1, 3, 5, 10, 15, 20, Infinity].findIndex((end) => years < end)]!

/** Like the firm's server, sends numbers as text and names with a trailing space. */
const counts = <Item>(categories: readonly string[], items: Item[], categoryOf: (item: Item) => string): Row[] =>
  categories.map((category) => ({
    typeValue: `${category} `,
    typeNumber: String(items.filter((item) => categoryOf(item) === category).length),
  }))

/**
 * The reason's key is its position in `reasons` plus one.
 */
const disembarked = ashore.map((one, index) => ({
  id: `DE${index}`,
  seafarerName: one.name,
  dutyId: one.duty.dutyId,
  dutyName: one.duty.dutyName,
  ...shipFields(one.ship),
  downBoardDate: `${dateAfterJoining(one, daysOnBoard)} 10:30:00`,
  downBoardReasonKey: String(reasons.indexOf(one.reason!) + 1),
  downBoardReasonValue: one.reason!,
  mobilePhone: index % 7 ? one.phone : '',
}))

/** Statistics about all seafarers. */
export default function (kit: Kit) {
  const { read } = kit
  // For `getCrtDuty`, category and seafarer must be joined in the same way, Chinese name, space,
  // English name, or the counts drop to zero.
  const statistics: Record<string, Row[]> = {
    getEducation: counts(educations, seafarers, ({ education }) => education),
    getPlaceOfOrigin: counts(provinces, seafarers, ({ home }) => home[0]),
    getCrtDuty: counts(
      posts.map((names) => names.join(' ')),
      seafarers,
      ({ duty }) => `${duty.dutyName} ${duty.dutyNameEn}`,
    ),
    getWorkYear: counts(bands, seafarers, ({ years }) => bandOf(years[0])),
    getCompYear: counts(bands, seafarers, ({ years }) => bandOf(years[1])),
  }
  for (const [call, rows] of Object.entries(statistics)) read(`/humanStatistics/query/${call}`, () => rows)

  read('/disembarkationStatistics/query/getDisembarkStatistics', () =>
    counts(reasons, disembarked, ({ downBoardReasonValue }) => downBoardReasonValue),
  )
  crewPage(kit, '/disembarkationStatistics/query/getPageByCondition', disembarked, {
    dateField: 'downBoardDate',
    periodParams: ['starDate', 'endDate'],
  })

  // Duties are compared by identity, so seafarers must share the objects in `duties`. Without a
  // `vesselId` all ships count.
  read('/crewTurnover/query/getCrewTurnoverDetailGroupDuty', ({ query }) => {
    const count = (crew: Seafarer[], duty: Seafarer['duty']) =>
      crew.filter((one) => one.duty === duty && (!query.vesselId || one.ship.vesselId === query.vesselId)).length
    return duties.map((duty, index) => ({
      id: duty.dutyId,
      dutyName: duty.dutyName,
      upCount: count(onBoard, duty),
      downCount: count(ashore, duty),
      promotionCount: query.vesselId ? 0 : index % 3,
    }))
  })
}
