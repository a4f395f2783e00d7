/*
 * Registers lookups that mostly pass on the kit's status lists, either whole or with their fields
 * renamed for a path. The years and months are worked out from the current date when a call is
 * answered, so they move on without a restart. The rest comes from the firm's ledger and
 * suppliers.
 */
import { daysFromToday, many, suppliers } from '../firm/fleet'
import { currencies, firms, producers } from '../firm/ledger'
import { statusList, statusNameList, type Kit } from '../kit'

/**
 * This year and the two before it, newest first: in 2024 the list is 2024, 2023, 2022.
 */
const years = () => many(3, (ago) => ({ oilYear: String(new Date().getFullYear() - ago) }))

const months = () => {
  // Cuts each of the last 360 days to its year and month; the Set drops repeats and keeps the
  // newest first. Counting days gives twelve or thirteen months, depending on the date: from
  // mid-June it reaches back into June of the year before.
  const months = new Set(many(12 * 30, (ago) => daysFromToday(-ago).slice(0, 7)))
  return [...months].map((oilMonth) => ({ oilMonth }))
}

/** Filter options for operations, energy, sea services and cost. */
export default function ({ read }: Kit) {
  read('/operationMonthPlanInfo/status', statusList)
  read('/operationVoyageTaskInfo/query/getStatusList', statusList)

  read('/oilBunkeringApply/query/getStatusList', statusList)
  read('/oilBunkeringReport/query/getStatusList', statusList)
  read('/oilFuelInventoryReport/query/getStatusList', statusList)
  read('/oilEfficiencyReport/query/getStatusList', statusList)
  read('/oilEnergyEfficiencyManagement/query/getStatusList', statusList)
  read('/oilSelfAssessmentReport/query/getStatusList', statusList)
  read('/oilVoyageConsumptionInfo/query/getStatusList', statusNameList)
  read('/oilVoyageConsumptionInfo/query/getOilMonth', months)
  read('/oilNoonReport/query/getYearList', years)
  read('/oilFuelDeliveryNote/query/getYearList', years)
  read('/oilAnnualStatistics/query/getYearList', years)

  read('/monitorSecurityFeeApply/query/getStatusList', statusNameList)
  read('/monitorSecurityDepartmentBudgetInfo/query/getStatusList', statusNameList)
  read('/monitor/workRecordInfo/status', statusList)
  read('/monitor/changeNoticeInfo/status', statusList)
  read('/monitorLegDistanceInfo/query/getStatusList', statusList)
  read('/monitorSailingPlanInfo/query/getStatusList', statusList)

  // The key is statusFlag here, while the payment call below uses status for its flag.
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
  // The flag comes from the position, P1 for the first producer, so reordering producers changes
  // it.
  read('/financePaymentApply/query/getApplicantName', () =>
    producers.map(({ name, nameEn }, index) => ({ flag: `P${index + 1}`, value: name, valueEn: nameEn })),
  )
  read('/financePaymentApply/query/getOriginalCurrency', () => currencies)
  read('/financeParameter/query/getListByCondition', () => ({ records: firms, total: firms.length }))
  // Numbers the suppliers as S1, S2 and so on, matching the servicer list of the business options.
  read('/servicer-se/servicerMerchantInfo/query/getBankListByCondition', () =>
    suppliers.map(({ name }, index) => ({ servicerId: `S${index + 1}`, servicerName: name })),
  )
}
