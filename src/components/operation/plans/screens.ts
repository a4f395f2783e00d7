export * from './MonthlyOperationIndexStatistics'
export * from './MonthlyRevenueStatistics'
export * from './revenueBudget'
export * from './VoyageDataStatistics'
