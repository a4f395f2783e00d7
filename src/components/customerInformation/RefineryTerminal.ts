/*
 * Shows refinery terminals as a searchable list and a detail screen with a single page. Both
 * describe the same six fields, each in its own list of cells.
 */
import { refineryTerminalGetDetail, refineryTerminalGetPage } from '@/api/customers'
import { search } from '@/shared/lists/filters'
import { customerCard, customerList } from './customerList'
import { customerRecord, onePage } from './customerRecord'

/**
 * A field added here doesn't reach the detail screen by itself. The two lists also differ on
 * purpose of layout: the card puts the wharf before the berths and gives `refineryName` another
 * label.
 */
export const RefineryTerminal = customerList({
  title: 'route.refineryTerminal',
  fetchPage: refineryTerminalGetPage,
  filters: [search('zs.common.customerInformationSearch03')],
  card: customerCard(
    ['customerInformation.RefineryOilDepot', 'refineryName'],
    [
      ['customerInformation.OilTankCondition', 'tankSituation'],
      ['customerInformation.TotalTankCapacity', 'tankCapacity'],
      ['customerInformation.NameOfWharf', 'portName'],
      ['customerInformation.Berths', 'berthSituation'],
      ['customerInformation.AviationCoalProductionCapacity', 'jetFuelProduction'],
    ],
  ),
  opens: 'RefineryTerminalInfo',
})

/**
 * `onePage` is spread because it supplies the part of the description that other customer records
 * write out as `tabs`.
 */
export const RefineryTerminalInfo = customerRecord({
  title: 'route.refineryTerminalInfo',
  fetchRecord: refineryTerminalGetDetail,
  ...onePage([
    ['customerInformation.NameOfOilDepot', 'refineryName'],
    ['customerInformation.OilTankCondition', 'tankSituation'],
    ['customerInformation.TotalTankCapacity', 'tankCapacity'],
    ['customerInformation.Berths', 'berthSituation'],
    ['customerInformation.NameOfWharf', 'portName'],
    ['customerInformation.AviationCoalProductionCapacity', 'jetFuelProduction'],
  ]),
})
