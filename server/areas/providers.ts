import { between, many, oneOf, people, perhaps, ports, remark, suppliers } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'

const services = { '1': '备件供应', '2': '物料供应', '3': '船舶修理', '4': '港口代理', '6': '船员派遣' }
const keys = Object.keys(services)
/** One or two services each. */
const keysOf = (index: number) => [keys[(index + 2) % keys.length]!, keys[index % keys.length]!].slice(index % 2)

const contact = (index: number): Row => ({
  linkMan: people[index % people.length]!.name,
  linkManDuty: oneOf(['业务经理', '项目主管', '总经理']),
  mobileNumber: `1370000${1000 + index * 13}`,
  telNumber: perhaps(`021-6600${1000 + index * 7}`),
  emailAddress: `contact${index + 1}@provider.example`,
  tencentNumber: perhaps(String(20_000_000 + index * 7919)),
})

const bank = (name: string, index: number): Row => ({
  payeeName: name,
  payeeSwft: `BKCHCNBJ${300 + index}`,
  payeeAddress: `${ports[index % ports.length]!.name}市港区路${index + 1}号`,
  nationalityValue: '中国',
  receiveBankName: oneOf(['中国银行', '招商银行', '交通银行']),
  receiveBankAccount: `6222 0200 ${1000 + index * 31} ${between(1000, 9999)}`,
  receiveBankAddress: `${ports[index % ports.length]!.name}分行`,
})

function provider(index: number): Row {
  const supplier = suppliers[index % suppliers.length]!
  const branch = Math.floor(index / suppliers.length)
  const port = ports[index % ports.length]!
  const id = `S${index + 1}`
  const servicerName = branch ? `${supplier.name}${port.name}分公司` : supplier.name
  const isBlack = index % 9 === 7
  return {
    id,
    servicerId: id,
    servicerName,
    servicerEnName: branch ? `${supplier.nameEn}, ${port.nameEn} branch` : supplier.nameEn,
    serviceTypeIds: keysOf(index).join(','),
    serviceTypeNames: keysOf(index).map((key) => services[key as keyof typeof services]).join(','),
    serviceTypeRemark: perhaps('为成品油船和化学品船提供全天候服务，主要港口四小时内登轮。'),
    servicerType: oneOf(['生产厂家', '代理商', '综合服务']),
    nationalityValue: '中国',
    uscc: `9131000${index}MA1K${1000 + index}X`,
    provValue: port.name,
    cityValue: port.name,
    address: `港区路${index + 1}号`,
    area_full_name: `中国 ${port.name}`,
    faxNumber: perhaps(`021-6611${1000 + index}`),
    postalCode: String(200_000 + index * 100),
    commonEmailAddress: `office${index + 1}@provider.example`,
    remark: remark(),
    enabled: index % 6 === 5 ? 0 : 1,
    blackFlag: isBlack ? 1 : 0,
    blackReason: isBlack ? '两次供应不合格备件' : '',
    certificateAppendixIds: ['F1', ''][index % 2],
    qualificationAppendixIds: ['F2,F4', 'F1,F2,F3', ''][index % 3],
    contactsList: many(index % 4, (place) => contact(index + place)),
    bankList: many(index % 3, (place) => bank(servicerName, index + place)),
  }
}

export default function ({ resource, read, write, taskOf, decide }: Kit) {
  const rows = resource('/servicerMerchantInfo', {
    detail: 'query/getServicerMerchantInfoById',
    rows: many(26, provider),
  })
  for (const row of rows) {
    row.workFlowId = row.workflowId
    delete row.workflowId
    Object.defineProperties(row, {
      approveStatus: { enumerable: true, get: () => (row.state === 'done' ? '' : row.statusName) },
      approveStatusEn: { enumerable: true, get: () => (row.state === 'done' ? '' : row.statusNameEn) },
      statusEnName: { enumerable: true, get: () => row.statusNameEn },
    })
  }
  read('/servicerMerchantInfo/query/getPageByCondition', ({ query }) => {
    const does = ({ serviceTypeIds }: Row) => String(serviceTypeIds).split(',').includes(query.serviceType!)
    return pageOf(query.serviceType ? rows.filter(does) : rows, query)
  })
  read('/servicerMerchantInfo/query/getBillOperateHis', ({ query }) => taskOf(query.id ?? '')?.operations)
  write('/servicerMerchantInfo/api/approveServicerMerchant', ({ body, account }) =>
    decide(`T${body.merchantInfo.servicerId}`, body.isApprove === 1, body.auditMind, account),
  )
}
