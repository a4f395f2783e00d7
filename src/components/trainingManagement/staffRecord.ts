import type { Cell } from '@/shared/records/lines'
import { remark, type RecordTab } from '@/shared/records/sections'
import { asSent } from '@/shared/records/values'
import TemplateFile from './TemplateFile.vue'

export const remarks = remark(asSent('remarks'), 'notice.remarks')

export const templateTab = (...lines: Cell[]): RecordTab => ({
  title: 'trainingManagement.FileName',
  sections: [{ component: TemplateFile, props: { lines } }],
})
