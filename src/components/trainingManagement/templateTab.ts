import type { Cell } from '@/shared/cells/lines'
import type { RecordTab } from '@/shared/records/sections'
import TemplateFile from './TemplateFile.vue'

/** The tab with the file of a completed form. The lines are below the file's name. */
export const templateTab = (...lines: Cell[]): RecordTab => ({
  title: 'trainingManagement.FileName',
  sections: [{ component: TemplateFile, props: { lines } }],
})
