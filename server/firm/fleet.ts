/**
 * The sample data of a small shipping firm. Random values come from a fixed seed, so that the data is the same at every
 * start. Only the dates depend on the current day.
 */

/** A random number generator (mulberry32) that repeats the same sequence for the same seed. */
function seeded(seed: number): () => number {
  return () => {
    seed = (seed + 0x6d2b79f5) | 0
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

const random = seeded(20260101)

export const between = (least: number, most: number, decimals = 0): number =>
  Number((least + random() * (most - least)).toFixed(decimals))

export const oneOf = <Item>(items: readonly Item[]): Item => items[Math.floor(random() * items.length)]!

/** Returns undefined in one of five cases, because real records have gaps too. */
export const perhaps = <Value>(value: Value): Value | undefined => (random() < 0.2 ? undefined : value)

export const many = <Item>(count: number, make: (index: number) => Item): Item[] =>
  Array.from({ length: count }, (_, index) => make(index))

/** The date `offset` days from today, as "yyyy-MM-dd". */
export const daysFromToday = (offset = 0): string => timeFromNow(offset).slice(0, 10)

/** The time `offset` days from now, as "yyyy-MM-dd hh:mm:ss". */
export const timeFromNow = (offset = 0): string => timeText(new Date(Date.now() + offset * 86_400_000))

export const timeText = (date: Date): string =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 19).replace('T', ' ')
export const dayText = (date: Date): string => timeText(date).slice(0, 10)
export const monthText = (date: Date): string => timeText(date).slice(0, 7)

/** More than 45 days ago. Sample records of this age have been approved. */
export const isLongAgo = (date: unknown): boolean => String(date) < daysFromToday(-45)

export const company = {
  compId: 'C001',
  compName: 'Corvana航运有限公司',
  compNameEn: 'Corvana Shipping Co., Ltd.',
  organizationMonetaryValue: 'CNY',
}

/** Another company of the group. It has its own departments and no ships. */
export const crewCompany = {
  compId: 'C002',
  compName: 'Corvana船员管理有限公司',
  compNameEn: 'Corvana Crew Management',
  departments: [
    { deptId: 'D21', deptName: '招聘部', deptNameEn: 'Recruitment' },
    { deptId: 'D22', deptName: '培训部', deptNameEn: 'Training' },
  ],
}

/** Another company of the group. Its codes for currencies differ. */
export const sisterCompany = {
  compId: 'C003',
  compName: 'Corvana新加坡有限公司',
  compNameEn: 'Corvana Singapore Pte Ltd',
  organizationMonetaryValue: 'SGD',
}

export interface Ship {
  vesselId: string
  vesselName: string
  vesselNameEn: string
  mmsiCode: string
  imoNumber: string
  callSign: string
  type: string
  typeEn: string
}

const shipNames = [
  ['远洋明珠', 'Ocean Pearl'],
  ['海鸿', 'Hai Hong'],
  ['东方启航', 'Eastern Departure'],
  ['金沙江', 'Jinsha River'],
  ['长风', 'Chang Feng'],
  ['浦江之星', 'Pujiang Star'],
  ['天山', 'Tian Shan'],
  ['海丰16', 'Hai Feng 16'],
  ['瑞安', 'Rui An'],
  ['北极光', 'Northern Light'],
  ['琼州', 'Qiong Zhou'],
  ['嘉陵', 'Jia Ling'],
  ['白鹭', 'White Egret'],
  ['太湖', 'Tai Hu'],
] as const

export const ships: Ship[] = shipNames.map(([vesselName, vesselNameEn], index) => ({
  vesselId: `V${101 + index}`,
  vesselName,
  vesselNameEn,
  mmsiCode: String(413_200_000 + index * 7_331),
  imoNumber: String(9_412_000 + index * 1_237),
  callSign: `BO${String.fromCharCode(65 + index)}Q`,
  ...oneOf([
    { type: '成品油船', typeEn: 'Product tanker' },
    { type: '化学品船', typeEn: 'Chemical tanker' },
    { type: '航煤船', typeEn: 'Jet fuel tanker' },
  ]),
}))

/** The fields with which records name a ship. */
export const shipFields = ({ vesselId, vesselName, vesselNameEn }: Ship) => ({ vesselId, vesselName, vesselNameEn })

/** These fields of the ships in turn. */
export const shipAt = (index: number) => shipFields(ships[index % ships.length]!)

export const ports = [
  { name: '上海', nameEn: 'Shanghai', lat: 31.4, lng: 121.6 },
  { name: '宁波舟山', nameEn: 'Ningbo-Zhoushan', lat: 29.9, lng: 121.9 },
  { name: '大连', nameEn: 'Dalian', lat: 38.9, lng: 121.7 },
  { name: '青岛', nameEn: 'Qingdao', lat: 36.1, lng: 120.3 },
  { name: '天津', nameEn: 'Tianjin', lat: 38.9, lng: 117.9 },
  { name: '广州', nameEn: 'Guangzhou', lat: 22.8, lng: 113.6 },
  { name: '深圳', nameEn: 'Shenzhen', lat: 22.5, lng: 113.9 },
  { name: '茂名', nameEn: 'Maoming', lat: 21.4, lng: 111.2 },
  { name: '厦门', nameEn: 'Xiamen', lat: 24.4, lng: 118.1 },
  { name: '香港', nameEn: 'Hong Kong', lat: 22.3, lng: 114.2 },
  { name: '新加坡', nameEn: 'Singapore', lat: 1.2, lng: 103.8 },
  { name: '釜山', nameEn: 'Busan', lat: 35.1, lng: 129.1 },
] as const

export const people = [
  { name: '陈志远', nameEn: 'Chen Zhiyuan', role: '航运经理', roleEn: 'Operations manager' },
  { name: '王海涛', nameEn: 'Wang Haitao', role: '船长', roleEn: 'Master' },
  { name: '李晓峰', nameEn: 'Li Xiaofeng', role: '大副', roleEn: 'Chief officer' },
  { name: '赵敏', nameEn: 'Zhao Min', role: '调度员', roleEn: 'Dispatcher' },
  { name: '周建国', nameEn: 'Zhou Jianguo', role: '副总经理', roleEn: 'Deputy manager' },
  { name: '孙丽', nameEn: 'Sun Li', role: '商务主管', roleEn: 'Commercial supervisor' },
  { name: '刘洋', nameEn: 'Liu Yang', role: '轮机长', roleEn: 'Chief engineer' },
  { name: '黄伟', nameEn: 'Huang Wei', role: '机务经理', roleEn: 'Technical manager' },
  { name: '林静', nameEn: 'Lin Jing', role: '体系专员', roleEn: 'SMS officer' },
  { name: '吴强', nameEn: 'Wu Qiang', role: '二副', roleEn: 'Second officer' },
] as const

export const departments = [
  { deptId: 'D01', deptName: '航运部', deptNameEn: 'Operations' },
  { deptId: 'D02', deptName: '机务部', deptNameEn: 'Technical' },
  { deptId: 'D03', deptName: '海务部', deptNameEn: 'Marine' },
  { deptId: 'D04', deptName: '商务部', deptNameEn: 'Commercial' },
  { deptId: 'D05', deptName: '船员部', deptNameEn: 'Crewing' },
  { deptId: 'D11', deptName: '甲板部', deptNameEn: 'Deck' },
  { deptId: 'D12', deptName: '轮机部', deptNameEn: 'Engine' },
] as const

/** A business partner and its contact. */
const partner = (name: string, nameEn: string, linkMan: string, mobileNumber: string) => ({
  name,
  nameEn,
  linkMan,
  mobileNumber,
})

export const suppliers = [
  partner('上海海联船舶物资有限公司', 'Shanghai Hailian Marine Stores', '何佳', '13700001000'),
  partner('宁波东港船务有限公司', 'Ningbo Donggang Shipping Services', '罗鹏', '13700001013'),
  partner('大连北方船舶修理厂', 'Dalian Northern Ship Repair', '梁芳', '13700001026'),
  partner('广州南沙外轮代理有限公司', 'Guangzhou Nansha Ocean Agency', '宋凯', '13700001039'),
  partner('新加坡海峡供应公司', 'Straits Supply Pte Ltd', '唐敏', '13700001052'),
] as const

/** Suppliers of spare parts, stores and charts. */
export const chandlers = [
  suppliers[0],
  suppliers[4],
  partner('舟山海博船舶配件有限公司', 'Zhoushan Haibo Marine Spares', '谢峰', '13700001065'),
] as const

export const repairYards = [
  suppliers[2],
  partner('舟山东极船舶修造有限公司', 'Zhoushan Dongji Shipyard', '邓倩', '13700001078'),
  partner('上海长兴船舶修理有限公司', 'Shanghai Changxing Ship Repair', '高翔', '13700001091'),
] as const

export const cargoOwners = [
  { name: '东海石化', nameEn: 'Donghai Petrochemical', fullName: '东海石油化工股份有限公司' },
  { name: '南方航油', nameEn: 'Southern Aviation Fuel', fullName: '南方航空油料有限责任公司' },
  { name: '北方能源贸易', nameEn: 'Northern Energy Trading', fullName: '北方能源贸易（大连）有限公司' },
] as const

export const cargoes = ['3号喷气燃料', '92号汽油', '0号柴油', '石脑油', '燃料油', '甲醇'] as const

const remarks = [
  '一切正常。',
  '',
  '因码头作业计划调整，靠泊时间顺延约六小时，已通知代理并更新到港预报。',
  '受冷空气影响，预计明后两天海况较差，风力七到八级，浪高三到四米。请各船提前检查系固和水密装置，减速航行，并每四小时报告一次船位、航速和存油情况；如需避风，请先与值班调度联系确定锚地。到港后请尽快将货物单证扫描件上传，以便结算。',
  'Berth confirmed by the agent; pilot ordered for 06:00.',
]

/** A remark: short, long, in English, or none. */
export const remark = (): string => oneOf(remarks)

/** A voyage between two ports, with the field names of most records. */
export function voyage(index: number) {
  const ship = ships[index % ships.length]!
  const from = ports[index % ports.length]!
  const to = ports[(index * 5 + 3) % ports.length]!
  // A higher index means an older record, so its voyage number is lower.
  const number = Math.max(1, 12 + (index % ships.length) - Math.floor(index / ships.length))
  return {
    vesselId: ship.vesselId,
    vesselName: ship.vesselName,
    vesselNameEn: ship.vesselNameEn,
    voyage: `${new Date().getFullYear() % 100}${String(number).padStart(2, '0')}`,
    routes: `${from.name} - ${to.name}`,
    from,
    to,
  }
}

/** The fields of every form about a voyage. */
export function formFields(index: number) {
  const { from: _from, to: _to, ...names } = voyage(index)
  return { ...names, preparedBy: oneOf(people).name, formDate: daysFromToday(-index * 2), remarks: remark() }
}

/** The port from which the ship sailed to the loading port. */
export const previousPort = (index: number): string => ports[(index + 7) % ports.length]!.name

/** The time `offset` days from now, rounded down to ten minutes. */
export const reportTime = (offset: number): string => `${timeFromNow(offset).slice(0, 15)}0`

/** The ship's own measurement of a cargo, which is a little below that of the terminal. */
export const measuredOnBoard = (shore: number): number => Number((shore * (1 - between(2, 25) / 10_000)).toFixed(3))

export const sum = (numbers: number[]): number => Number(numbers.reduce((total, number) => total + number, 0).toFixed(1))
