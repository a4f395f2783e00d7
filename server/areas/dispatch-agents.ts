import { between, cargoes, daysFromToday, formFields, many, oneOf, perhaps, ports, voyage } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

const areaCodes = ['021', '0574', '0411', '0532', '022', '020', '0755', '0668', '0592', '00852', '0065', '0082']

/** Each port has two agencies. */
function agency(index: number): Row {
  const port = ports[index % ports.length]!.name
  const companyName = `${port}${index < ports.length ? '海联' : '远帆'}船舶代理有限公司`
  return {
    companyName,
    contact: oneOf(['张伟', '何芳', '郑凯', '许晴', '唐敏']),
    contactPhone: `${areaCodes[index % ports.length]}-5550${between(1000, 9999)}`,
    mobilePhone: `1390000${between(1000, 9999)}`,
    address: `${port}港口路${between(1, 300)}号`,
    agencyFeeStandard: `${between(2, 9)}000元/航次`,
    validityContract: `${daysFromToday(-200)} ~ ${daysFromToday(165)}`,
    accountName: companyName,
    accountPayment: `6222 0000 ${between(1000, 9999)} ${between(1000, 9999)}`,
    accountBank: `中国银行${port}分行`,
  }
}

/** Port agencies and their assignments. */
export default function ({ resource }: Kit) {
  resource('/operationAgentEntrustedInfo', {
    ...calls,
    rows: many(23, (index) => {
      const { from, to } = voyage(index)
      const [loadingOutPort, port] = oneOf([
        ['装港', from],
        ['卸港', to],
      ] as const)
      const { companyName, accountName, accountPayment, accountBank } = agency(ports.indexOf(port))
      return {
        ...formFields(index),
        loadingOutPort,
        dischargePort: to.name,
        goodsName: oneOf(cargoes),
        partyAName: 'Corvana航运有限公司',
        agentCompanyName: companyName,
        proxySource: oneOf(['船东指定', '租家指定']),
        portPrepaid: between(200, 900) * 100,
        portPrepaidRemarks: perhaps('含引航费和拖轮费'),
        portPayment: perhaps(between(10, 200) * 100),
        portPaymentRemarks: perhaps('离港后三十日内凭发票结算。'),
        accountName,
        paymentAccount: accountPayment,
        accountBank,
      }
    }),
  })
  resource('/operationAgencyCompaniesInfo', {
    ...calls,
    customFilters: { queryType: ignored },
    noWorkflow: true,
    rows: many(2 * ports.length, (index) => ({
      ...formFields(index),
      ...agency(index),
      port: oneOf(['装港', '卸港']),
      remarks: perhaps('可垫付港口使费，每月结算一次。'),
    })),
  })
}
