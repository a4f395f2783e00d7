import { jobResponsibilitiesGetDetail, jobResponsibilitiesGetPage, responsibilityStatusOptions } from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { asSent, day } from '@/shared/cells/values'
import { menu, plainDates } from '@/shared/lists/filters'
import { plainQueue } from '@/shared/lists/queues'
import { decidedHere, officeFiles, officeBasics, officeRecord, remarks } from '@/shared/records/officeRecord'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const JobResponsibilities = staffList({
  title: 'route.JobResponsibilities',
  placeholder: 'zs.common.trainingManagementSearch02',
  page: jobResponsibilitiesGetPage,
  filters: [
    plainQueue(),
    menu('status', responsibilityStatusOptions, { renewed: true }),
    // Sent whatever their order.
    {
      ...plainDates('effectiveDateStart', 'effectiveDateEnd', 'trainingManagement.effectiveDate'),
      refusal: undefined,
    },
    plainDates(),
  ],
  card: {
    title: ['trainingManagement.personliable', asSent('responsible')],
    lines: [
      [
        ['trainingManagement.Department', asSent('departments')],
        ['trainingManagement.effectiveDate', asSent('effectiveDate')],
      ],
      ['trainingManagement.FileName', asSent('templateName')],
      maker(asSent('preparedBy'), asSent('formDate')),
      ['notice.remarks', asSent('remarks')],
    ],
    status: ['trainingManagement.state', asSent('statusName'), accent],
  },
  opens: 'JobResponsibilitiesInfo',
})

export const JobResponsibilitiesInfo = officeRecord({
  title: 'route.JobResponsibilitiesInfo',
  record: jobResponsibilitiesGetDetail,
  decided: decidedHere,
  tabs: [
    officeBasics(
      'statusName',
      [
        ['trainingManagement.Department', 'departments'],
        ['trainingManagement.personliable', 'responsible'],
        ...maker(),
        ['trainingManagement.effectiveDate', 'effectiveDate'],
      ],
      [remarks, officeFiles],
    ),
    templateTab(['notice.noticeMainFileKey.createDate', day('createDate')]),
  ],
})
