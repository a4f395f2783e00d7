import { between, day, many, oneOf, people, perhaps, ports, remark, sum } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'

const firms = ['镇海', '高桥', '茂名', '大连西太', '惠州', '泉州']
const owners = [
  ['东海石化', '东海石化销售有限公司华东分公司'],
  ['南方航油', '南方航空油料有限责任公司'],
  ['北方能源', '北方能源贸易（大连）有限公司'],
  ['中联燃料', '中联船舶燃料供应股份有限公司'],
  ['海峡石油', 'Straits Petroleum Trading Pte Ltd'],
] as const
const airports = ['上海浦东', '广州白云', '深圳宝安', '厦门高崎', '青岛胶东', '大连周水子', '海口美兰']

/** Who has entered a record, and when. */
const entered = (index: number): Row => ({
  preparedBy: oneOf(people).name,
  formDate: day(-index * 9 - 3),
  remarks: remark(),
  appendixId: ['F1,F2,F3', '', 'F2'][index % 3],
})

const contacts = (count: number) =>
  many(count, (index) => ({
    contact: people[(count + index * 3) % people.length]!.name,
    contactPhone: `0${between(20, 29)}-${between(20_000_000, 89_999_999)}`,
    position: ['业务经理', '调度主管', '财务'][index % 3],
  }))

const cargoOwner = (index: number): Row => {
  const [shipperReferred, shipperName] = owners[index % owners.length]!
  const office = index < owners.length ? '' : `${oneOf(ports).name}办事处`
  return {
    shipperReferred: `${shipperReferred}${office}`,
    shipperName: `${shipperName}${office}`,
    address: perhaps(`${oneOf(ports).name}市港口路${between(1, 400)}号`),
    contactDetail: contacts(index % 4),
    invoiceDetail: many(1 + (index % 2), () => ({
      bankName: oneOf(['中国银行', '工商银行', '建设银行']) + oneOf(ports).name + '分行',
      bankAccount: `6222 ${between(1000, 9999)} ${between(1000, 9999)} ${between(1000, 9999)}`,
    })),
    ...entered(index),
  }
}

const facilities = () => ({
  tankSituation: `${between(6, 30)}座，其中航煤罐${between(2, 6)}座`,
  tankCapacity: `${between(10, 120)}万立方米`,
  portName: `${oneOf(ports).name}港${between(1, 9)}号码头`,
  berthSituation: perhaps(`${between(1, 6)}个泊位，最大${between(1, 30)}万吨级`),
  remarks: remark(),
})

const ownersTerminal = (index: number): Row => ({
  terminalName: `${oneOf(ports).name}${['石化', '航油', '中转'][index % 3]}油库`,
  customer: perhaps(owners.slice(0, 1 + (index % 3)).map(([name]) => name).join('、')),
  ...facilities(),
})

const refineryTerminal = (index: number): Row => ({
  refineryName: `${firms[index % firms.length]}炼化${index < firms.length ? '' : '二期'}油库`,
  jetFuelProduction: perhaps(`${between(20, 300)}万吨/年`),
  ...facilities(),
})

const refineryOffice = (index: number): Row => ({
  officeName: `${firms[index % firms.length]}${index < firms.length ? '' : '港区'}办事处`,
  refinery: `${firms[index % firms.length]}炼化`,
  officeAddress: `${oneOf(ports).name}市海滨大道${between(1, 200)}号`,
  officeDetails: contacts(1 + (index % 3)),
  ...entered(index),
})

/** What the airports took in a year, with their sum behind them. */
function jetFuel(ago: number): Row {
  const details = airports.map((airport) => ({ airport, oilAmount: between(60, 480), coalAmount: between(20, 200) }))
  const total = (field: 'oilAmount' | 'coalAmount') => sum(details.map((row) => row[field]))
  return {
    years: String(new Date().getFullYear() - ago),
    details: [...details, { airport: '小计', oilAmount: total('oilAmount'), coalAmount: total('coalAmount') }],
    ...entered(ago),
  }
}

const refineryAbility = (index: number): Row => ({
  office: `${firms[index % firms.length]}${index < firms.length ? '炼化' : '石化'}`,
  area: oneOf(['华东', '华南', '华北', '东北']),
  refineryAbility: between(500, 2500),
  expansionRefinery: oneOf([0, 0, 400, 1000]),
  remarks: perhaps('数据截至去年底'),
})

/** With whom the firm trades. */
export default function ({ resource, read }: Kit) {
  const register = (name: string, rows: Row[]) =>
    resource(`/${name}`, { page: 'query/getPage', detail: 'query/getDetail', noWorkflow: true, rows })

  register('operationShipperInfo', many(23, cargoOwner))
  register('operationShipperDockDepotInfo', many(14, ownersTerminal))
  register('operationRefineryTerminalInfo', many(12, refineryTerminal))
  register('operationRefineryOfficeInfo', many(10, refineryOffice))

  const years = register('operationAirportCoalOilInfo', many(6, jetFuel))
  read('/operationAirportCoalOilInfo/query/getYearList', () => years.map((row) => ({ years: row.years })))

  const refineries = register('operationRefineryAbilityInfo', many(12, refineryAbility))
  read('/operationRefineryAbilityInfo/query/getStatistics', ({ query }) => {
    const { records } = pageOf(refineries, { ...query, currentPage: '1', pageSize: '1000' })
    const total = (field: string) => sum(records.map((row) => Number(row[field])))
    const [refineryAbilityTotal, expansionRefineryTotal] = [total('refineryAbility'), total('expansionRefinery')]
    return { total: refineryAbilityTotal + expansionRefineryTotal, refineryAbilityTotal, expansionRefineryTotal }
  })
}
