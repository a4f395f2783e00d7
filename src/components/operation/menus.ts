import { menu, type MenuCell } from '@/shared/menus/menu'

/** A menu opens for whoever can open one of its cells. */
const keysOf = (cells: readonly MenuCell[]): string[] => cells.flatMap(([, , permission]) => permission ?? [])

// Plans of the year and the month

const yearlyBudget: MenuCell[] = [
  ['operation.revenueBudget', 'revenueBudget', 'OperationBudgetIncomeInfo-View'],
  ['operation.estimatesPortEnvoys', 'estimatesPortEnvoys', 'OperationBudgetDisbursementInfo-View'],
]
const budgetPlan: MenuCell[] = [
  ['operation.yearlyBudget', 'yearlyBudgetMenu', keysOf(yearlyBudget)],
  ['operation.monthlyPlan', 'monthlyPlan', 'OperationMonthPlanInfo-View'],
  ['operation.voyageSchedule', 'voyageSchedule', 'OperationVoyageTaskInfo-View'],
  ['operation.configurationPlan', 'configurationPlan', 'OperationConfigurationPlanInfo-View'],
]

// Ship dispatch

const voyageReports: MenuCell[] = [
  ['operation.EndVoyageReport', 'endVoyageReport', 'OperationVoyageEndInfo-View'],
  [
    'operation.DeclarationCarriageDangerousGoodsVessel',
    'declarationCarriageDangerousGoodsVessel',
    'OperationShipDangerousApplyInfo-View',
  ],
  [
    'operation.ApplicationAnchoringDangerousGoodsVessel',
    'declarationMooringDangerousGoodsVessel',
    'OperationDangerousAnchoringApplyInfo-View',
  ],
  [
    'operation.ApplicationFormNorthTroughWaterway',
    'applicationFormNorthTroughWaterway',
    'OperationNorthChannelApplyInfo-View',
  ],
]
const productionDynamics: MenuCell[] = [
  ['operation.shipDynamicTable', 'shipDynamicTable', 'OperationShipDynamicInfo-View'],
  ['operation.operationStatistics', 'operationStatistics', 'OperationDynamicStatisticsInfo-View'],
]
const agents: MenuCell[] = [
  ['operation.agentEntrustedConfirmationForm', 'agentEntrustedConfirmationForm', 'OperationAgentEntrustedInfo-View'],
  ['operation.ListAgencyCompanies', 'ListAgencyCompanies', 'OperationAgencyCompaniesInfo-View'],
]
const shipDispatch: MenuCell[] = [
  ['operation.dynamicReport', 'dynamicReport', 'OperationSchedulingDynamicInfo-View'],
  ['operation.operationLog', 'schedulingLog', 'OperationSchedulingLogInfo-View'],
  ['operation.voyageEndReport', 'voyageReportMenu', keysOf(voyageReports)],
  ['operation.generateDynamic', 'productionDynamicsMenu', keysOf(productionDynamics)],
  ['operation.agentManagement', 'agentManagementMenu', keysOf(agents)],
]

// Cargo

const metrologicalRecords: MenuCell[] = [
  ['operation.MeteringInterchangeSheet', 'meteringInterchangeSheet', 'OperationAmountHandoverInfo-View'],
  ['operation.DryTankCertificate', 'DryTankCertificate', 'OperationDryTankProveInfo-View'],
  ['operation.CertificateSealInspection', 'CertificateSealInspection', 'OperationSealCheckProveInfo-View'],
  ['operation.CleanCertificate', 'CleanCertificate', 'OperationCleanProveInfo-View'],
  ['operation.ShipShoreDocumentHandover', 'ShipShoreDocumentHandover', 'OperationShipSafetyHandoverInfo-View'],
  ['operation.SamplingRecord', 'SamplingRecord', 'OperationSamplingRecordInfo-View'],
  ['operation.CleaningRecords', 'CleaningRecords', 'OperationCleaningRecordsInfo-View'],
  ['operation.VEFTAB', 'veftab', 'OperationVefStatisticsInfo-View'],
  [
    'operation.ConfirmationMeasurementRecordOilySewage',
    'ConfirmationMeasurementRecordOilySewage',
    'OperationOilSewageRecordInfo-View',
  ],
]
const qualityControl: MenuCell[] = [
  [
    'operation.VoyageTransportObtainingDocumentationReport',
    'VoyageTransportObtainingDocumentationReport',
    'OperationVoyageTransportInfo-View',
  ],
  ['operation.AbnormalSituationReport', 'abnormalSituationReport', 'OperationAbnormalReportInfo-View'],
]
const entrustedInspection: MenuCell[] = [
  ['operation.commissionsCommodityInspection', 'commissionsCommodityInspection', 'OperationEntrustedInspectionInfo-View'],
  ['operation.inspectionCompanies', 'inspectionCompanies', 'OperationInspectionCompanyInfo-View'],
]
const goodsManagement: MenuCell[] = [
  ['operation.metrologicalManagement', 'metrologicalManagementMenu', keysOf(metrologicalRecords)],
  ['operation.qualityControl', 'qualityControlMenu', keysOf(qualityControl)],
  ['operation.entrustedInspection', 'entrustedInspectionMenu', keysOf(entrustedInspection)],
]

// International freight

const shipInformation: MenuCell[] = [['operation.CargoDocuments', 'CargoDocuments', 'OperationGoodsDocumentsInfo-View']]
const voyageSettlement: MenuCell[] = [
  ['operation.LaytimeCalculation', 'laytimeCalculation', 'OperationLaytimeCalculationInfo-View'],
  ['operation.MarineFreightList', 'MarineFreightList', 'OperationShippingBillInfo-View'],
]
const internationalFreight: MenuCell[] = [
  ['route.shipInformationList', 'internationalMenu', keysOf(shipInformation)],
  ['operation.voyageSettlement', 'voyageSettlementMenu', keysOf(voyageSettlement)],
  ['operation.voyageInstruction', 'voyageInstruction', 'OperationVoyageInstructionInfo-View'],
]

// Operations management

const operationStatistics: MenuCell[] = [
  ['operation.BusinessAnalysis02', 'MonthlyOperationStatistics', 'OperatingStatistics-View'],
  ['operation.MonthlyOperationYoY', 'MonthlyOperationYoY', 'OperatingMonthlySouth-View'],
]
const businessAnalysis: MenuCell[] = [
  ['operation.BusinessAnalysis02', 'MonthlyOperationIndexStatistics', 'OperationMonthlyIndexStatistics-View'],
  [
    'operation.BusinessAnalysis03',
    'MonthlyBudgetCompletionStatistics',
    'OperationMonthlyCompleteStatisticalInfo-View',
  ],
  ['operation.BusinessAnalysis04', 'MonthlyRevenueStatistics', 'OperatingMonthIncomeInfo-View'],
  ['operation.BusinessAnalysis05', 'MonthlyComprehensiveOperationRateStatistics', 'OperatingMonthInfo-View'],
  ['operation.BusinessAnalysis06', 'MonthlyOperationRateStatistics', 'OperationMonthlyStatisticsInfo-View'],
  ['operation.BusinessAnalysis07', 'MonthlyComprehensivePortChargesStatistics', 'OperationMonthlyPortStatistics-View'],
  ['operation.BusinessAnalysis08', 'StatisticsOfThirdPartyTransportationBusiness', 'OperationThirdPartyStatistical-View'],
]
const portCommission: MenuCell[] = [
  ['operation.PortChargesRecord', 'PortChargesRecord', 'OperationPortChargeRecord-View'],
  ['operation.StatisticsOfPortCharges', 'StatisticsOfPortCharges', 'OperationPortChargeRecord-View'],
]
const rawData: MenuCell[] = [
  ['operation.VoyageDataStatistics', 'VoyageDataStatistics', 'OperationVoyageDataStatistics-View'],
  ['operation.AnalysisTable', 'AnalysisTable', 'OperationAnalysisTable-View'],
]
const serviceManagement: MenuCell[] = [
  ['operation.OperationalRewards', 'reward', 'OperatingIncentives-View'],
  ['operation.OperationStatisticsMenu', 'OperationStatisticsMenu', keysOf(operationStatistics)],
  ['operation.BusinessAnalysis01', 'BusinessAnalysisMenu', keysOf(businessAnalysis)],
  ['operation.PortCommission', 'portCommissionMenu', keysOf(portCommission)],
  ['operation.rawData', 'rawDataMenu', keysOf(rawData)],
  ['operation.monthlyStatistics', 'monthlyStatisticsList'],
]

// The root; the last three lead to areas of their own.

export const operationMenu = menu({
  title: 'funs.operationManagement',
  cells: [
    ['operation.budgetPlan', 'budgetPlanMenu', keysOf(budgetPlan), { icon: 'forms' }],
    ['operation.shipDispatch', 'shipDispatchMenu', keysOf(shipDispatch), { icon: 'ship' }],
    ['operation.goodsManagement', 'goodsManagementMenu', keysOf(goodsManagement), { icon: 'drop' }],
    ['operation.operationsManagement', 'serviceManagementMenu', keysOf(serviceManagement), { icon: 'figures' }],
    ['operation.internationalFreight', 'internationalFreightMenu', keysOf(internationalFreight), { icon: 'compass' }],
    // Goes by the keys of international freight too.
    ['operation.standardManagement', 'voyageFuelConsumptionMenu', keysOf(internationalFreight), { icon: 'energy' }],
    [
      'operation.settlementManagement',
      'SettlementManagementHome',
      [
        'OperationDemurrageConfirmation-View',
        'OperationInvoiceConfirmation-View',
        'OperationAviationOilSettleSum-View',
        'OperationFreightSettlementInfo-View',
        'OperationAviationCoalRateInfo-View',
      ],
      { icon: 'coin' },
    ],
    [
      'operation.trainingManagement',
      'trainingManagementHome',
      [
        'OperationPerformanceAppraisalInfo-View',
        'OperationResponsibilityInfo-View',
        'OperationDepartmentPlanInfo-View',
        'OperationWeekTaskInfo-View',
        'OperationWeekTaskInfo-ViewOneSelf',
      ],
      { icon: 'crew' },
    ],
    [
      'operation.customerInformation',
      'customerInformationHome',
      [
        'OperationShipperInfo-View',
        'OperationShipperDockDepotInfo-View',
        'OperationRefineryTerminalInfo-View',
        'OperationRefineryOfficeInfo-View',
        'OperationAirportCoalOilInfo-View',
        'OperationRefineryAbilityInfo-View',
      ],
      { icon: 'shop' },
    ],
  ],
})

export const budgetPlanMenu = menu({ title: 'operation.budgetPlan', cells: budgetPlan })
export const yearlyBudgetMenu = menu({ title: 'operation.yearlyBudget', cells: yearlyBudget })

export const shipDispatchMenu = menu({ title: 'operation.shipDispatch', cells: shipDispatch })
export const voyageReportMenu = menu({ title: 'operation.voyageReport', cells: voyageReports })
export const productionDynamicsMenu = menu({ title: 'operation.generateDynamic', cells: productionDynamics })
export const agentManagementMenu = menu({ title: 'operation.agentManagement', cells: agents })

export const goodsManagementMenu = menu({ title: 'operation.goodsManagement', cells: goodsManagement })
export const metrologicalManagementMenu = menu({ title: 'operation.metrologicalManagement', cells: metrologicalRecords })
export const qualityControlMenu = menu({ title: 'operation.qualityControl', cells: qualityControl })
export const entrustedInspectionMenu = menu({ title: 'operation.entrustedInspection', cells: entrustedInspection })

export const internationalFreightMenu = menu({ title: 'operation.internationalFreight', cells: internationalFreight })
export const internationalMenu = menu({ title: 'route.shipInformationList', cells: shipInformation })
export const voyageSettlementMenu = menu({ title: 'operation.voyageSettlement', cells: voyageSettlement })

export const serviceManagementMenu = menu({ title: 'operation.operationsManagement', cells: serviceManagement })
export const OperationStatisticsMenu = menu({ title: 'operation.BusinessAnalysis01', cells: operationStatistics })
export const BusinessAnalysisMenu = menu({ title: 'operation.BusinessAnalysis01', cells: businessAnalysis })
export const portCommissionMenu = menu({ title: 'operation.PortCommission', cells: portCommission })
export const rawDataMenu = menu({ title: 'operation.rawData', cells: rawData })
