/*
 * Builds a menu of customer screens from triples of a title key, the name that the cell opens and
 * a key ending in -View. Position alone tells the three strings apart.
 */
import { menu } from '@/shared/menus/menu'

export const customerInformationHome = menu({
  title: 'route.customerInformation',
  cells: [
    ['route.cargoOwnerDetails', 'cargoOwnerDetails', 'OperationShipperInfo-View'],
    ['route.cargoRelatedTerminalOilDepot', 'TerminalOilDepot', 'OperationShipperDockDepotInfo-View'],
    ['route.refineryTerminal', 'RefineryTerminal', 'OperationRefineryTerminalInfo-View'],
    ['route.refineryOffice', 'refineryOffice', 'OperationRefineryOfficeInfo-View'],
    ['route.airportAviationCoal', 'AirportAviationCoal', 'OperationAirportCoalOilInfo-View'],
    ['route.coastalRefinery', 'CoastalRefinery', 'OperationRefineryAbilityInfo-View'],
  ],
})
