import type { Data } from '@/api/call'
import { joinWords, t, type MessageKey } from '@/lang'

/** What a form demands, and the text that says so when it isn't met. */
export type Check<Form = Data> = readonly [fails: (form: Form) => unknown, text: () => string]

/** The text of the first check that fails; the order of the checks is the order in which the user hears of them. */
export const firstError = <Form>(form: Form, checks: readonly Check<Form>[]): string | undefined =>
  checks.find(([fails]) => fails(form))?.[1]()

/** "Ship cannot be empty" */
export const errorText =
  (...words: MessageKey[]) =>
  (): string =>
    joinWords(...words.map(t))

const textOf = (value: unknown) => String(value ?? '')

/** Nothing but blanks counts as nothing. */
const isBlank = (value: unknown): boolean => !textOf(value).trim()

export const isFilled = (value: unknown): boolean => textOf(value) !== ''

/** 0 or more, in digits alone. */
export const isWholeNumber = (value: unknown): boolean => /^\d+$/.test(textOf(value))

/** More than 0, with two decimals at most. */
export const isAmount = (value: unknown): boolean => /^\d+(\.\d{1,2})?$/.test(textOf(value)) && Number(value) > 0

// The usual demands on a field

export const required = (field: string, label: MessageKey): Check => [
  (record) => isBlank(record[field]),
  errorText(label, 'common.required'),
]

export const wholeNumber = (field: string, label: MessageKey): Check => [
  (record) => isFilled(record[field]) && !isWholeNumber(record[field]),
  errorText(label, 'common.geZero'),
]

/** A sum of money, which needs a currency beside it. */
export const cost = (field: string, label: MessageKey): readonly Check[] => [
  [(record) => isFilled(record[field]) && !isAmount(record[field]), errorText(label, 'common.gtZeroDigit')],
  [(record) => isFilled(record[field]) && isBlank(record.currencyId), errorText('common.currencyType', 'common.required')],
]
