import { menu, type MenuCell } from '@/shared/menus/menu'

const freight = [
  ['route.AviationFuelToBeSettledSummary', 'AviationFuelToBeSettled', 'OperationAviationOilSettleSum-View'],
  ['route.freightSettlement', 'FreightSettlementList', 'OperationFreightSettlementInfo-View'],
] as const satisfies MenuCell[]

export const FreightSettlement = menu({ title: 'route.freightSettlement', cells: freight })

export const SettlementManagementHome = menu({
  title: 'route.settlementManagement',
  cells: [
    ['route.demurrageConfirmation', 'Demurrage', 'OperationDemurrageConfirmation-View'],
    ['route.invoiceConfirmation', 'InvoiceConfirmation', 'OperationInvoiceConfirmation-View'],
    ['route.freightSettlement', 'FreightSettlement', freight.map(([, , key]) => key)],
    ['route.aviationCoalRate', 'AviationCoalRoute', 'OperationAviationCoalRateInfo-View'],
  ],
})
