import { reads } from './call'

export const freightSettlementGetPage = reads('/operationFreightSettlementInfo/query/selectPage')
export const freightSettlementGetDetail = reads('/operationFreightSettlementInfo/query/selectDetail')
