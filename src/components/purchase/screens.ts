export * from './materialPurchaseDetail'
