/*
 * Declares the menu screens of the operation area as a tree with operationMenu at its root. A cell
 * names the route it opens and usually a permission key; a cell that leads to another menu takes
 * that menu's keys instead of repeating them. The keys are read while the module loads, so a menu
 * has to stand above the one that refers to it, and the three imported menus must be ready before
 * this module runs. The opens strings are not tied to the constants, so renaming a constant does
 * not change the route.
 */
import { customerInformationHome } from '@/components/customerInformation/menus'
import { SettlementManagementHome } from '@/components/SettlementManagement/menus'
import { trainingManagementHome } from '@/components/trainingManagement/menus'
import { menuScreen } from '@/shared/menus/menuScreen'

// Plans of the year and the month

export const yearlyBudgetMenu = menuScreen({
  title: 'operation.yearlyBudget',
  cells: [
    { title: 'operation.revenueBudget', opens: 'revenueBudget', key: 'OperationBudgetIncomeInfo-View' },
    { title: 'operation.estimatesPortEnvoys', opens: 'estimatesPortEnvoys', key: 'OperationBudgetDisbursementInfo-View' },
  ],
})

/**
 * The first cell leads to another menu and takes its permission from yearlyBudgetMenu, where the
 * keys for the revenue budget and the port estimates are written. The other three open lists and
 * carry their own key.
 */
export const budgetPlanMenu = menuScreen({
  title: 'operation.budgetPlan',
  cells: [
    { title: 'operation.yearlyBudget', opens: 'yearlyBudgetMenu', key: yearlyBudgetMenu.keys },
    { title: 'operation.monthlyPlan', opens: 'monthlyPlan', key: 'OperationMonthPlanInfo-View' },
    { title: 'operation.voyageSchedule', opens: 'voyageSchedule', key: 'OperationVoyageTaskInfo-View' },
    { title: 'operation.configurationPlan', opens: 'configurationPlan', key: 'OperationConfigurationPlanInfo-View' },
  ],
})

// Ship dispatch

export const voyageReportMenu = menuScreen({
  title: 'operation.voyageReport',
  cells: [
    { title: 'operation.EndVoyageReport', opens: 'endVoyageReport', key: 'OperationVoyageEndInfo-View' },
    {
      title: 'operation.DeclarationCarriageDangerousGoodsVessel',
      opens: 'declarationCarriageDangerousGoodsVessel',
      key: 'OperationShipDangerousApplyInfo-View',
    },
    {
      title: 'operation.ApplicationAnchoringDangerousGoodsVessel',
      opens: 'declarationMooringDangerousGoodsVessel',
      key: 'OperationDangerousAnchoringApplyInfo-View',
    },
    {
      title: 'operation.ApplicationFormNorthTroughWaterway',
      opens: 'applicationFormNorthTroughWaterway',
      key: 'OperationNorthChannelApplyInfo-View',
    },
  ],
})

/**
 * Has to stay above shipDispatchMenu, which reads its keys during loading. Placed below it, the
 * constant would be read before it is initialized, and importing the module would throw a
 * ReferenceError.
 */
export const productionDynamicsMenu = menuScreen({
  title: 'operation.generateDynamic',
  cells: [
    { title: 'operation.shipDynamicTable', opens: 'shipDynamicTable', key: 'OperationShipDynamicInfo-View' },
    { title: 'operation.operationStatistics', opens: 'operationStatistics', key: 'OperationDynamicStatisticsInfo-View' },
  ],
})

/**
 * Route names are case-sensitive and follow no single style: one cell opens
 * agentEntrustedConfirmationForm, the other ListAgencyCompanies. Copy them exactly.
 */
export const agentManagementMenu = menuScreen({
  title: 'operation.agentManagement',
  cells: [
    {
      title: 'operation.agentEntrustedConfirmationForm',
      opens: 'agentEntrustedConfirmationForm',
      key: 'OperationAgentEntrustedInfo-View',
    },
    { title: 'operation.ListAgencyCompanies', opens: 'ListAgencyCompanies', key: 'OperationAgencyCompaniesInfo-View' },
  ],
})

/**
 * Two cells open lists and three open the menus above. A caption, a route and the title of the
 * opened screen are independent: operation.operationLog opens schedulingLog, and the cell
 * captioned operation.voyageEndReport opens a menu titled operation.voyageReport.
 */
export const shipDispatchMenu = menuScreen({
  title: 'operation.shipDispatch',
  cells: [
    { title: 'operation.dynamicReport', opens: 'dynamicReport', key: 'OperationSchedulingDynamicInfo-View' },
    { title: 'operation.operationLog', opens: 'schedulingLog', key: 'OperationSchedulingLogInfo-View' },
    { title: 'operation.voyageEndReport', opens: 'voyageReportMenu', key: voyageReportMenu.keys },
    { title: 'operation.generateDynamic', opens: 'productionDynamicsMenu', key: productionDynamicsMenu.keys },
    { title: 'operation.agentManagement', opens: 'agentManagementMenu', key: agentManagementMenu.keys },
  ],
})

// Cargo

export const metrologicalManagementMenu = menuScreen({
  title: 'operation.metrologicalManagement',
  cells: [
    { title: 'operation.MeteringInterchangeSheet', opens: 'meteringInterchangeSheet', key: 'OperationAmountHandoverInfo-View' },
    { title: 'operation.DryTankCertificate', opens: 'DryTankCertificate', key: 'OperationDryTankProveInfo-View' },
    {
      title: 'operation.CertificateSealInspection',
      opens: 'CertificateSealInspection',
      key: 'OperationSealCheckProveInfo-View',
    },
    { title: 'operation.CleanCertificate', opens: 'CleanCertificate', key: 'OperationCleanProveInfo-View' },
    {
      title: 'operation.ShipShoreDocumentHandover',
      opens: 'ShipShoreDocumentHandover',
      key: 'OperationShipSafetyHandoverInfo-View',
    },
    { title: 'operation.SamplingRecord', opens: 'SamplingRecord', key: 'OperationSamplingRecordInfo-View' },
    { title: 'operation.CleaningRecords', opens: 'CleaningRecords', key: 'OperationCleaningRecordsInfo-View' },
    { title: 'operation.VEFTAB', opens: 'veftab', key: 'OperationVefStatisticsInfo-View' },
    {
      title: 'operation.ConfirmationMeasurementRecordOilySewage',
      opens: 'ConfirmationMeasurementRecordOilySewage',
      key: 'OperationOilSewageRecordInfo-View',
    },
  ],
})

/**
 * The key of the abnormal report matches the name of its server calls:
 * operationAbnormalReportInfoFindInfoById goes with OperationAbnormalReportInfo-View. The route is
 * the name of the list exported by cargo/abnormalSituationReport.ts.
 */
export const qualityControlMenu = menuScreen({
  title: 'operation.qualityControl',
  cells: [
    {
      title: 'operation.VoyageTransportObtainingDocumentationReport',
      opens: 'VoyageTransportObtainingDocumentationReport',
      key: 'OperationVoyageTransportInfo-View',
    },
    { title: 'operation.AbnormalSituationReport', opens: 'abnormalSituationReport', key: 'OperationAbnormalReportInfo-View' },
  ],
})

/**
 * Both cells open lists. Their detail screens have no cell, as they are reached from a card in the
 * list.
 */
export const entrustedInspectionMenu = menuScreen({
  title: 'operation.entrustedInspection',
  cells: [
    {
      title: 'operation.commissionsCommodityInspection',
      opens: 'commissionsCommodityInspection',
      key: 'OperationEntrustedInspectionInfo-View',
    },
    { title: 'operation.inspectionCompanies', opens: 'inspectionCompanies', key: 'OperationInspectionCompanyInfo-View' },
  ],
})

/**
 * This menu writes no key of its own. A key set on a leaf, such as OperationVefStatisticsInfo-View
 * for VEFTAB, gets here through metrologicalManagementMenu.keys, and operationMenu in turn reads
 * goodsManagementMenu.keys. A new leaf therefore needs its key in one place only.
 */
export const goodsManagementMenu = menuScreen({
  title: 'operation.goodsManagement',
  cells: [
    { title: 'operation.metrologicalManagement', opens: 'metrologicalManagementMenu', key: metrologicalManagementMenu.keys },
    { title: 'operation.qualityControl', opens: 'qualityControlMenu', key: qualityControlMenu.keys },
    { title: 'operation.entrustedInspection', opens: 'entrustedInspectionMenu', key: entrustedInspectionMenu.keys },
  ],
})

// International freight

export const internationalMenu = menuScreen({
  title: 'route.shipInformationList',
  cells: [{ title: 'operation.CargoDocuments', opens: 'CargoDocuments', key: 'OperationGoodsDocumentsInfo-View' }],
})

/**
 * The laytime cell opens the list from cargo/laytimeCalculation.ts. internationalFreightMenu below
 * reads the keys of this menu for its own cell.
 */
export const voyageSettlementMenu = menuScreen({
  title: 'operation.voyageSettlement',
  cells: [
    { title: 'operation.LaytimeCalculation', opens: 'laytimeCalculation', key: 'OperationLaytimeCalculationInfo-View' },
    { title: 'operation.MarineFreightList', opens: 'MarineFreightList', key: 'OperationShippingBillInfo-View' },
  ],
})

/**
 * operationMenu uses these keys twice, for the cell that opens this menu and for the one that
 * opens voyageFuelConsumptionMenu. Adding or removing a cell here, or in the two menus it leads
 * to, therefore also changes the permissions of that other cell.
 */
export const internationalFreightMenu = menuScreen({
  title: 'operation.internationalFreight',
  cells: [
    { title: 'route.shipInformationList', opens: 'internationalMenu', key: internationalMenu.keys },
    { title: 'operation.voyageSettlement', opens: 'voyageSettlementMenu', key: voyageSettlementMenu.keys },
    { title: 'operation.voyageInstruction', opens: 'voyageInstruction', key: 'OperationVoyageInstructionInfo-View' },
  ],
})

// Operations management

export const OperationStatisticsMenu = menuScreen({
  title: 'operation.BusinessAnalysis01',
  cells: [
    { title: 'operation.BusinessAnalysis02', opens: 'MonthlyOperationStatistics', key: 'OperatingStatistics-View' },
    { title: 'operation.MonthlyOperationYoY', opens: 'MonthlyOperationYoY', key: 'OperatingMonthlySouth-View' },
  ],
})

/**
 * This menu shares its title with OperationStatisticsMenu, and both have a cell captioned
 * operation.BusinessAnalysis02. Those cells open different screens under different keys:
 * MonthlyOperationIndexStatistics here, MonthlyOperationStatistics there. Tell them apart by
 * route, not by caption. The keys start with Operation or Operating without a fixed pattern, so
 * they cannot be derived from the route.
 */
export const BusinessAnalysisMenu = menuScreen({
  title: 'operation.BusinessAnalysis01',
  cells: [
    {
      title: 'operation.BusinessAnalysis02',
      opens: 'MonthlyOperationIndexStatistics',
      key: 'OperationMonthlyIndexStatistics-View',
    },
    {
      title: 'operation.BusinessAnalysis03',
      opens: 'MonthlyBudgetCompletionStatistics',
      key: 'OperationMonthlyCompleteStatisticalInfo-View',
    },
    { title: 'operation.BusinessAnalysis04', opens: 'MonthlyRevenueStatistics', key: 'OperatingMonthIncomeInfo-View' },
    {
      title: 'operation.BusinessAnalysis05',
      opens: 'MonthlyComprehensiveOperationRateStatistics',
      key: 'OperatingMonthInfo-View',
    },
    {
      title: 'operation.BusinessAnalysis06',
      opens: 'MonthlyOperationRateStatistics',
      key: 'OperationMonthlyStatisticsInfo-View',
    },
    {
      title: 'operation.BusinessAnalysis07',
      opens: 'MonthlyComprehensivePortChargesStatistics',
      key: 'OperationMonthlyPortStatistics-View',
    },
    {
      title: 'operation.BusinessAnalysis08',
      opens: 'StatisticsOfThirdPartyTransportationBusiness',
      key: 'OperationThirdPartyStatistical-View',
    },
  ],
})

/**
 * Both cells carry the same key, so a single permission governs the records and their statistics.
 */
export const portCommissionMenu = menuScreen({
  title: 'operation.PortCommission',
  cells: [
    { title: 'operation.PortChargesRecord', opens: 'PortChargesRecord', key: 'OperationPortChargeRecord-View' },
    { title: 'operation.StatisticsOfPortCharges', opens: 'StatisticsOfPortCharges', key: 'OperationPortChargeRecord-View' },
  ],
})

/**
 * AnalysisTable is the table of voyage times from plans/AnalysisTable.ts, and its route has the
 * same name as the export.
 */
export const rawDataMenu = menuScreen({
  title: 'operation.rawData',
  cells: [
    { title: 'operation.VoyageDataStatistics', opens: 'VoyageDataStatistics', key: 'OperationVoyageDataStatistics-View' },
    { title: 'operation.AnalysisTable', opens: 'AnalysisTable', key: 'OperationAnalysisTable-View' },
  ],
})

/**
 * The captions tell the two statistics menus apart here, since the menus themselves have the same
 * title. The last cell has no key, so it adds no permission to the keys that operationMenu takes
 * from this menu.
 */
export const serviceManagementMenu = menuScreen({
  title: 'operation.operationsManagement',
  cells: [
    { title: 'operation.OperationalRewards', opens: 'reward', key: 'OperatingIncentives-View' },
    { title: 'operation.OperationStatisticsMenu', opens: 'OperationStatisticsMenu', key: OperationStatisticsMenu.keys },
    { title: 'operation.BusinessAnalysis01', opens: 'BusinessAnalysisMenu', key: BusinessAnalysisMenu.keys },
    { title: 'operation.PortCommission', opens: 'portCommissionMenu', key: portCommissionMenu.keys },
    { title: 'operation.rawData', opens: 'rawDataMenu', key: rawDataMenu.keys },
    { title: 'operation.monthlyStatistics', opens: 'monthlyStatisticsList' },
  ],
})

// The area's main menu. Its last four cells open menus of other areas.

export const operationMenu = menuScreen({
  title: 'funs.operationManagement',
  cells: [
    { title: 'operation.budgetPlan', opens: 'budgetPlanMenu', key: budgetPlanMenu.keys, icon: 'forms' },
    { title: 'operation.shipDispatch', opens: 'shipDispatchMenu', key: shipDispatchMenu.keys, icon: 'ship' },
    { title: 'operation.goodsManagement', opens: 'goodsManagementMenu', key: goodsManagementMenu.keys, icon: 'drop' },
    {
      title: 'operation.operationsManagement',
      opens: 'serviceManagementMenu',
      key: serviceManagementMenu.keys,
      icon: 'figures',
    },
    {
      title: 'operation.internationalFreight',
      opens: 'internationalFreightMenu',
      key: internationalFreightMenu.keys,
      icon: 'compass',
    },
    // The permission keys are those of international freight.
    {
      title: 'operation.standardManagement',
      opens: 'voyageFuelConsumptionMenu',
      key: internationalFreightMenu.keys,
      icon: 'energy',
    },
    {
      title: 'operation.settlementManagement',
      opens: 'SettlementManagementHome',
      key: SettlementManagementHome.keys,
      icon: 'coin',
    },
    {
      title: 'operation.trainingManagement',
      opens: 'trainingManagementHome',
      key: trainingManagementHome.keys,
      icon: 'crew',
    },
    {
      title: 'operation.customerInformation',
      opens: 'customerInformationHome',
      key: customerInformationHome.keys,
      icon: 'shop',
    },
  ],
})
