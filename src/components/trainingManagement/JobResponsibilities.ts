import { jobResponsibilitiesGetDetail, jobResponsibilitiesGetPage, responsibilityStatusOptions } from '@/api/staff'
import { createdBy } from '@/shared/cells/createdBy'
import { accent, beside } from '@/shared/cells/lines'
import { dateOnly, raw } from '@/shared/cells/values'
import { menu, wholeDays } from '@/shared/lists/filters'
import { plainQueue } from '@/shared/lists/queues'
import { officeBasicsTab, officeDialogButtons, officeFiles, officeRecord, remarks } from '@/shared/records/officeRecord'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const JobResponsibilities = staffList({
  title: 'route.JobResponsibilities',
  placeholder: 'zs.common.trainingManagementSearch02',
  fetchPage: jobResponsibilitiesGetPage,
  filters: [
    plainQueue(),
    menu('status', responsibilityStatusOptions, { reloadOnReturn: true }),
    // These dates are sent even if the end is before the start.
    {
      ...wholeDays('effectiveDateStart', 'effectiveDateEnd', 'trainingManagement.effectiveDate'),
      validate: undefined,
    },
    wholeDays(),
  ],
  card: {
    title: ['trainingManagement.personliable', raw('responsible')],
    lines: [
      beside(
        ['trainingManagement.Department', raw('departments')],
        ['trainingManagement.effectiveDate', raw('effectiveDate')],
      ),
      ['trainingManagement.FileName', raw('templateName')],
      beside(...createdBy(raw('preparedBy'), raw('formDate'))),
      ['notice.remarks', raw('remarks')],
    ],
    status: ['trainingManagement.state', raw('statusName'), accent],
  },
  opens: 'JobResponsibilitiesInfo',
})

export const JobResponsibilitiesInfo = officeRecord({
  title: 'route.JobResponsibilitiesInfo',
  fetchRecord: jobResponsibilitiesGetDetail,
  approvalButtons: officeDialogButtons,
  tabs: [
    officeBasicsTab(
      'statusName',
      [
        ['trainingManagement.Department', 'departments'],
        ['trainingManagement.personliable', 'responsible'],
        ...createdBy(),
        ['trainingManagement.effectiveDate', 'effectiveDate'],
      ],
      [remarks, officeFiles],
    ),
    templateTab(['notice.noticeMainFileKey.createDate', dateOnly('createDate')]),
  ],
})
