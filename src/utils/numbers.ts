/** What stands in place of an absent value. */
export const emptyTxt = '--'

export const moneyFormat = (amount: number | string | null | undefined): string => grouped(amount, 2)
export const moneyFormatFour = (amount: number | string | null | undefined): string => grouped(amount, 4)

function grouped(amount: number | string | null | undefined, decimals: number): string {
  const parsed = Number(String(amount ?? 0).replace(/[$,]/g, ''))
  const value = Number.isNaN(parsed) ? 0 : parsed
  const scale = 10 ** decimals
  // The small addend absorbs the error with which fractions such as 1.005 are held.
  const units = Math.floor(Math.abs(value) * scale + 0.50000000001)
  const whole = String(Math.floor(units / scale)).replace(/\B(?=(\d{3})+$)/g, ',')
  return `${value < 0 ? '-' : ''}${whole}.${String(units % scale).padStart(decimals, '0')}`
}

/** A number with so many decimals, halves away from zero, as they stand in the decimal notation. */
export function roundTo(amount: number | string | null | undefined, decimals: number): string {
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
