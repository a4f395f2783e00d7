/*
 * Holds the English texts for records about cargo owners, terminals, refineries and airports. The
 * object splits into field labels, page titles under route and search hints under zs.common. The
 * Chinese module is imported as a type, so it serves the compile-time check and adds nothing at
 * run time.
 */
import type zh from '../../zh/areas/customerInformation'
import type { EnglishOf } from '../../keys'

/**
 * Under route, a list title is paired with a detail title whose key adds Info, as in
 * refineryOffice and refineryOfficeInfo; change the two together. The unit in tjFont04 means ten
 * thousand tonnes, so a figure of 25 beside it reads as 250,000 t.
 */
export default {
  customerInformation: {
    RefineryOilDepot: 'Refinery',
    OilTankCondition: 'Tanks',
    TotalTankCapacity: 'Total tank capacity',
    NameOfWharf: 'Terminal',
    Berths: 'Berths',
    AviationCoalProductionCapacity: 'Jet fuel capacity',
    RefineryOffice: 'Refinery',
    region: 'Region',
    ProcessingCapacity: 'Processing capacity',
    ExpansionAddition: 'Added by expansion',
    remarks: 'Remarks',
    tjFont01: 'Total',
    tjFont02: 'Capacity',
    tjFont03: 'Expansion',
    tjFont04: '×10⁴ t',
  },
  route: {
    customerInformation: 'Customer information',
    cargoOwnerDetails: 'List of cargo owner details',
    cargoOwnerDetailsInfo: 'Owner details',
    cargoRelatedTerminalOilDepot: 'List of cargo owners relevant terminal oil depots',
    cargoRelatedTerminalOilDepotInfo: 'Cargo owners terminal details',
    refineryTerminal: 'List of refinery Wharf',
    refineryTerminalInfo: 'List of refinery Wharf details',
    refineryOffice: 'Refinery Office',
    refineryOfficeInfo: 'Refinery Office details',
    airportAviationCoal: 'Airport aviation coal demand and refueling volume',
    airportAviationCoalInfo: 'Airport aviation coal demand and refueling volume details',
    coastalRefinery: 'Processing capacity of coastal refineries',
    coastalRefineryInfo: 'Processing capacity of coastal refineries details',
  },
  zs: {
    common: {
      customerInformationSearch01: 'Cargo owner',
      customerInformationSearch02: 'Oil depot or terminal',
      customerInformationSearch03: 'Refinery or terminal',
      customerInformationSearch04: 'Office or refinery',
      customerInformationSearch05: 'Refinery office or region',
    },
  },
} satisfies EnglishOf<typeof zh>
