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
export { default as operationStatistics } from './operationStatistics.vue'
export * from './schedulingLog'
export { default as shipDynamicTable } from './shipDynamicTable.vue'
