export * from './FreightSettlementInfo'
