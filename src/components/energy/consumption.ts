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
  ['energy.message0221', 'voyageLine'],
  ['energy.message03', 'voyageStartTime'],
  ['energy.message04', 'voyageEndTime'],
  ['energy.message05', underWay('ballastLightOil')],
  ['energy.message06', underWay('fullLoadLightOil')],
  ['energy.message07', underWay('ballastHeavyOil')],
  ['energy.message08', underWay('fullLoadHeavyOil')],
  ['energy.message09', auxiliary('Lo', 'One')],
  ['energy.message010', auxiliary('Lo', 'Two')],
  ['energy.message011', auxiliary('Lo', 'Three')],
  ['energy.message012', auxiliary('Lo', 'Four')],
  ['energy.message013', auxiliary('Lo', 'Five')],
  ['energy.message014', auxiliary('Mazout', 'One')],
  ['energy.message015', auxiliary('Mazout', 'Two')],
  ['energy.message016', auxiliary('Mazout', 'Three')],
  ['energy.message017', auxiliary('Mazout', 'Four')],
  ['energy.message018', auxiliary('Mazout', 'Five')],
  ['energy.message019', other('boiler')],
  ['energy.message020', other('pump')],
  ['energy.message021', other('inertGasGenerator')],
  ['energy.message022', (voyage) => `${burnt('lightOilConsume')(voyage)}/${burnt('heavyOilConsume')(voyage)}`],
  ['energy.message023', burnt('lightToWeightRatio')],
  ['energy.message024', burnt('mainEngineOil')],
  ['energy.message025', burnt('auxiliaryEngineOil')],
]
