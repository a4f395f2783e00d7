import type { Data } from '@/api/call'
import {
  ismDeptOptionsWithAll,
  ismShipOptions,
  txFileOperationInfoGetFileOperationInfoWarnByPage,
  txFileOperationInfoPromptFillOperation,
} from '@/api/systemFile'
import { t } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'
import { overdueBadge } from './overdueBadge'
import { viewStoredFile } from './viewFile'

const urge = ({ id, fileName }: Data) =>
  confirmAndSubmit('systemModular.systemFunction.isSureUrging', `document ${id}`, {
    send: () => txFileOperationInfoPromptFillOperation({ id }),
    successMessage: 'systemModular.systemFunction.success',
    errorMessage: 'systemModular.systemFunction.faile',
    subject: () => fileName,
  })

/** The forms that are overdue or due soon. */
export const systemWran = recordList({
  title: 'systemModular.systemFunction.warn',
  fetchPage: txFileOperationInfoGetFileOperationInfoWarnByPage,
  query: { compId: undefined, orderColunm: '', order: '' },
  filters: [
    search('systemModular.systemFunction.archPlaceHolder'),
    menu('vesselId', ismShipOptions),
    menu('deptId', ismDeptOptionsWithAll),
    dateRange('createStartDate', 'createEndDate', 'systemModular.systemFunction.writeDate'),
  ],
  card: {
    badge: overdueBadge,
    title: 'fileName',
    colon: '：',
    lines: [
      beside(
        ['systemModular.systemFunction.shipDepts', 'vesselDepartmentName'],
        ['systemModular.systemFunction.reportCycle', 'cycleNumName'],
      ),
      ['systemModular.systemFunction.lastWritTime', 'lastReportDate'],
      ['systemModular.systemFunction.writPeople', 'creater'],
    ],
    buttons: [{ text: () => t('systemModular.systemFunction.urging'), tap: urge }],
  },
  opens: ({ filePathId }) => viewStoredFile(filePathId),
})
