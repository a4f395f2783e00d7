import type { Data } from '@/api/call'
import { codeRow, type CodeList } from '@/api/codes'
import { localizedField, language, t, type MessageKey } from '@/lang'
import { idsIn } from '@/utils/idsIn'
import { isSet } from '@/utils/isSet'
import { emptyTxt, moneyFormat, roundTo } from '@/utils/numbers'

/** The name of a ship is always shown in the current language. */
const fieldOf = (record: Data, field: string) => (field === 'vesselName' ? localizedField(record, field) : record?.[field])

/**
 * The value of a cell: the name of a field, or a function of the record. "--" is shown for a field that is absent, empty
 * or 0, and for a function that returns null, undefined or NaN.
 */
export type Value = string | ((record: Data) => unknown)

export function valueOf(record: Data, value: Value): string {
  const shown = typeof value === 'function' ? value(record) : fieldOf(record, value) || undefined
  return Number.isNaN(shown) ? emptyTxt : String(shown ?? emptyTxt)
}

/** For a cell that the server has no value for yet. It shows "--". */
export const noValue: Value = () => undefined

/** A field with a number: 0 is shown as 0, not as "--". */
export const numeric = (field: string) => (record: Data) => record[field] === '' ? undefined : record[field]

/** The unformatted field: 0 is shown as 0, and an absent field is empty. The name of a ship is still localized. */
export const raw = (field: string) => (record: Data) => fieldOf(record, field) ?? ''

/** The field in the current language. If there is no English text, the cell stays empty. */
export const localizedOrEmpty = (field: string) => (record: Data) =>
  language() === 'en' ? record[`${field}En`] || '' : record[field] || undefined

/** The first of several fields that isn't empty. */
export const firstOf =
  (...fields: string[]) =>
  (record: Data) => {
    const filled = fields.find((field) => record[field])
    return filled && record[filled]
  }

/** The name of a record's status. The server can send it in one field for the card, and in the other for the record. */
export const statusText = firstOf('statusName', 'statusFlagName')

/** Several fields in one cell, without the empty ones. */
export const joined =
  (separator: string, ...fields: string[]) =>
  (record: Data) =>
    fields
      .map((field) => record[field])
      .filter(Boolean)
      .join(separator) || undefined

/** A date without its time. */
export const dateOnly = (field: string) => (record: Data) => String(record[field] ?? '').slice(0, 10) || undefined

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

export const yesNo = (flagOf: (record: Data) => unknown) => (record: Data) =>
  t(isSet(flagOf(record)) ? 'common.yes' : 'common.no')

/** The text of a code from a fixed list. */
export const enumText = (field: string, texts: Readonly<Record<string, MessageKey>>) => (record: Data) => {
  const key = texts[record[field]]
  return key && t(key)
}

/** The text of a code from the company's own list. It is Chinese in both languages. */
export const codeText = (list: CodeList, field: string) => (record: Data) =>
  codeRow(list, record[field], record.compId)?.parameterValue || undefined

/** The number of files. `counted` is the field with this number, if the record has one. */
export const numberOfFiles =
  (field = 'appendixIds', counted?: string) =>
  (record: Data) =>
    counted ? record[counted] || 0 : idsIn(record[field]).length
