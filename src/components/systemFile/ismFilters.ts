import { ismYesNoOptions } from '@/api/systemFile'
import type { MessageKey } from '@/lang'
import { chips, dateRange, type Filter } from '@/shared/lists/filters'

/** Two days in the filter sheet; one that is left empty is sent empty. */
export const days = (from: string, to: string, title: MessageKey): Filter =>
  dateRange(from, to, { title, emptied: 'clears' })

/** Whether a document is a form that is filled in and passed on. */
export const inUse = (title: MessageKey): Filter => chips('fileTemplateType', title, ismYesNoOptions)
