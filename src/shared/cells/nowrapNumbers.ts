import { h, type VNode } from 'vue'

/** Matches "2026-12-17", "1,234.50" or "BX-20261219-3": letters, digits and punctuation, with at least one digit. */
const numbers = /(?<![\w.,:/+-])(?=[\w.,:/+-]{5,20}(?![\w.,:/+-]))[a-z_.,:/+-]*\d[\w.,:/+-]*/gi

/**
 * The numbers and dates that mustn't be split between two lines. Those under 5 characters are never split, and those
 * over 20 have to be, because they may be longer than a line.
 */
export const numbersIn = (text: string): string[] => text.match(numbers) ?? []

/**
 * A text whose numbers and dates are never split between two lines. Browsers break "2026-12-17" after a hyphen, and
 * with `overflow-wrap: anywhere` they break any number.
 */
export function NowrapNumbers(props: { text: string }): VNode | string {
  // The server may send a title that is a number.
  const text = String(props.text)
  const matches = numbersIn(text)
  if (!matches.length) return text
  const nowrap = (number: string) => h('span', { class: 'nowrap' }, number)
  if (matches[0] === text) return nowrap(text)
  const rest = text.split(numbers)
  return h('span', rest.flatMap((part, index) => (index < matches.length ? [part, nowrap(matches[index]!)] : part)))
}
