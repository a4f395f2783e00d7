import { between, cargoOwners, daysFromToday, many, oneOf, people, perhaps, sum } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { pageOf } from '../pages'

interface Place {
  name: string
  city: string
  dialling: string
}

const refineries = [
  { name: '镇海炼化', city: '宁波', dialling: '0574', area: '华东' },
  { name: '高桥炼化', city: '上海', dialling: '021', area: '华东' },
  { name: '茂名炼化', city: '茂名', dialling: '0668', area: '华南' },
  { name: '西太炼化', city: '大连', dialling: '0411', area: '东北' },
  { name: '惠州炼化', city: '惠州', dialling: '0752', area: '华南' },
  { name: '泉州炼化', city: '泉州', dialling: '0595', area: '华南' },
] as const
/** The refineries in turn, and after that the second plant of each. */
const refinery = (index: number) => {
  const plant = refineries[index % refineries.length]!
  return { ...plant, name: `${plant.name}${index < refineries.length ? '' : '二期'}` }
}

const owners = [
  { ...cargoOwners[0], city: '宁波', dialling: '0574' },
  { ...cargoOwners[1], city: '广州', dialling: '020' },
  { ...cargoOwners[2], city: '大连', dialling: '0411' },
  { name: '中联燃料', fullName: '中联船舶燃料供应股份有限公司', city: '上海', dialling: '021' },
  { name: '海峡石油', fullName: 'Straits Petroleum Trading Pte Ltd', city: '深圳', dialling: '0755' },
] as const
const airports = ['上海浦东', '广州白云', '深圳宝安', '厦门高崎', '青岛胶东', '大连周水子', '海口美兰']

const remarks = [
  '',
  '每年一月更新。',
  '联系人休假时请拨调度值班电话。',
  '周末和节假日不办理单证。装船前两个工作日须把船舶资料和最近三个航次的货物清单发到对方邮箱，审核通过后才安排靠泊；资料不全的，泊位顺延到下一个窗口。',
  'Documents are accepted in English.',
]
const remarksOnBerths = [
  '',
  '仅白天靠离泊。',
  '二号罐检修至下月底，库容减少约三分之一。',
  '大潮期间吃水限制为九米五，靠泊前须与码头调度核对潮高。卸货压力不超过七公斤，接管前由商检和码头共同取样；雷雨、大风或岸罐切换时停泵，由码头出具书面说明，停泵时间不计入装卸时间。',
]

/** The fields of every record: author, date, remarks and attachments. */
const commonFields = (index: number): Row => ({
  preparedBy: oneOf(people).name,
  formDate: daysFromToday(-index * 9 - 3),
  remarks: oneOf(remarks),
  appendixId: ['F1,F2,F3', '', 'F2'][index % 3],
})

const customersPeople = ['许文斌', '何倩', '郑国栋', '徐佳', '马志强', '曹雪', '蒋立新', '沈婷']

function contacts(count: number, { dialling }: Place): Row[] {
  const first = between(0, customersPeople.length - 1)
  return many(count, (index) => ({
    contact: customersPeople[(first + index) % customersPeople.length],
    contactPhone: `${dialling}-${between(20_000_000, 89_999_999)}`,
    position: ['业务经理', '调度主管', '财务'][index % 3],
  }))
}

/** The head offices of the cargo owners in turn, and after that their branch offices. */
const cargoOwner = (index: number): Row => {
  const owner = owners[index % owners.length]!
  const place = index < owners.length ? owner : refinery(index)
  const office = place === owner ? '' : `${place.city}办事处`
  return {
    shipperReferred: `${owner.name}${office}`,
    shipperName: `${owner.fullName}${office}`,
    address: perhaps(`${place.city}市港口路${between(1, 400)}号`),
    contactDetail: contacts(index % 4, place),
    invoiceDetail: many(1 + (index % 2), () => ({
      bankName: `${oneOf(['中国银行', '工商银行', '建设银行'])}${place.city}分行`,
      bankAccount: `6222 ${between(1000, 9999)} ${between(1000, 9999)} ${between(1000, 9999)}`,
    })),
    ...commonFields(index),
  }
}

const facilities = ({ city }: Place): Row => ({
  tankSituation: `${between(8, 30)}座，其中航煤罐${between(2, 6)}座`,
  tankCapacity: `${between(10, 60)}万立方米`,
  portName: `${city}港${between(1, 9)}号码头`,
  berthSituation: perhaps(`${between(1, 6)}个泊位，最大${between(1, 10)}万吨级`),
  remarks: oneOf(remarksOnBerths),
})

const ownersTerminal = (index: number): Row => {
  const place = refinery(index)
  return {
    terminalName: `${place.city}${['石化', '航油', '中转'][index % 3]}${index < refineries.length ? '' : '二号'}油库`,
    customer: perhaps(owners.slice(0, 1 + (index % 3)).map(({ name }) => name).join('、')),
    ...facilities(place),
  }
}

const refineryTerminal = (index: number): Row => ({
  refineryName: `${refinery(index).name}油库`,
  jetFuelProduction: perhaps(`${between(20, 300)}万吨/年`),
  ...facilities(refinery(index)),
})

const refineryOffice = (index: number): Row => {
  const { name, city } = refinery(index)
  return {
    officeName: `${name}${city}办事处`,
    refinery: name,
    officeAddress: `${city}市海滨大道${between(1, 200)}号`,
    officeDetails: contacts(1 + (index % 3), refinery(index)),
    ...commonFields(index),
  }
}

/** How much fuel the airports received in a year, how much of it came by sea, and the sums. */
function jetFuel(ago: number): Row {
  const year = new Date().getFullYear() - ago
  const details = airports.map((airport) => {
    const oilAmount = between(60, 480)
    return { airport, oilAmount, coalAmount: Math.round(oilAmount * between(0.2, 0.9, 2)) }
  })
  const total = (field: 'oilAmount' | 'coalAmount') => sum(details.map((row) => row[field]))
  return {
    years: String(year),
    details: [...details, { airport: '小计', oilAmount: total('oilAmount'), coalAmount: total('coalAmount') }],
    ...commonFields(ago),
    // 15 January of the next year, or three days ago if that day hasn't come yet.
    formDate: [daysFromToday(-3), `${year + 1}-01-15`].sort()[0],
    remarks: perhaps('不含通用航空。'),
  }
}

const refineryAbility = (index: number): Row => ({
  office: refinery(index).name,
  area: refinery(index).area,
  refineryAbility: between(500, 2500),
  expansionRefinery: oneOf([0, 0, 400, 1000]),
  remarks: perhaps('数据截至去年底'),
})

/** Cargo owners, refineries, terminals and airports. */
export default function ({ resource, read }: Kit) {
  const register = (name: string, rows: Row[]) =>
    resource(`/${name}`, { page: 'query/getPage', detail: 'query/getDetail', noWorkflow: true, rows })

  register('operationShipperInfo', many(23, cargoOwner))
  register('operationShipperDockDepotInfo', many(12, ownersTerminal))
  register('operationRefineryTerminalInfo', many(12, refineryTerminal))
  register('operationRefineryOfficeInfo', many(10, refineryOffice))

  const years = register('operationAirportCoalOilInfo', many(6, jetFuel))
  read('/operationAirportCoalOilInfo/query/getYearList', () => years.map((row) => ({ years: row.years })))

  const abilities = register('operationRefineryAbilityInfo', many(12, refineryAbility))
  read('/operationRefineryAbilityInfo/query/getStatistics', ({ query }) => {
    const { records } = pageOf(abilities, { ...query, currentPage: '1', pageSize: '1000' })
    const total = (field: string) => sum(records.map((row) => Number(row[field])))
    const [refineryAbilityTotal, expansionRefineryTotal] = [total('refineryAbility'), total('expansionRefinery')]
    return { total: refineryAbilityTotal + expansionRefineryTotal, refineryAbilityTotal, expansionRefineryTotal }
  })
}
