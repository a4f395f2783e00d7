/** The seafarers of the sample firm. All sample records about crews refer to them. */
import { visibleTo, type Kit, type Row } from '../kit'
import { pageOf, type Filters } from '../pages'
import { daysFromToday, many, people, ships, timeFromNow, type Ship } from './fleet'

export const posts = [
  ['船长', 'Master'],
  ['大副', 'Chief officer'],
  ['二副', 'Second officer'],
  ['三副', 'Third officer'],
  ['轮机长', 'Chief engineer'],
  ['大管轮', 'Second engineer officer'],
  ['二管轮', 'Third engineer officer'],
  ['水手长', 'Bosun'],
  ['三管轮', 'Fourth engineer officer'],
  ['电子电气员', 'Electro-technical officer'],
  ['值班水手', 'Rating forming part of a navigational watch'],
  ['值班机工', 'Rating forming part of an engine-room watch'],
] as const

export type Position = (typeof posts)[number][0]

export const duties = posts.map(([dutyName, dutyNameEn], index) => ({ dutyId: `DU${index + 1}`, dutyName, dutyNameEn }))

export const manningAgents = ['海达船员服务公司', '中洋船员管理公司', '舟山船员外派公司'].map((name, index) => ({
  id: String(index + 1),
  name,
}))

const surnames = [
  ['赵', 'Zhao'],
  ['钱', 'Qian'],
  ['孙', 'Sun'],
  ['周', 'Zhou'],
  ['郑', 'Zheng'],
  ['冯', 'Feng'],
  ['陈', 'Chen'],
  ['蒋', 'Jiang'],
  ['沈', 'Shen'],
  ['韩', 'Han'],
  ['杨', 'Yang'],
  ['朱', 'Zhu'],
  ['许', 'Xu'],
] as const
const givenNames = [
  ['建国', 'Jianguo'],
  ['海波', 'Haibo'],
  ['志强', 'Zhiqiang'],
  ['伟', 'Wei'],
  ['文博', 'Wenbo'],
  ['振华', 'Zhenhua'],
  ['国栋', 'Guodong'],
  ['晓东', 'Xiaodong'],
  ['立新', 'Lixin'],
  ['永康', 'Yongkang'],
  ['春生', 'Chunsheng'],
] as const
export const homes = [
  ['山东', '烟台'],
  ['江苏', '南通'],
  ['浙江', '舟山'],
  ['福建', '厦门'],
  ['辽宁', '大连'],
  ['广东', '湛江'],
  ['湖北', '武汉'],
  ['河南', ''],
  ['安徽', '芜湖'],
  ['河北', '秦皇岛'],
  ['海南', '海口'],
  ['湖南', '岳阳'],
  ['江西', '九江'],
  ['四川', '泸州'],
  ['黑龙江', '哈尔滨'],
  ['陕西', ''],
] as const

export interface Seafarer {
  id: string
  name: string
  nameEn: string
  duty: (typeof duties)[number]
  /** His current or last ship. */
  ship: Ship
  isOnBoard: boolean
  /** Days since he joined that ship. */
  days: number
  statusKey: string
  /** Why he left his last ship. */
  reason?: (typeof reasons)[number]
  birthday: string
  age: number
  idNumber: string
  home: (typeof homes)[number]
  education: string
  /** Years at sea, and years with the firm. */
  years: [work: number, company: number]
  agent: (typeof manningAgents)[number]
  phone: string
}

export const reasons = ['合同期满', '公休', '伤病', '换船'] as const

export const pick = <Item>(items: readonly Item[], index: number): Item => items[Math.floor(index) % items.length]!

const crewPerShip = 8
const crewOnBoard = ships.length * crewPerShip

/** Days from joining a ship to leaving it. */
export const daysOnBoard = 265
const daysAboard = (index: number) => 9 + ((index * 37) % 260)

function ageOn(today: string, birthday: string): number {
  return Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - Number(today.slice(5) < birthday.slice(5))
}

function seafarer(index: number): Seafarer {
  const isOnBoard = index < crewOnBoard
  const ship = isOnBoard ? ships[Math.floor(index / crewPerShip)]! : pick(ships, index)
  const duty = isOnBoard ? duties[index % crewPerShip]! : pick(duties, index - crewOnBoard)
  const [surname, surnameEn] = pick(surnames, index)
  const [given, givenEn] = pick(givenNames, index)
  // On the first ship, use the officers from `people`, because they have accounts.
  const person = index < crewPerShip ? people.find(({ role }) => role === duty.dutyName) : undefined
  // Senior officers are older.
  const isSenior = ['船长', '大副', '轮机长', '大管轮'].includes(duty.dutyName)
  const year = 1966 + ((index * 11) % (isSenior ? 22 : 37))
  const birthday = `${year}-${String((index % 12) + 1).padStart(2, '0')}-${String(((index * 5) % 28) + 1).padStart(2, '0')}`
  const age = ageOn(daysFromToday(), birthday)
  // He left his last ship on the day on which his successor joined it.
  const place = duties.indexOf(duty)
  const successor = place < crewPerShip ? ships.indexOf(ship) * crewPerShip + place : index
  const work = Math.max(age - 22, 1)
  return {
    id: `SF${1001 + index}`,
    name: person?.name ?? surname + given,
    nameEn: person?.nameEn ?? `${surnameEn} ${givenEn}`,
    duty,
    ship,
    isOnBoard,
    days: isOnBoard ? daysAboard(index) : daysAboard(successor) + daysOnBoard,
    statusKey: isOnBoard ? 'ONBOARD' : index % 4 === 3 ? 'LEFT' : 'VACATION',
    reason: isOnBoard ? undefined : pick(reasons, index),
    birthday,
    age,
    idNumber: `370602${birthday.replaceAll('-', '')}${String(index * 7).padStart(3, '0')}X`,
    home: index % 3 ? pick(homes.slice(0, 6), index) : pick(homes, index / 3),
    education: pick(['本科', '大专', '中专', '大专', '高中'], index),
    years: [work, Math.ceil(work / ((index % 4) + 1))],
    agent: pick(manningAgents, index),
    phone: `139${10_000_000 + index * 617_283}`,
  }
}

export const seafarers: Seafarer[] = many(crewOnBoard + 28, seafarer)
export const onBoard = seafarers.filter(({ isOnBoard }) => isOnBoard)
export const ashore = seafarers.filter(({ isOnBoard }) => !isOnBoard)

/** The name of whoever has this position on a ship. */
export const holderOf = (position: Position, { vesselId }: Pick<Ship, 'vesselId'>): string =>
  onBoard.find(({ ship, duty }) => ship.vesselId === vesselId && duty.dutyName === position)!.name

export interface CrewChange {
  ship: Ship
  /** Days until the change; negative if it is past. */
  inDays: number
  pairs: [leaving: Seafarer, joining: Seafarer][]
}

/** Past crew changes, latest first. */
export const pastChanges: CrewChange[] = ashore
  .flatMap((leaving): CrewChange[] => {
    const joining = onBoard.find(({ ship, duty }) => ship === leaving.ship && duty === leaving.duty)
    return joining ? [{ ship: leaving.ship, inDays: -joining.days, pairs: [[leaving, joining]] }] : []
  })
  .sort((one, other) => other.inDays - one.inDays)

/** Planned crew changes. Seafarers who have been on board longest leave first. */
export const nextChanges: CrewChange[] = ships.slice(0, 6).map((ship, index) => {
  const crew = onBoard.filter((one) => one.ship === ship).sort((one, other) => other.days - one.days)
  const pairs = crew.flatMap((leaving): CrewChange['pairs'] => {
    const joining = ashore.find(({ duty, statusKey }) => duty === leaving.duty && statusKey === 'VACATION')
    return joining ? [[leaving, joining]] : []
  })
  const planned = pairs.slice(0, 2)
  for (const [, joining] of planned) joining.statusKey = 'WAITING'
  return { ship, inDays: 4 + index * 3, pairs: planned }
})

export const nextChangeOf = (one: Seafarer): CrewChange | undefined =>
  nextChanges.find(({ pairs }) => pairs.some(([, joining]) => joining === one))

/** The date `later` days after the seafarer joined his ship. */
export const dateAfterJoining = ({ days }: Seafarer, later = 0): string => daysFromToday(later - days)
export const momentOfJoining = ({ days }: Seafarer): string => timeFromNow(-days)
/** A time of day that depends on the index. */
export const timeOf = (index: number): string => `${String(8 + (index % 9)).padStart(2, '0')}:${index % 2 ? '30' : '00'}`

const attachmentIds = ['', 'F1', 'F2,F4', 'F1,F2,F3']

/** The ids and the number of some attachments. The parameters are the names of these two fields. */
export function attachmentFields(index: number, ids: string, number: string): Row {
  const appendixIds = pick(attachmentIds, index)
  return { [ids]: appendixIds, [number]: appendixIds ? appendixIds.split(',').length : 0 }
}

/** In crew records, `status` is the name of the status. During the approval, `approveStatus` is the same. */
export function withStatusNames(row: Row): Row {
  if (!row.state) return row
  const { state, statusName, statusNameEn } = row
  const isRunning = state === 'pending' || state === 'tracked'
  return {
    ...row,
    status: statusName,
    statusEn: statusNameEn,
    approveStatus: isRunning ? statusName : '',
    approveStatusEn: isRunning ? statusNameEn : '',
  }
}

interface CrewPage extends Filters {
  /** Converts a row for the list. */
  asRow?: (row: Row) => Row
}

/** Registers a list of crew records. Accounts on board only see those of their own ship. */
export function crewPage({ read }: Kit, path: string, rows: Row[], { asRow = withStatusNames, ...filters }: CrewPage = {}): void {
  read(path, ({ query, account }) => pageOf(visibleTo(account, rows).map(asRow), query, filters))
}
