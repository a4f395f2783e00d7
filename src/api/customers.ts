import { reads } from './call'

const refineryTerminals = '/operationRefineryTerminalInfo/query'
const refineryAbilities = '/operationRefineryAbilityInfo/query'

export const refineryTerminalGetPage = reads(`${refineryTerminals}/getPage`)

export const coastalRefineryGetPage = reads(`${refineryAbilities}/getPage`)
export const coastalRefineryGetStatistics = reads(`${refineryAbilities}/getStatistics`)
