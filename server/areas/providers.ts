/*
 * Generates service providers with contacts and bank accounts, and serves their list, details,
 * history and approval. Each record combines a firm with a port and the place data for that port;
 * later rounds through the firms turn them into branches in other cities. The same row objects
 * back both the resource and the separate list route, so a change to a row shows in both.
 */
import { manningAgents, pick } from '../firm/crew'
import { chandlers, many, perhaps, ports, repairYards, suppliers } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { ignored, pageOf } from '../pages'

/**
 * The keys are the ones that `services` in `firms` refers to. A key without an entry here would
 * leave an empty name in `serviceTypeNames`.
 */
const services: Record<string, string> = {
  '1': '备件供应',
  '2': '物料供应',
  '3': '船舶修理',
  '4': '港口代理',
  '6': '船员派遣',
}

interface Firm {
  name: string
  nameEn: string
  type: string
  services: string[]
  /**
   * Limited to the names in `ports`, so that both the port and its entry in `places` can be found.
   */
  port: (typeof ports)[number]['name']
  /** The contact, if other records name one. */
  linkMan?: string
  mobileNumber?: string
}

/** The first ones are the suppliers that other records refer to. */
const firms: Firm[] = [
  { ...suppliers[0], type: '供应商', services: ['2', '1'], port: '上海' },
  { ...suppliers[1], type: '代理商', services: ['4'], port: '宁波舟山' },
  { ...suppliers[2], type: '修船厂', services: ['3'], port: '大连' },
  { ...suppliers[3], type: '代理商', services: ['4'], port: '广州' },
  { ...suppliers[4], type: '供应商', services: ['1', '2'], port: '新加坡' },
  ...manningAgents.map(({ name }, index) => ({
    name,
    nameEn: '',
    type: '船员服务机构',
    services: ['6'],
    port: pick(['大连', '上海', '宁波舟山'] as const, index),
  })),
  { ...chandlers[2], type: '供应商', services: ['1'], port: '宁波舟山' },
  { ...repairYards[1], type: '修船厂', services: ['3'], port: '宁波舟山' },
  { ...repairYards[2], type: '修船厂', services: ['3'], port: '上海' },
]

/** Country, province, city, area code and postcode of each port. */
const places: Record<(typeof ports)[number]['name'], [string, string, string, string, string]> = {
  上海: ['中国', '上海', '上海', '021', '200080'],
  宁波舟山: ['中国', '浙江', '宁波', '0574', '315800'],
  大连: ['中国', '辽宁', '大连', '0411', '116001'],
  青岛: ['中国', '山东', '青岛', '0532', '266011'],
  天津: ['中国', '天津', '天津', '022', '300456'],
  广州: ['中国', '广东', '广州', '020', '511458'],
  深圳: ['中国', '广东', '深圳', '0755', '518054'],
  茂名: ['中国', '广东', '茂名', '0668', '525000'],
  厦门: ['中国', '福建', '厦门', '0592', '361012'],
  香港: ['中国', '香港', '香港', '+852', ''],
  新加坡: ['新加坡', '', '新加坡', '+65', '118502'],
  釜山: ['韩国', '', '釜山', '+82 51', '48943'],
}

/**
 * `index` is the provider's index plus the contact's place, so the second contact of one provider
 * has the same name and mobile number as the first generated contact of the next.
 */
const contact = (index: number, areaCode: string): Row => ({
  linkMan: pick(['何佳', '罗鹏', '梁芳', '宋凯', '唐敏', '谢峰', '邓倩'], index),
  linkManDuty: pick(['业务经理', '项目主管', '总经理'], index),
  mobileNumber: `1370000${1000 + index * 13}`,
  telNumber: perhaps(`${areaCode}-6600${1000 + index * 7}`),
  emailAddress: `contact${index + 1}@provider.example`,
  tencentNumber: perhaps(String(20_000_000 + index * 7919)),
})

const banks = [
  ['中国银行', 'BKCHCNBJ'],
  ['招商银行', 'CMBCCNBS'],
  ['交通银行', 'COMMCNSH'],
] as const

function provider(index: number): Row {
  const firm = pick(firms, index)
  // 0 in the first round through the firms, then 1 and 2. Only rounds after the first add the city
  // and 分公司 to the name.
  const branch = Math.floor(index / firms.length)
  // Starts from the firm's own port and moves four ports on for each branch.
  const port = pick(ports, ports.findIndex(({ name }) => name === firm.port) + branch * 4)
  // Province can be empty or equal to the city. `area_full_name` therefore drops blanks and
  // repeats, giving `中国 上海` for Shanghai. An area code that does not start with 0, as for Hong
  // Kong, leaves `uscc` empty.
  const [country, province, city, areaCode, postalCode] = places[port.name]
  const id = `S${index + 1}`
  const servicerName = branch ? `${firm.name}${city}分公司` : firm.name
  const address = `港区路${index + 1}号`
  const isBlack = index % 9 === 7
  // The contact that other records name replaces only the first generated one, and only at the
  // firm itself, not at its branches. A provider has zero to three contacts, so the fourth one,
  // with index 3, shows none.
  const { linkMan, mobileNumber } = firm
  return {
    id,
    servicerId: id,
    servicerName,
    servicerEnName: branch && firm.nameEn ? `${firm.nameEn}, ${port.nameEn} branch` : firm.nameEn,
    serviceTypeIds: firm.services.join(','),
    serviceTypeNames: firm.services.map((key) => services[key]).join(','),
    serviceTypeRemark: pick(['主要港口四小时内登轮。', '', '提供全天候服务，节假日照常。'], index),
    servicerType: firm.type,
    nationalityValue: country,
    uscc: areaCode.startsWith('0') ? `9131000${index % 10}MA1K3${1000 + index}X` : '',
    provValue: province,
    cityValue: city,
    address,
    area_full_name: [...new Set([country, province, city])].filter(Boolean).join(' '),
    faxNumber: perhaps(`${areaCode}-6611${1000 + index}`),
    postalCode,
    commonEmailAddress: `office${index + 1}@provider.example`,
    remark: pick(['报价及时，可优先询价。', '', '年度合同到十二月底期满。', '付款前须核对发票。'], index),
    enabled: index % 6 === 5 ? 0 : 1,
    blackFlag: isBlack ? 1 : 0,
    blackReason: isBlack ? '两次未按合同交付，且没有整改' : '',
    certificateAppendixIds: pick(['F1', ''], index),
    qualificationAppendixIds: pick(['F2,F4', 'F1,F2,F3', ''], index),
    contactsList: many((index + 1) % 4, (place) => ({
      ...contact(index + place, areaCode),
      ...(!place && !branch && linkMan && { linkMan, mobileNumber }),
    })),
    bankList: many((index + 1) % 3, (place) => {
      const [bank, swift] = pick(banks, index + place)
      return {
        payeeName: servicerName,
        payeeSwft: swift,
        payeeAddress: `${city}${address}`,
        nationalityValue: country,
        receiveBankName: bank,
        receiveBankAccount: `6222 0200 ${1000 + index * 31} ${2000 + place * 1733}`,
        receiveBankAddress: `${city}分行`,
      }
    }),
  }
}

/** Service providers. New ones need an approval. */
export default function ({ resource, read, write, historyOf, decide }: Kit) {
  const rows = resource('/servicerMerchantInfo', {
    detail: 'query/getServicerMerchantInfoById',
    idParam: 'servicerId',
    // A finished approval leaves `approveStatus` and its English form blank, while `statusEnName`
    // keeps its text in every state.
    ownStatus: ({ state, statusName, statusNameEn }) => ({
      approveStatus: state === 'done' ? '' : statusName,
      approveStatusEn: state === 'done' ? '' : statusNameEn,
      statusEnName: statusNameEn,
    }),
    rows: many(firms.length * 3, provider),
  })
  // Renames the workflow field in place. This has to follow `resource`, since `provider` itself
  // sets no `workflowId`.
  for (const row of rows) {
    row.workFlowId = row.workflowId
    delete row.workflowId
  }
  read('/servicerMerchantInfo/query/getPageByCondition', ({ query }) => {
    // Splits the list of keys to compare whole ones; a plain text search would let `1` match a key
    // such as `12`.
    const offersService = ({ serviceTypeIds }: Row, type: string) => String(serviceTypeIds).split(',').includes(type)
    return pageOf(rows, query, { queueParam: 'statusType', customFilters: { serviceType: offersService, pageFlag: ignored } })
  })
  read('/servicerMerchantInfo/query/getBillOperateHis', ({ query }) => historyOf(query.id, 'operations'))
  // Only the number 1 counts as approval, so the text `'1'` or a missing value is passed on as
  // false. The first argument is the provider's id behind a `T`, such as `TS3`.
  write('/servicerMerchantInfo/api/approveServicerMerchant', ({ body, account }) =>
    decide(`T${body.merchantInfo.servicerId}`, body.isApprove === 1, body.auditMind, account),
  )
}
