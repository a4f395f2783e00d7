/** What stands in place of an absent value. */
export const emptyTxt = '--'

export type Amount = number | string | null | undefined

/** The rounded amount with separators. The minus sign stays even if an amount below 0 rounds to 0. */
export function moneyFormat(amount: Amount, decimals = 2): string {
  const parsed = Number(String(amount ?? 0).replace(/[$,]/g, ''))
  const value = Number.isNaN(parsed) ? 0 : parsed
  const rounded = roundTo(Math.abs(value), decimals).replace(/\B(?=(\d{3})+\.)/g, ',')
  return `${value < 0 ? '-' : ''}${rounded}`
}

/** A number with so many decimals, halves away from zero, as they stand in the decimal notation. */
export function roundTo(amount: Amount, decimals: number): string {
  const value = Number(amount ?? 0)
  if (!Number.isFinite(value)) return (0).toFixed(decimals)
  const shifted = Math.round(shift(Math.abs(value), decimals))
  const text = shift(shifted, -decimals).toFixed(decimals)
  return value < 0 && Number(text) !== 0 ? `-${text}` : text
}

function shift(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}

/**
 * An amount as its decimal digits stand, without the error of fractions: 1.425 is 1425 thousandths. An absent
 * amount is 0, and "5,000" is a number; what can't be read as one has no digits.
 */
function digitsOf(amount: Amount): { units: bigint; decimals: number } | undefined {
  const text = String(amount ?? '').replaceAll(',', '').trim() || '0'
  const value = Number(text)
  if (!Number.isFinite(value)) return undefined
  const [digits, exponent = '0'] = (/^[-+]?[\d.]+$/.test(text) ? text : String(value)).split('e')
  const [whole, fraction = ''] = digits!.split('.')
  const decimals = fraction.length - Number(exponent)
  const units = BigInt(`${whole}${fraction}`)
  return decimals < 0 ? { units: units * 10n ** BigInt(-decimals), decimals: 0 } : { units, decimals }
}

const valueOf = (units: bigint, decimals: number): number => Number(`${units}e${-decimals}`)

/** The exact sum of amounts; no number if one of them is none. */
export function sum(amounts: readonly Amount[]): number {
  const parts = amounts.map(digitsOf)
  const decimals = Math.max(0, ...parts.map((part) => part?.decimals ?? 0))
  let units = 0n
  for (const part of parts) {
    if (!part) return NaN
    units += part.units * 10n ** BigInt(decimals - part.decimals)
  }
  return valueOf(units, decimals)
}

/** The exact product of amounts, such as quantity, price and rate: `roundTo` then rounds what stands on paper. */
export function product(...factors: Amount[]): number {
  let units = 1n
  let decimals = 0
  for (const factor of factors) {
    const part = digitsOf(factor)
    if (!part) return NaN
    units *= part.units
    decimals += part.decimals
  }
  return valueOf(units, decimals)
}
