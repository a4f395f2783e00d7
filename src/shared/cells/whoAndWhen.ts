import type { Cell } from './lines'
import { day, type Value } from './values'

type WhoAndWhen = readonly [Cell, Cell]

/** Who made a record, and when. */
export const maker = (name: Value = 'preparedBy', date: Value = 'formDate'): WhoAndWhen => [
  ['word.preparedBy', name],
  ['word.preparationDate', date],
]

/** Who applied for something. */
export const applicant = (name: Value, date: Value = 'applyDate'): WhoAndWhen => [
  ['word.applicant', name],
  ['word.applicationDate', date],
]

/** Who reported something. */
export const reporter = (name: Value = 'reporter', date: Value = day('reportDate')): WhoAndWhen => [
  ['word.reportedBy', name],
  ['word.reportDate', date],
]
