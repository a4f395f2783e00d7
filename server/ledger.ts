import { between, company, departments, many, people, ships, suppliers, type Ship } from './fleet'

/** The firm's companies, as the finance department keeps them apart. */
export const firms = [
  { constKey: '1', constValue: company.compName, constValueEn: company.compNameEn },
  { constKey: '2', constValue: 'Corvana船舶管理有限公司', constValueEn: 'Corvana Ship Management' },
]

export const currencies = [
  { flag: 'CNY', value: '人民币', valueEn: 'Chinese yuan', rate: 1 },
  { flag: 'USD', value: '美元', valueEn: 'US dollar', rate: 0.14 },
  { flag: 'SGD', value: '新加坡元', valueEn: 'Singapore dollar', rate: 0.18 },
]

/** The subjects of cost by the department that answers for them, with those below each. */
const subjects: Record<string, [name: string, ...parts: [name: string, ...items: string[]][]][]> = {
  D01: [
    ['港口使费及代理费', ['港口使费', '引航费', '拖轮费'], ['代理费']],
    ['燃油及润滑油费用', ['燃油', '低硫重油', '船用轻柴油'], ['润滑油']],
  ],
  D02: [
    ['备件费用', ['轮机备件', '主机备件', '发电机组备件'], ['甲板备件']],
    ['物料费用', ['化学品及油漆'], ['缆绳及属具']],
    ['修理及坞修费用', ['航修', '航修工费', '航修材料费'], ['坞修']],
    ['船舶检验及证书费用', ['年度检验'], ['证书换发']],
  ],
  D03: [
    ['安全与防污染管理费用', ['消防救生设备'], ['防污染设备']],
    ['海图资料及通信导航费用', ['海图资料', '电子海图', '航路指南'], ['卫星通信']],
  ],
  D04: [
    ['办公及管理费用', ['办公费'], ['业务招待费']],
    ['信息系统费用', ['软件服务费'], ['设备购置费']],
  ],
  D05: [
    ['船员工资及伙食费用', ['船员工资', '基本工资', '加班津贴'], ['船员伙食']],
    ['船员差旅、培训及遣返费用', ['差旅及遣返'], ['培训']],
  ],
}

const now = new Date()
const dateText = (date: Date) => new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 10)
/** A day of the month that is so many months ago; nothing is dated later than today. */
const dayOf = (ago: number, day: number) =>
  dateText(new Date(Math.min(now.getTime(), new Date(now.getFullYear(), now.getMonth() - ago, day).getTime())))

/** What a department orders for a ship in a month. */
export interface BudgetLine {
  id: string
  ship: Ship
  /** From the first level down. */
  subject: string[]
  supplier: string
  orderNo: string
  ordered: string
  amount: number
}

/** What a department wants to spend in a month. */
export interface Budget {
  no: string
  month: string
  prepared: string
  department: (typeof departments)[number]
  firm: (typeof firms)[number]
  producer: (typeof people)[number]
  lines: BudgetLine[]
}

/** What a supplier asks for the orders of a budget; it may differ a little from what was expected. */
export interface Payment {
  no: string
  budget: Budget
  supplier: string
  applicant: number
  currency: (typeof currencies)[number]
  applied: string
  occurred: string
  paid?: string
  lines: { id: string; line: BudgetLine; amount: number }[]
}

export const budgets: Budget[] = many(13, (ago) =>
  Object.entries(subjects).map(([deptId, own], place): Budget => {
    const month = dayOf(ago, 1).slice(0, 7)
    const no = `YS${month.replace('-', '')}${deptId.slice(1)}`
    const paths = own.flatMap(([name, ...parts]) =>
      parts.flatMap(([part, ...items]) => (items.length ? items.map((item) => [name, part, item]) : [[name, part]])),
    )
    return {
      no,
      month,
      prepared: dayOf(ago + 1, 20 + place),
      department: departments.find((department) => department.deptId === deptId)!,
      firm: firms[deptId === 'D04' ? 1 : 0]!,
      producer: people[(place + ago) % people.length]!,
      lines: paths.map((subject, index) => ({
        id: `${no}-${index + 1}`,
        ship: ships[(ago + index * 3) % 4]!,
        subject,
        supplier: suppliers[(place + (index % 2)) % suppliers.length]!.name,
        orderNo: `DD${month.replace('-', '')}${deptId.slice(1)}${String(index + 1).padStart(2, '0')}`,
        ordered: dayOf(ago, 2 + index),
        // Whole amounts in every currency.
        amount: between(20, 900) * 100,
      })),
    }
  }),
).flat()

export const payments: Payment[] = budgets.flatMap((budget, place) => {
  const ago = Math.floor(place / Object.keys(subjects).length)
  return [...new Set(budget.lines.map(({ supplier }) => supplier))].map((supplier, index): Payment => {
    const no = `FK${budget.no.slice(2)}${index + 1}`
    return {
      no,
      budget,
      supplier,
      applicant: (place + index) % people.length,
      currency: currencies[supplier.startsWith('新加坡') ? 2 : place % 5 === 3 ? 1 : 0]!,
      applied: dayOf(ago, 8 + index),
      occurred: dayOf(ago, 5 + index),
      // The latest ones are still to be paid.
      paid: ago || index ? dayOf(ago, 18 + index) : undefined,
      lines: budget.lines
        .filter((line) => line.supplier === supplier)
        .map((line, item) => ({ id: `${no}-${item + 1}`, line, amount: line.amount + between(-8, 6) * 100 })),
    }
  })
})

export const amountOf = (lines: readonly { amount: number }[]): number =>
  lines.reduce((total, { amount }) => total + amount, 0)

export const grouped = <Item>(items: readonly Item[], groupOf: (item: Item) => string) =>
  [...new Set(items.map(groupOf))].map((name) => [name, items.filter((item) => groupOf(item) === name)] as const)
