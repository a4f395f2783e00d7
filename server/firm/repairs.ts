/** Repair work on the sample ships, and the common parts of the bills about it. */
import type { Kit, Resource, Row } from '../kit'
import { holderOf } from './crew'
import { departments, repairYards, shipAt } from './fleet'
import { cost } from './money'

export interface Work {
  category: string
  name: string
  how: string
  equipment: string
  unit: string
  quantity: number
  price: number
}

const work = (category: string, name: string, how: string, equipment: string, unit: string, quantity: number, price: number) =>
  ({ category, name, how, equipment, unit, quantity, price }) satisfies Work

export const works: Work[] = [
  work('轮机工程', '主机第三缸排气阀研磨', '按说明书第七章拆检，测量并记录间隙，更换密封圈。', 'ME-03', '套', 1, 8600),
  work('轮机工程', '二号副机增压器轴承更换', '使用船东提供的备件，装复后试运转两小时。', 'AE-02-TC', '台', 1, 5400),
  work('轮机工程', '燃油分油机清洗检修', '清洗分离盘片，检查立轴与轴承。', 'FO-P-01', '台', 2, 1850),
  work('电气工程', '应急发电机自动启动回路检查', '模拟主电源失电，45秒内应自动合闸。', 'EG-01', '项', 1, 1200),
  work('电气工程', '甲板照明线路更新', 'IP56灯具，电缆规格 3 × 2.5 mm²。', 'EL-DK', '米', 160, 38.5),
  work('甲板工程', '右舷救生艇吊艇架除锈油漆', '打磨至St3，两度底漆一度面漆，干膜总厚度不低于250μm。', 'LB-S', '平方米', 42, 96),
  work('甲板工程', '锚机刹车带更换', '更换后做刹车力试验，船级社验船师到场。', 'WD-02', '副', 2, 3150),
  work('管系工程', '压载水管腐蚀管段换新', '通径 DN200，镀锌，换新后做0.6MPa水压试验。', 'BW-14', '米', 12.5, 680),
]

const deck = departments[5]
/** Repairs belong to the deck and the engine department in turn. */
export const departmentOf = (index: number) => departments[index % 2 ? 6 : 5]

/** Some work of that department. Each index starts with another one. */
export function worksFor(index: number, count = 1 + (index % 3)): Work[] {
  const own = works.filter(({ category }) => (category === '甲板工程') === (departmentOf(index) === deck))
  const first = Math.floor(index / 2)
  return own.slice(0, count).map((_, place) => own[(first + place) % own.length]!)
}

export const costOf = ({ price, quantity }: Work): number => cost(price, quantity)

export const filesOf = (index: number): string => ['F1,F2', '', 'F5', 'F2,F3,F4'][index % 4]!
const remarks = {
  wanted: [
    '',
    '请在开航前完成，备件已到船。',
    '该设备上次检修后运行已超过六千小时，近期排温偏高，轮机长建议结合本次停泊一并拆检；如厂家服务工程师不能按时到场，请提前两天通知船上调整计划。',
  ],
  quoted: ['', '报价含材料和人工。', '报价不含船级社检验费；夜间施工另加20%。'],
  done: [
    '',
    '已试运转，工作正常。',
    '拆检时发现一处轴承有轻微磨损，已测量并记录，建议下次坞修时更换；其余部位的数据均在说明书允许范围内，换下的旧件留船备查。',
  ],
  charged: ['', '已收到发票，与完工单核对无误。'],
}
export const remarkOf = (index: number, about: keyof typeof remarks = 'wanted'): string =>
  remarks[about][index % remarks[about].length]!

/** The officer on board who is responsible for a repair. */
export const officerOf = (index: number, ship: { vesselId: string }): string =>
  holderOf(departmentOf(index) === deck ? '大副' : '轮机长', ship)

/** All repairs are on the first four ships, so that each of these has bills of every kind. */
export const repairedShip = (index: number) => shipAt(Math.floor(index / 6) % 4)

/** The repair yard, with its id in the filter options. */
export function repairerOf(index: number) {
  const place = index % repairYards.length
  return { id: String(place + 1), ...repairYards[place]! }
}

export const withStatusName = (bill: Row): Row => ({
  ...bill,
  status: bill.statusName,
  approveStatus: bill.taskId ? '待机务经理审核' : '',
})

interface RepairBills extends Resource {
  /** The query parameter for the status. */
  statusParam?: string
}

/** In repair bills, `status` is the name of the status. Some lists filter by this name, others by the code. */
export function repairBills({ resource }: Kit, path: string, description: RepairBills): Row[] {
  const { asDetail = (bill) => bill, statusParam = 'statusFlag', customFilters } = description
  return resource(path, {
    ...description,
    customFilters: { ...customFilters, [statusParam]: (bill, value) => [bill.statusFlag, bill.statusName].includes(value) },
    asRow: withStatusName,
    asDetail: (bill) => asDetail(withStatusName(bill)),
  })
}
