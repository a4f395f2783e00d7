import { jobResponsibilitiesGetDetail, jobResponsibilitiesGetPage, responsibilityStatusOptions } from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { asSent, day } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, plainDates } from '@/shared/lists/filters'
import { plainQueue } from '@/shared/lists/queues'
import { decidedHere, officeRecord, remarks } from '@/shared/records/officeRecord'
import { basics, filesCell } from '@/shared/records/sections'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const JobResponsibilities = staffList({
  title: 'route.JobResponsibilities',
  placeholder: 'trainingManagement.personOrDepartment',
  page: jobResponsibilitiesGetPage,
  filters: [
    plainQueue(),
    menu('status', responsibilityStatusOptions, { renewed: true }),
    // Sent whatever their order.
    {
      ...plainDates('effectiveDateStart', 'effectiveDateEnd', 'word.effectiveDate'),
      refusal: undefined,
    },
    plainDates(),
  ],
  card: {
    title: ['trainingManagement.personliable', asSent('responsible')],
    lines: [
      [
        ['word.department', asSent('departments')],
        ['word.effectiveDate', asSent('effectiveDate')],
      ],
      ['trainingManagement.FileName', asSent('templateName')],
      maker(asSent('preparedBy'), asSent('formDate')),
      ['word.remarks', asSent('remarks')],
    ],
    status: ['common.status', asSent('statusName'), accent],
  },
  opens: 'JobResponsibilitiesInfo',
})

export const JobResponsibilitiesInfo = officeRecord({
  title: 'route.JobResponsibilitiesInfo',
  record: jobResponsibilitiesGetDetail,
  decided: decidedHere,
  tabs: [
    basics(
      [
        ['word.department', 'departments'],
        ['trainingManagement.personliable', 'responsible'],
        ...maker(),
        ['word.effectiveDate', 'effectiveDate'],
      ],
      { after: [remarks, filesCell()] },
    ),
    templateTab(['trainingManagement.created', day('createDate')]),
  ],
})
