/** Shown in place of a missing value. */
export const emptyTxt = '--'

export type Amount = number | string | null | undefined

/** Reads an amount such as "1,234.50". A missing amount is 0. NaN if the text is no number. */
export const toNumber = (amount: Amount): number => Number(String(amount ?? '').replaceAll(',', ''))

/** Formats an amount as "1,234.50". A negative amount that rounds to 0 keeps its minus sign. */
export function moneyFormat(amount: Amount, decimals = 2): string {
  const parsed = Number(String(amount ?? 0).replace(/[$,]/g, ''))
  const value = Number.isNaN(parsed) ? 0 : parsed
  const rounded = roundTo(Math.abs(value), decimals).replace(/\B(?=(\d{3})+\.)/g, ',')
  return `${value < 0 ? '-' : ''}${rounded}`
}

/**
 * Rounds the decimal notation, with halves away from zero: 1.005 becomes "1.01", while `toFixed` gives "1.00". Returns
 * "--" if the amount is no number, such as the sum of lines of which one has no readable price.
 */
export function roundTo(amount: Amount, decimals: number): string {
  const value = toNumber(amount)
  if (!Number.isFinite(value)) return emptyTxt
  const shifted = Math.round(shift(Math.abs(value), decimals))
  const text = shift(shifted, -decimals).toFixed(decimals)
  return value < 0 && Number(text) !== 0 ? `-${text}` : text
}

/** Moves the decimal point without the rounding errors of a multiplication. */
function shift(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}

/**
 * Reads an amount as an integer and a number of decimals, to calculate without rounding errors: 1.425 is 1425 with 3
 * decimals. A missing amount is 0. Undefined if the text is no number.
 */
function parseAmount(amount: Amount): { units: bigint; decimals: number } | undefined {
  const value = toNumber(amount)
  if (!Number.isFinite(value)) return undefined
  const text = String(amount ?? '').replaceAll(',', '').trim() || '0'
  const [digits, exponent = '0'] = (/^[-+]?[\d.]+$/.test(text) ? text : String(value)).split('e')
  const [whole, fraction = ''] = digits!.split('.')
  const decimals = fraction.length - Number(exponent)
  const units = BigInt(`${whole}${fraction}`)
  return decimals < 0 ? { units: units * 10n ** BigInt(-decimals), decimals: 0 } : { units, decimals }
}

const fromUnits = (units: bigint, decimals: number): number => Number(`${units}e${-decimals}`)

/** The sum without rounding errors. NaN if an amount is no number. */
export function sum(amounts: readonly Amount[]): number {
  const parts = amounts.map(parseAmount)
  const decimals = Math.max(0, ...parts.map((part) => part?.decimals ?? 0))
  let units = 0n
  for (const part of parts) {
    if (!part) return NaN
    units += part.units * 10n ** BigInt(decimals - part.decimals)
  }
  return fromUnits(units, decimals)
}

/** The product without rounding errors, for instance of quantity, price and rate. NaN if a factor is no number. */
export function product(...factors: Amount[]): number {
  let units = 1n
  let decimals = 0
  for (const factor of factors) {
    const part = parseAmount(factor)
    if (!part) return NaN
    units *= part.units
    decimals += part.decimals
  }
  return fromUnits(units, decimals)
}
