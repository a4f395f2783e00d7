/*
 * Building blocks for record screens: a remarks section and a tab that hands its lines to the
 * template file component.
 */
import type { Cell } from '@/shared/cells/lines'
import { asSent } from '@/shared/cells/values'
import { remark, type RecordTab } from '@/shared/records/sections'
import TemplateFile from './TemplateFile.vue'

export const remarks = remark(asSent('remarks'), 'notice.remarks')

/**
 * A call without arguments passes an empty array as `lines`.
 */
export const templateTab = (...lines: Cell[]): RecordTab => ({
  title: 'trainingManagement.FileName',
  sections: [{ component: TemplateFile, props: { lines } }],
})
