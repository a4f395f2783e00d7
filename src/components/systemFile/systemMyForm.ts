import { txFileOperationInfoGetMyReportByPage } from '@/api/systemFile'
import { dateRange, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { viewFile } from './viewFile'

/** The forms that the user fills in. */
export const systemMyForm = recordList({
  title: 'systemModular.systemFunction.myForm',
  fetchPage: txFileOperationInfoGetMyReportByPage,
  query: { compId: undefined, vesselId: '', deptId: '', statusFlag: '', fileTemplateType: '' },
  filters: [
    search('systemModular.systemFunction.placeHolder'),
    dateRange('createStartDate', 'createEndDate', 'systemModular.systemFunction.lastFillingDate'),
  ],
  card: {
    title: 'templateName',
    colon: '：',
    lines: [
      ['systemModular.systemFunction.shipDept', 'deptVesselName'],
      ['systemModular.systemFunction.lastWritTime', 'lastFillDate'],
      ['systemModular.systemFunction.lastChangeTime', 'lastReportDate'],
      ['systemModular.systemFunction.writCycle', 'reportCycle'],
    ],
  },
  opens: ({ filePath, templateName }) => viewFile(filePath, templateName),
})
