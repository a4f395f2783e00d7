import { between, company, dayText, departments, many, monthText, people, ships, suppliers, type Ship } from './fleet'

/** The companies of the firm, which have separate accounts. */
export const firms = [
  { constKey: '1', constValue: company.compName, constValueEn: company.compNameEn },
  { constKey: '2', constValue: 'Corvana船舶管理有限公司', constValueEn: 'Corvana Ship Management' },
]

export const currencies = [
  { flag: 'CNY', value: '人民币', valueEn: 'Chinese yuan', rate: 1 },
  { flag: 'USD', value: '美元', valueEn: 'US dollar', rate: 0.14 },
  { flag: 'SGD', value: '新加坡元', valueEn: 'Singapore dollar', rate: 0.18 },
]

const [chandler, portAgent, repairYard, crewAgent, straits] = suppliers

/** A cost subject, its supplier and the subjects below it. */
type Subject = [name: string, supplier: (typeof suppliers)[number], ...parts: [name: string, ...items: string[]][]]

/** The cost subjects by the responsible department. */
const subjects: Record<string, Subject[]> = {
  D01: [
    ['港口使费及代理费', portAgent, ['港口使费', '引航费', '拖轮费'], ['代理费']],
    ['燃油及润滑油费用', straits, ['燃油', '低硫重油', '船用轻柴油'], ['润滑油']],
  ],
  D02: [
    ['备件费用', chandler, ['轮机备件', '主机备件', '发电机组备件'], ['甲板备件']],
    ['物料费用', chandler, ['化学品及油漆'], ['缆绳及属具']],
    ['修理及坞修费用', repairYard, ['航修', '航修工费', '航修材料费'], ['坞修']],
    ['船舶检验及证书费用', repairYard, ['年度检验'], ['证书换发']],
  ],
  D03: [
    ['安全与防污染管理费用', chandler, ['消防救生设备'], ['防污染设备']],
    ['海图资料及通信导航费用', straits, ['海图资料', '电子海图', '航路指南'], ['卫星通信']],
  ],
  D04: [
    ['办公及管理费用', chandler, ['办公费'], ['业务招待费']],
    ['信息系统费用', straits, ['软件服务费'], ['设备购置费']],
  ],
  D05: [
    ['船员工资及伙食费用', portAgent, ['船员工资', '基本工资', '加班津贴'], ['船员伙食']],
    ['船员差旅、培训及遣返费用', crewAgent, ['差旅及遣返'], ['培训']],
  ],
}

/** Who prepares the budgets and payments of each department, in the order of `subjects`. */
export const producers = [people[0], people[7], people[8], people[5], people[4]] as const

const now = new Date()
/** A day of the month `ago` months ago, but at most today. */
const dayOf = (ago: number, day: number) =>
  dayText(new Date(Math.min(now.getTime(), new Date(now.getFullYear(), now.getMonth() - ago, day).getTime())))

const monthOf = (ago: number) => monthText(new Date(now.getFullYear(), now.getMonth() - ago, 1))

/** What a department orders for a ship in a month. */
export interface BudgetLine {
  id: string
  ship: Ship
  /** The names from the top level down. */
  subject: string[]
  supplier: string
  orderNo: string
  ordered: string
  amount: number
}

/** The budget of a department for a month. */
export interface Budget {
  no: string
  month: string
  prepared: string
  department: (typeof departments)[number]
  firm: (typeof firms)[number]
  producer: (typeof people)[number]
  lines: BudgetLine[]
}

/** A payment to a supplier for orders of a budget. The amounts may differ a little from the budget. */
export interface Payment {
  no: string
  budget: Budget
  supplier: string
  isBudgeted: boolean
  currency: (typeof currencies)[number]
  applied: string
  occurred: string
  planned: string
  paid?: string
  lines: { id: string; line: BudgetLine; amount: number }[]
}

/** Starts with the budgets of next month and goes back in time. */
export const budgets: Budget[] = many(14, (place) => place - 1).flatMap((ago) =>
  Object.entries(subjects).map(([deptId, departmentSubjects], place): Budget => {
    const month = monthOf(ago)
    const no = `YS${month.replace('-', '')}${deptId.slice(1)}`
    const costs = departmentSubjects.flatMap(([name, supplier, ...parts]) =>
      parts
        .flatMap(([part, ...items]) => (items.length ? items.map((item) => [name, part, item]) : [[name, part]]))
        .map((subject) => ({ subject, supplier: supplier.name })),
    )
    return {
      no,
      month,
      prepared: dayOf(ago + 1, 20 + place),
      department: departments.find((department) => department.deptId === deptId)!,
      firm: firms[deptId === 'D04' ? 1 : 0]!,
      producer: producers[place]!,
      lines: costs.map((cost, index) => ({
        ...cost,
        id: `${no}-${index + 1}`,
        ship: ships[(ago + 1 + index * 3) % 4]!,
        // A budget covers the orders of the previous month.
        orderNo: `DD${monthOf(ago + 1).replace('-', '')}${deptId.slice(1)}${String(index + 1).padStart(2, '0')}`,
        ordered: dayOf(ago + 1, 2 + index),
        // Multiples of 100 are whole amounts in every currency.
        amount: between(20, 900) * 100,
      })),
    }
  }),
)

/** Latest first. */
export const payments: Payment[] = budgets
  .filter(({ month }) => month <= monthOf(0))
  .flatMap((budget, place) => {
    const ago = Math.floor(place / Object.keys(subjects).length)
    const groups = [...new Set(budget.lines.map(({ supplier }) => supplier))].flatMap((supplier) => [
      { supplier, isLate: true },
      { supplier, isLate: false },
    ])
    return groups.map(({ supplier, isLate }, index): Payment => {
      const no = `FK${budget.no.slice(2)}${index + 1}`
      const delivered = (isLate ? 15 : 4) + index
      return {
        no,
        budget,
        supplier,
        isBudgeted: (place + index) % 7 !== 4,
        currency: currencies[supplier.startsWith('新加坡') ? 2 : place % 5 === 3 ? 1 : 0]!,
        applied: dayOf(ago, delivered + 3),
        occurred: dayOf(ago, delivered),
        planned: dayText(new Date(now.getFullYear(), now.getMonth() - ago, delivered + 10)),
        // Late deliveries of this month haven't been paid yet.
        paid: ago || !isLate ? dayOf(ago, delivered + 10) : undefined,
        lines: budget.lines
          .filter((line, order) => line.supplier === supplier && !(order % 2) === isLate)
          .map((line, item) => ({ id: `${no}-${item + 1}`, line, amount: line.amount + between(-8, 6) * 100 })),
      }
    })
  })
  .sort((one, other) => other.applied.localeCompare(one.applied))

export const sumAmounts = (lines: readonly { amount: number }[]): number =>
  lines.reduce((total, { amount }) => total + amount, 0)

export const groupBy = <Item>(items: readonly Item[], groupOf: (item: Item) => string) =>
  [...new Set(items.map(groupOf))].map((name) => [name, items.filter((item) => groupOf(item) === name)] as const)
