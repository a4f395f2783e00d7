import { h, type VNode } from 'vue'

/** "2026-12-17", "1,234.50" or "BX-20261219-3": letters, digits and what joins them, with a digit among them. */
const numbers = /(?<![\w.,:/+-])(?=[\w.,:/+-]{5,20}(?![\w.,:/+-]))[a-z_.,:/+-]*\d[\w.,:/+-]*/gi

/**
 * The numbers and dates in a text that a line could end in. Shorter ones than 5 characters always fit in their place,
 * and longer ones than 20 may not fit in a line.
 */
export const numbersIn = (text: string): string[] => text.match(numbers) ?? []

/**
 * A text in which no line ends within a number or a date. Browsers break "2026-12-17" after each hyphen, and any
 * number where long words may break.
 */
export function NowrapNumbers(props: { text: string }): VNode | string {
  // The server may send a title that is a number.
  const text = String(props.text)
  const found = numbersIn(text)
  if (!found.length) return text
  const nowrap = (number: string) => h('span', { class: 'nowrap' }, number)
  if (found[0] === text) return nowrap(text)
  const between = text.split(numbers)
  return h('span', between.flatMap((part, index) => (index < found.length ? [part, nowrap(found[index]!)] : part)))
}
