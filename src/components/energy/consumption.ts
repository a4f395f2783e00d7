/*
 * Turns the fuel figures of a voyage into labelled cells. The helpers put field names together
 * from a prefix and suffixes, and return functions that read the figures once they are given a
 * voyage. The figures come from voyage.oilInformation, and without it they show 0, whereas the
 * first three cells read fields of the voyage itself.
 */
import type { Data } from '@/api/call'
import type { Cell } from '@/shared/cells/lines'

/** One of the fuel figures of a voyage; a missing figure shows 0. */
const consumed = (field: string) => (voyage: Data) => voyage.oilInformation?.[field] || 0

/** The running time and the fuel consumption of an engine, as hours.minutes/quantity. */
const timeAndQuantity = (hours: string, minutes: string, quantity: string) => (voyage: Data) =>
  `${consumed(hours)(voyage)}.${consumed(minutes)(voyage)}/${consumed(quantity)(voyage)}`

/**
 * 'ballastLightOil' gives ballastLightOilTimeHour, ballastLightOilTimeMin and
 * ballastLightOilQuantity. With 12, 30 and 3.4 in them the cell shows 12.30/3.4, where 12.30 is 12
 * hours and 30 minutes, not a decimal number.
 */
const underWay = (condition: string) =>
  timeAndQuantity(`${condition}TimeHour`, `${condition}TimeMin`, `${condition}Quantity`)

/**
 * The number comes last in these names and is a word: 'Lo' and 'Two' give auxInOutLoHourTwo,
 * auxInOutLoMinTwo and auxInOutLoConsumeTwo.
 */
const auxiliary = (oil: string, number: string) =>
  timeAndQuantity(`auxInOut${oil}Hour${number}`, `auxInOut${oil}Min${number}`, `auxInOut${oil}Consume${number}`)

/**
 * Lo is a fixed part of these names: 'pump' gives pumpLoHour, pumpLoMin and pumpLoConsume.
 */
const other = (consumer: string) => timeAndQuantity(`${consumer}LoHour`, `${consumer}LoMin`, `${consumer}LoConsume`)

/** A voyage, and the fuel consumption of each engine. */
export const consumptionCells: Cell[] = [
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
  ['energy.message022', (voyage) => `${consumed('lightOilConsume')(voyage)}/${consumed('heavyOilConsume')(voyage)}`],
  ['energy.message023', consumed('lightToWeightRatio')],
  ['energy.message024', consumed('mainEngineOil')],
  ['energy.message025', consumed('auxiliaryEngineOil')],
]
