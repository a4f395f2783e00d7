import type { Data } from '@/api/call'
import { inLanguage, t, type MessageKey } from '@/lang'
import { emptyTxt, moneyFormat, roundTo } from '@/utils/numbers'

/**
 * What a cell shows of a record: the name of a field, or a function. A named field that is absent,
 * empty or the number 0 shows "--".
 */
export type Value = string | ((record: Data) => unknown)

export function valueOf(record: Data, value: Value): string {
  const found = typeof value === 'function' ? value(record) : record?.[value]
  return found || (found === 0 && typeof value === 'function') ? String(found) : emptyTxt
}

/** The field as it is, with a 0 that counts as a figure. */
export const figure = (field: string) => (record: Data) => record[field]

/** The field in the current language, or as sent where it has no English twin. */
export const twin = (field: string) => (record: Data) => inLanguage(record, field) || ''

export const firstOf =
  (...values: Value[]) =>
  (record: Data) =>
    values.map((value) => (typeof value === 'function' ? value(record) : record[value])).find(Boolean)

/** Several values in one cell; those that are missing leave no gap. */
export const joined =
  (separator: string, ...fields: string[]) =>
  (record: Data) =>
    fields
      .map((field) => record[field])
      .filter(Boolean)
      .join(separator)

export const day = (field: string) => (record: Data) => String(record[field] ?? '').slice(0, 10)

export const withUnit = (field: string, unit: string) => (record: Data) =>
  record[field] || record[field] === 0 ? `${record[field]}${unit}` : ''

export const money =
  (field: string, currency: (record: Data) => string = () => '') =>
  (record: Data) =>
    `${moneyFormat(record[field])} ${currency(record)}`.trim()

export const rounded =
  (field: string, decimals = 2) =>
  (record: Data) =>
    roundTo(record[field], decimals)

export const yesNo =
  (isTrue: (record: Data) => unknown): ((record: Data) => string) =>
  (record) =>
    t(isTrue(record) ? 'common.yes' : 'common.no')

/** A code's text. */
export const named =
  (field: string, texts: Readonly<Record<string, MessageKey>>) =>
  (record: Data): string => {
    const key = texts[record[field]]
    return key ? t(key) : ''
  }

/** How many ids a list such as "12,15,19" holds. */
export const idCount = (ids: unknown): number => (ids ? String(ids).split(',').length : 0)
