import { departmentPlanGetDetail, departmentPlanGetPage } from '@/api/staff'
import { createdBy } from '@/shared/cells/createdBy'
import { accent } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { officeBasicsTab, officeRecord, remarks } from '@/shared/records/officeRecord'
import { childCards } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { period, weeklyList } from './weeklyList'

export const departmentPlan = weeklyList({
  title: 'route.departmentPlan',
  placeholder: 'zs.common.trainingManagementSearch03',
  fetchPage: departmentPlanGetPage,
  dates: 'trainingManagement.cycleTime',
  card: {
    title: ['trainingManagement.cycleTime', period()],
    lines: [
      ['notice.remarks', raw('remarks')],
      ...createdBy(raw('preparedBy'), raw('formDate')),
    ],
    status: ['notice.noticeListKeyState', raw('statusName'), accent],
  },
  opens: 'departmentPlanInfo',
})

export const departmentPlanInfo = officeRecord({
  title: 'route.departmentPlanInfo',
  fetchRecord: departmentPlanGetDetail,
  tabs: [
    officeBasicsTab(
      'statusName',
      [
        ['trainingManagement.cycleTime', period(emptyTxt)],
        ...createdBy(),
      ],
      [remarks],
    ),
    {
      title: 'trainingManagement.WorkPlan',
      sections: [
        childCards('details', {
          title: ['trainingManagement.WorkObjectives', raw('workTarget')],
          lines: [
            ['trainingManagement.WorkItems', raw('workItems')],
            ['trainingManagement.concreteContent', raw('specificContent')],
            ['trainingManagement.personliable', raw('thoseResponsible')],
            ['common.status', raw('status')],
          ],
        }),
      ],
    },
  ],
})
