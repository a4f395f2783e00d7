/*
 * Holds the read calls for cargo owners, terminals, refineries and airports. A section's base path
 * is joined to an action name once, at import, and reads turns the result into the exported call.
 * The airport section also feeds its year call into an option list.
 */
import { reads } from './call'
import { optionList } from './optionList'

/**
 * The bases have no trailing slash, because the templates below add it: this one gives
 * /operationShipperInfo/query/getPage.
 */
const owners = '/operationShipperInfo/query'
const ownersTerminals = '/operationShipperDockDepotInfo/query'
const refineryTerminals = '/operationRefineryTerminalInfo/query'
const refineryOffices = '/operationRefineryOfficeInfo/query'
const airports = '/operationAirportCoalOilInfo/query'
const refineryAbilities = '/operationRefineryAbilityInfo/query'

export const cargoOwnerGetPage = reads(`${owners}/getPage`)
export const cargoOwnerGetDetail = reads(`${owners}/getDetail`)

export const terminalOilDepotGetPage = reads(`${ownersTerminals}/getPage`)
export const terminalOilDepotGetDetail = reads(`${ownersTerminals}/getDetail`)

export const refineryTerminalGetPage = reads(`${refineryTerminals}/getPage`)
export const refineryTerminalGetDetail = reads(`${refineryTerminals}/getDetail`)

export const refineryOfficeGetPage = reads(`${refineryOffices}/getPage`)
export const refineryOfficeGetDetail = reads(`${refineryOffices}/getDetail`)

export const airportAviationCoalGetPage = reads(`${airports}/getPage`)
export const airportAviationCoalGetDetail = reads(`${airports}/getDetail`)
export const airportAviationCoalGetYearList = reads(`${airports}/getYearList`)
/**
 * One field serves as both label and value, so a row with years 2024 gives the option 2024 with
 * the value 2024.
 */
export const airportAviationCoalYearOptions = optionList(airportAviationCoalGetYearList, {
  text: 'years',
  value: 'years',
  first: 'notice.noticeTypeAll',
  params: () => ({}),
})

export const coastalRefineryGetPage = reads(`${refineryAbilities}/getPage`)
export const coastalRefineryGetDetail = reads(`${refineryAbilities}/getDetail`)
export const coastalRefineryGetStatistics = reads(`${refineryAbilities}/getStatistics`)
