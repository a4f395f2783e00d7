import type { Data } from '@/api/call'
import { codeRow, type CodeList } from '@/api/codes'
import { localizedField, language, t, type MessageKey } from '@/lang'
import { idsIn } from '@/utils/idsIn'
import { emptyTxt, moneyFormat, roundTo } from '@/utils/numbers'

/** In English a ship goes by its English name, wherever the server sends one. */
const fieldOf = (record: Data, field: string) => (field === 'vesselName' ? localizedField(record, field) : record?.[field])

/**
 * What a cell shows of a record: the name of a field, or a function. A named field that is absent,
 * empty or the number 0 shows "--", and so does a function that gives nothing, or a sum that is no number.
 */
export type Value = string | ((record: Data) => unknown)

export function valueOf(record: Data, value: Value): string {
  const shown = typeof value === 'function' ? value(record) : fieldOf(record, value) || undefined
  return Number.isNaN(shown) ? emptyTxt : String(shown ?? emptyTxt)
}

/** What no record tells yet. */
export const unknown: Value = () => undefined

/** The field with a 0 that counts as a figure. */
export const numeric = (field: string) => (record: Data) => record[field] === '' ? undefined : record[field]

/** The field exactly as it came; an absent one leaves the place empty. */
export const raw = (field: string) => (record: Data) => fieldOf(record, field) ?? ''

/** The field in the current language alone: the other one never steps in. `none` stands for a missing English text. */
export const localizedStrict = (field: string, none?: string) => (record: Data) =>
  language() === 'en' ? record[`${field}En`] || none : record[field] || undefined

/** The same where a missing English text leaves the place empty. */
export const localizedOrEmpty = (field: string) => localizedStrict(field, '')

/** The first of several fields that is filled. */
export const firstOf =
  (...fields: string[]) =>
  (record: Data) =>
    fields.map((field) => record[field]).find(Boolean)

/** Several fields in one cell; those that are empty leave no gap. */
export const joined =
  (separator: string, ...fields: string[]) =>
  (record: Data) =>
    fields
      .map((field) => record[field])
      .filter(Boolean)
      .join(separator) || undefined

/** A date without its time. */
export const day = (field: string) => (record: Data) => String(record[field] ?? '').slice(0, 10) || undefined

export const withUnit = (field: string, unit: string) => (record: Data) =>
  record[field] || record[field] === 0 ? `${record[field]}${unit}` : undefined

export const money =
  (field: string, currency: (record: Data) => string = () => '') =>
  (record: Data) =>
    `${moneyFormat(record[field])} ${currency(record)}`.trim()

export const rounded =
  (field: string, decimals = 2) =>
  (record: Data) =>
    roundTo(record[field], decimals)

export const yesNo = (isTrue: (record: Data) => unknown) => (record: Data) =>
  t(isTrue(record) ? 'common.yes' : 'common.no')

/** A code's text. */
export const enumText = (field: string, texts: Readonly<Record<string, MessageKey>>) => (record: Data) => {
  const key = texts[record[field]]
  return key && t(key)
}

/** The text of a code from the company's own list, which is Chinese in both languages. */
export const codeText = (list: CodeList, field: string) => (record: Data) =>
  codeRow(list, record[field], record.compId)?.parameterValue || undefined

/** The number of files; none shows 0. Some records bring it in a field of its own. */
export const numberOfFiles =
  (field = 'appendixIds', counted?: string) =>
  (record: Data) =>
    counted ? record[counted] || 0 : idsIn(record[field]).length
