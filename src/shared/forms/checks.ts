import type { Data } from '@/api/call'
import { joinWords, t, type MessageKey } from '@/lang'

/** A validation rule of a form, and its error text. */
export type Check<Form = Data> = readonly [fails: (form: Form) => unknown, text: () => string]

export const firstError = <Form>(form: Form, checks: readonly Check<Form>[]): string | undefined =>
  checks.find(([fails]) => fails(form))?.[1]()

/** Joins the words to an error text such as "Ship cannot be empty". */
export const errorText =
  (...words: MessageKey[]) =>
  (): string =>
    joinWords(...words.map(t))

const textOf = (value: unknown) => String(value ?? '')

const isBlank = (value: unknown): boolean => !textOf(value).trim()

export const isFilled = (value: unknown): boolean => textOf(value) !== ''

/** Digits only, so 0 or more. */
export const isWholeNumber = (value: unknown): boolean => /^\d+$/.test(textOf(value))

/** More than 0, with at most two decimals. */
export const isAmount = (value: unknown): boolean => /^\d+(\.\d{1,2})?$/.test(textOf(value)) && Number(value) > 0

export const required = (field: string, label: MessageKey): Check => [
  (record) => isBlank(record[field]),
  errorText(label, 'common.required'),
]

export const wholeNumber = (field: string, label: MessageKey): Check => [
  (record) => isFilled(record[field]) && !isWholeNumber(record[field]),
  errorText(label, 'common.geZero'),
]

/** An amount of money needs a currency too. */
export const cost = (field: string, label: MessageKey): readonly Check[] => [
  [(record) => isFilled(record[field]) && !isAmount(record[field]), errorText(label, 'common.gtZeroDigit')],
  [(record) => isFilled(record[field]) && isBlank(record.currencyId), errorText('common.currencyType', 'common.required')],
]
