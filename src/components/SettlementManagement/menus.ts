/*
 * Declares two menus, of which the main one for settlements leads to the smaller one for freight.
 * An entry names the screen that it opens and the permission key that belongs to it.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

/**
 * Has to stay above `SettlementManagementHome`, which reads `FreightSettlement.keys` while the
 * module loads; in the opposite order, that access would throw.
 */
export const FreightSettlement = menuScreen({
  title: 'route.freightSettlement',
  cells: [
    {
      title: 'route.AviationFuelToBeSettledSummary',
      opens: 'AviationFuelToBeSettled',
      key: 'OperationAviationOilSettleSum-View',
    },
    { title: 'route.freightSettlement', opens: 'FreightSettlementList', key: 'OperationFreightSettlementInfo-View' },
  ],
})

/**
 * The freight entry opens a menu and not a list, so it takes its key from that menu instead of
 * repeating the permissions, which could then differ.
 */
export const SettlementManagementHome = menuScreen({
  title: 'route.settlementManagement',
  cells: [
    { title: 'route.demurrageConfirmation', opens: 'Demurrage', key: 'OperationDemurrageConfirmation-View' },
    { title: 'route.invoiceConfirmation', opens: 'InvoiceConfirmation', key: 'OperationInvoiceConfirmation-View' },
    { title: 'route.freightSettlement', opens: 'FreightSettlement', key: FreightSettlement.keys },
    { title: 'route.aviationCoalRate', opens: 'AviationCoalRoute', key: 'OperationAviationCoalRateInfo-View' },
  ],
})
