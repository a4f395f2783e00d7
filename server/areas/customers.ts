import { between, many, oneOf, perhaps, ports, sum } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'

const firms = ['镇海', '高桥', '茂名', '大连西太', '惠州', '泉州']

const refineryTerminal = (index: number): Row => ({
  refineryName: `${firms[index % firms.length]}炼化${index < firms.length ? '' : '二期'}油库`,
  tankSituation: `${between(6, 30)}座，其中航煤罐${between(2, 6)}座`,
  tankCapacity: `${between(10, 120)}万立方米`,
  portName: `${oneOf(ports).name}港${between(1, 9)}号码头`,
  berthSituation: perhaps(`${between(1, 6)}个泊位，最大${between(1, 30)}万吨级`),
  jetFuelProduction: perhaps(`${between(20, 300)}万吨/年`),
})

const refineryAbility = (index: number): Row => ({
  office: `${firms[index % firms.length]}${index < firms.length ? '炼化' : '石化'}`,
  area: oneOf(['华东', '华南', '华北', '东北']),
  refineryAbility: between(500, 2500),
  expansionRefinery: oneOf([0, 0, 400, 1000]),
  remarks: perhaps('数据截至去年底'),
})

export default function ({ resource, read }: Kit) {
  const register = { page: 'query/getPage', noWorkflow: true }
  resource('/operationRefineryTerminalInfo', { ...register, rows: many(12, refineryTerminal) })
  const refineries = resource('/operationRefineryAbilityInfo', { ...register, rows: many(12, refineryAbility) })
  read('/operationRefineryAbilityInfo/query/getStatistics', ({ query }) => {
    const { records } = pageOf(refineries, { ...query, currentPage: '1', pageSize: '1000' })
    const total = (field: string) => sum(records.map((row) => Number(row[field])))
    const [refineryAbilityTotal, expansionRefineryTotal] = [total('refineryAbility'), total('expansionRefinery')]
    return { total: refineryAbilityTotal + expansionRefineryTotal, refineryAbilityTotal, expansionRefineryTotal }
  })
}
