import { departmentPlanGetDetail, departmentPlanGetPage } from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { asSent } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { officeRecord, remarks } from '@/shared/records/officeRecord'
import { basics, childCards } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { period, weeklyList } from './weeklyList'

export const departmentPlan = weeklyList({
  title: 'route.departmentPlan',
  placeholder: 'trainingManagement.contentsOfPlan',
  page: departmentPlanGetPage,
  dates: 'trainingManagement.cycleTime',
  card: {
    title: ['trainingManagement.cycleTime', period()],
    lines: [
      ['word.remarks', asSent('remarks')],
      ...maker(asSent('preparedBy'), asSent('formDate')),
    ],
    status: ['common.status', asSent('statusName'), accent],
  },
  opens: 'departmentPlanInfo',
})

export const departmentPlanInfo = officeRecord({
  title: 'route.departmentPlanInfo',
  record: departmentPlanGetDetail,
  tabs: [
    basics(
      [
        ['trainingManagement.cycleTime', period(emptyTxt)],
        ...maker(),
      ],
      { after: [remarks] },
    ),
    {
      title: 'trainingManagement.WorkPlan',
      sections: [
        childCards('details', {
          title: ['trainingManagement.WorkObjectives', asSent('workTarget')],
          lines: [
            ['trainingManagement.WorkItems', asSent('workItems')],
            ['trainingManagement.concreteContent', asSent('specificContent')],
            ['trainingManagement.personliable', asSent('thoseResponsible')],
            ['common.status', asSent('status')],
          ],
        }),
      ],
    },
  ],
})
