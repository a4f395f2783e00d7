/*
 * Shows terminals and oil depots as a searchable list and a detail screen with a single page. The
 * name and five further fields appear on both.
 */
import { terminalOilDepotGetDetail, terminalOilDepotGetPage } from '@/api/customers'
import { search } from '@/shared/lists/filters'
import { customerCard, customerList } from './customerList'
import { customerRecord, onePage } from './customerRecord'

/**
 * The first argument of `customerCard` is the heading and the second holds the lines under it.
 * `opens` must stay the route of the detail screen below.
 */
export const TerminalOilDepot = customerList({
  title: 'route.cargoRelatedTerminalOilDepot',
  fetchPage: terminalOilDepotGetPage,
  filters: [search('zs.common.customerInformationSearch02')],
  card: customerCard(
    ['customerInformation.NameOfOilDepot', 'terminalName'],
    [
      ['customerInformation.OilTankCondition', 'tankSituation'],
      ['customerInformation.TotalTankCapacity', 'tankCapacity'],
      ['customerInformation.NameOfWharf', 'portName'],
      ['customerInformation.Berths', 'berthSituation'],
      ['customerInformation.RelatedCustomers', 'customer'],
    ],
  ),
  opens: 'TerminalOilDepotInfo',
})

/**
 * The cells repeat those of the card with the berths before the wharf, so a renamed server field
 * has to be changed in both places.
 */
export const TerminalOilDepotInfo = customerRecord({
  title: 'route.cargoRelatedTerminalOilDepotInfo',
  fetchRecord: terminalOilDepotGetDetail,
  ...onePage([
    ['customerInformation.NameOfOilDepot', 'terminalName'],
    ['customerInformation.OilTankCondition', 'tankSituation'],
    ['customerInformation.TotalTankCapacity', 'tankCapacity'],
    ['customerInformation.Berths', 'berthSituation'],
    ['customerInformation.NameOfWharf', 'portName'],
    ['customerInformation.RelatedCustomers', 'customer'],
  ]),
})
