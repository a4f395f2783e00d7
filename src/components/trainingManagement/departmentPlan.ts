import { departmentPlanGetDetail, departmentPlanGetPage } from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { asSent } from '@/shared/cells/values'
import { officeBasics, officeRecord, remarks } from '@/shared/records/officeRecord'
import { childCards } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { period, weeklyList } from './weeklyList'

export const departmentPlan = weeklyList({
  title: 'route.departmentPlan',
  placeholder: 'zs.common.trainingManagementSearch03',
  page: departmentPlanGetPage,
  dates: 'trainingManagement.cycleTime',
  card: {
    title: ['trainingManagement.cycleTime', period()],
    lines: [
      ['notice.remarks', asSent('remarks')],
      ...maker(asSent('preparedBy'), asSent('formDate')),
    ],
    status: ['notice.noticeListKeyState', asSent('statusName'), accent],
  },
  opens: 'departmentPlanInfo',
})

export const departmentPlanInfo = officeRecord({
  title: 'route.departmentPlanInfo',
  record: departmentPlanGetDetail,
  tabs: [
    officeBasics(
      'statusName',
      [
        ['trainingManagement.cycleTime', period(emptyTxt)],
        ...maker(),
      ],
      [remarks],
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
