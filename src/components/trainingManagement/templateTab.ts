import type { Cell } from '@/shared/cells/lines'
import type { RecordTab } from '@/shared/records/sections'
import TemplateFile from './TemplateFile.vue'

/** The tab with the form that was filled in; the lines stand under its name. */
export const templateTab = (...lines: Cell[]): RecordTab => ({
  title: 'trainingManagement.FileName',
  sections: [{ component: TemplateFile, props: { lines } }],
})
