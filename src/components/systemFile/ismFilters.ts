import { ismYesNoOptions } from '@/api/systemFile'
import type { MessageKey } from '@/lang'
import { chips, type Filter } from '@/shared/lists/filters'

/** Finds the documents that are forms to be filled in and passed on, or those that aren't. */
export const inUse = (title: MessageKey): Filter => chips('fileTemplateType', title, ismYesNoOptions)
