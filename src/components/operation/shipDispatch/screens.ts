export {
  agentManagementMenu,
  budgetPlanMenu,
  BusinessAnalysisMenu,
  operationMenu,
  OperationStatisticsMenu,
  portCommissionMenu,
  productionDynamicsMenu,
  rawDataMenu,
  serviceManagementMenu,
  shipDispatchMenu,
  voyageReportMenu,
} from '../menus'
export * from './agentEntrustedConfirmationForm'
export * from './applicationFormNorthTroughWaterway'
export * from './declarationCarriageDangerousGoodsVessel'
export * from './declarationMooringDangerousGoodsVessel'
export * from './dynamicReport'
export * from './endVoyageReport'
export * from './ListAgencyCompanies'
export * from './operationStatistics'
export { schedulingLog, schedulingLogInfo } from './schedulingLog'
export * from './shipDynamicTable'
