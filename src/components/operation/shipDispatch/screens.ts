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
export * from './dynamicReport'
