export * from './OwnDetail'
