import type { Data } from '@/api/call'
import type { Cell } from '@/shared/cells/lines'

/** What a voyage burnt; a voyage without figures shows 0. */
const burnt = (field: string) => (voyage: Data) => voyage.oilInformation?.[field] || 0

/** How long something ran and what it burnt: hours.minutes/quantity. */
const running = (hours: string, minutes: string, quantity: string) => (voyage: Data) =>
  `${burnt(hours)(voyage)}.${burnt(minutes)(voyage)}/${burnt(quantity)(voyage)}`

const underWay = (condition: string) =>
  running(`${condition}TimeHour`, `${condition}TimeMin`, `${condition}Quantity`)

const auxiliary = (oil: string, number: string) =>
  running(`auxInOut${oil}Hour${number}`, `auxInOut${oil}Min${number}`, `auxInOut${oil}Consume${number}`)

const other = (consumer: string) => running(`${consumer}LoHour`, `${consumer}LoMin`, `${consumer}LoConsume`)

/** A voyage, and what each engine burnt on it. */
export const consumption: Cell[] = [
  ['word.route', 'voyageLine'],
  ['word.voyageStart', 'voyageStartTime'],
  ['word.voyageEnd', 'voyageEndTime'],
  ['energy.ballastLightOil', underWay('ballastLightOil')],
  ['energy.ladenLightOil', underWay('fullLoadLightOil')],
  ['energy.ballastHeavyOil', underWay('ballastHeavyOil')],
  ['energy.ladenHeavyOil', underWay('fullLoadHeavyOil')],
  ['energy.auxiliary1LightOil', auxiliary('Lo', 'One')],
  ['energy.auxiliary2LightOil', auxiliary('Lo', 'Two')],
  ['energy.auxiliary3LightOil', auxiliary('Lo', 'Three')],
  ['energy.auxiliary4LightOil', auxiliary('Lo', 'Four')],
  ['energy.auxiliary5LightOil', auxiliary('Lo', 'Five')],
  ['energy.auxiliary1HeavyOil', auxiliary('Mazout', 'One')],
  ['energy.auxiliary2HeavyOil', auxiliary('Mazout', 'Two')],
  ['energy.auxiliary3HeavyOil', auxiliary('Mazout', 'Three')],
  ['energy.auxiliary4HeavyOil', auxiliary('Mazout', 'Four')],
  ['energy.auxiliary5HeavyOil', auxiliary('Mazout', 'Five')],
  ['energy.boilerLightOil', other('boiler')],
  ['energy.cargoPumpsLightOil', other('pump')],
  ['energy.inertGasLightOil', other('inertGasGenerator')],
  ['energy.lightAndHeavyOilUsed', (voyage) => `${burnt('lightOilConsume')(voyage)}/${burnt('heavyOilConsume')(voyage)}`],
  ['energy.lightHeavyOilRatio', burnt('lightToWeightRatio')],
  ['energy.mainEngineLubeOil', burnt('mainEngineOil')],
  ['energy.auxiliaryEngineLubeOil', burnt('auxiliaryEngineOil')],
]
