import { ismYesNoOptions } from '@/api/systemFile'
import type { MessageKey } from '@/lang'
import { chips, type Filter } from '@/shared/lists/filters'

/** Whether a document is a form that is filled in and passed on. */
export const inUse = (title: MessageKey): Filter => chips('fileTemplateType', title, ismYesNoOptions)
