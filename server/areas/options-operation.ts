import { day, many, people, suppliers } from '../fleet'
import { namedStatuses, statusList, type Kit } from '../kit'
import { currencies, firms } from '../ledger'

const years = (field: string) => () => many(3, (ago) => ({ [field]: String(new Date().getFullYear() - ago) }))

const months = (field: string) => () => {
  const found = new Set(many(12 * 30, (ago) => day(-ago).slice(0, 7)))
  return [...found].map((month) => ({ [field]: month }))
}

/** What the lists of operations, energy, sea services and cost can be narrowed by. */
export default function ({ read }: Kit) {
  read('/operationBudgetIncomeInfo/yearSearch', years('years'))
  read('/operationBudgetDisbursementInfo/yearSearch', years('years'))
  read('/operationMonthPlanInfo/monthSearch', months('month'))
  read('/operationMonthPlanInfo/status', statusList)
  read('/operationVoyageTaskInfo/query/getStatusList', statusList)
  read('/operationConfigurationPlanInfo/query/getMonthList', months('month'))

  read('/oilBunkeringApply/query/getStatusList', statusList)
  read('/oilBunkeringReport/query/getStatusList', statusList)
  read('/oilFuelInventoryReport/query/getStatusList', statusList)
  read('/oilEfficiencyReport/query/getStatusList', statusList)
  read('/oilEnergyEfficiencyManagement/query/getStatusList', statusList)
  read('/oilSelfAssessmentReport/query/getStatusList', statusList)
  read('/oilVoyageConsumptionInfo/query/getStatusList', namedStatuses)
  read('/oilVoyageConsumptionInfo/query/getOilMonth', months('oilMonth'))
  read('/oilNoonReport/query/getYearList', years('oilYear'))
  read('/oilFuelDeliveryNote/query/getYearList', years('oilYear'))
  read('/oilAnnualStatistics/query/getYearList', years('oilYear'))

  read('/monitorSecurityFeeApply/query/getStatusList', namedStatuses)
  read('/monitorSecurityDepartmentBudgetInfo/query/getStatusList', namedStatuses)
  read('/monitor/workRecordInfo/status', statusList)
  read('/monitor/changeNoticeInfo/status', statusList)
  read('/monitorLegDistanceInfo/query/getStatusList', statusList)
  read('/monitorSailingPlanInfo/query/getStatusList', statusList)

  read('/financeMonthBudget/query/getstatusList', () =>
    statusList().map(({ statusFlag, statusName }) => ({ key: statusFlag, value: statusName })),
  )
  read('/financePaymentApply/query/getStatus', () =>
    statusList().map(({ status, statusName, statusNameEn }) => ({
      flag: status,
      value: statusName,
      valueEn: statusNameEn,
    })),
  )
  read('/financePaymentApply/query/getApplicantName', () =>
    people.map(({ name, nameEn }, index) => ({ flag: `P${index + 1}`, value: name, valueEn: nameEn })),
  )
  read('/financePaymentApply/query/getOriginalCurrency', () => currencies)
  read('/financeParameter/query/getListByCondition', () => ({ records: firms, total: firms.length }))
  read('/servicer-se/servicerMerchantInfo/query/getBankListByCondition', () =>
    suppliers.map(({ name }, index) => ({ servicerId: `S${index + 1}`, servicerName: name })),
  )
}
