/**
 * Calculates the sample amounts without the application's own functions. If those have a fault, their results differ
 * from the sample amounts.
 */

export const roundToCents = (amount: number): number => Math.round(amount * 100) / 100

/** The cost of a quantity, rounded to cents. */
export const cost = (price: number, quantity: number): number =>
  Math.round((Math.round(price * 1000) * quantity) / 10) / 100

/** Prices have up to three decimals. */
export const roundPrice = (amount: number): number => Math.round(amount * 1000) / 1000

export const total = (amounts: readonly number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100

export const percentageOf = (amount: number, percent: number): number =>
  Math.round((Math.round(amount * 100) * Math.round(percent * 10)) / 1000) / 100

/** Formats an amount with two decimals and thousands separators. */
export const formatMoney = (amount: number): string =>
  amount.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 })

const digits = '零壹贰叁肆伍陆柒捌玖'
const places = ['', '拾', '佰', '仟']

const thousands = (number: number) =>
  [...String(number)]
    .map((digit, place, all) => digits[Number(digit)] + (digit === '0' ? '' : places[all.length - place - 1]!))
    .join('')
    .replace(/零+/g, '零')
    .replace(/零$/, '')

/** Writes an amount below a hundred million in Chinese words, as on a bill. */
export function amountInWords(amount: number): string {
  const [whole, cents] = amount.toFixed(2).split('.').map(Number) as [number, number]
  const [high, low] = [Math.floor(whole / 10_000), whole % 10_000]
  const yuan = (high ? `${thousands(high)}万${low && low < 1000 ? '零' : ''}` : '') + thousands(low)
  if (!cents) return `${yuan}元整`
  const [tenths, hundredths] = [Math.floor(cents / 10), cents % 10]
  return `${yuan}元${tenths ? `${digits[tenths]}角` : '零'}${hundredths ? `${digits[hundredths]}分` : ''}`
}
