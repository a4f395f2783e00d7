/*
 * Builds a menu of customer screens from cells with named properties, so their order within a cell
 * doesn't matter. The names to open mix capitals, and screens.ts exports RefineryTerminal and
 * CoastalRefinery in exactly the form used here.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

export const customerInformationHome = menuScreen({
  title: 'route.customerInformation',
  cells: [
    { title: 'route.cargoOwnerDetails', opens: 'cargoOwnerDetails', key: 'OperationShipperInfo-View' },
    { title: 'route.cargoRelatedTerminalOilDepot', opens: 'TerminalOilDepot', key: 'OperationShipperDockDepotInfo-View' },
    { title: 'route.refineryTerminal', opens: 'RefineryTerminal', key: 'OperationRefineryTerminalInfo-View' },
    { title: 'route.refineryOffice', opens: 'refineryOffice', key: 'OperationRefineryOfficeInfo-View' },
    { title: 'route.airportAviationCoal', opens: 'AirportAviationCoal', key: 'OperationAirportCoalOilInfo-View' },
    { title: 'route.coastalRefinery', opens: 'CoastalRefinery', key: 'OperationRefineryAbilityInfo-View' },
  ],
})
