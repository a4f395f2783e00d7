import { departmentalTasksGetDetail, departmentalTasksGetPage } from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { officeBasicsTab, officeRecord } from '@/shared/records/officeRecord'
import { cells } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { period, weeklyList } from './weeklyList'

export const departmentalTasks = weeklyList({
  title: 'route.departmentalTasks',
  placeholder: 'zs.common.trainingManagementSearch04',
  fetchPage: departmentalTasksGetPage,
  card: {
    title: ['trainingManagement.cycleTime', period()],
    lines: [
      ['trainingManagement.WorkItems', raw('workItems')],
      ['trainingManagement.concreteContent', raw('specificContent')],
      ['trainingManagement.WorkObjectives', raw('workTarget')],
      ['trainingManagement.personliable', raw('thoseResponsible')],
    ],
    status: ['trainingManagement.Completion', raw('statusName'), accent],
  },
  opens: 'departmentalTasksInfo',
})

export const departmentalTasksInfo = officeRecord({
  title: 'route.departmentalTasksInfo',
  fetchRecord: departmentalTasksGetDetail,
  tabs: [
    officeBasicsTab('statusName', [
      ['trainingManagement.cycleTime', period(emptyTxt)],
      ['trainingManagement.WorkItems', 'workItems'],
      ['trainingManagement.WorkObjectives', 'workTarget'],
      ['trainingManagement.personliable', 'thoseResponsible'],
      ['trainingManagement.concreteContent', 'specificContent'],
    ]),
    {
      title: 'trainingManagement.Completion',
      sections: [
        cells([
          ['trainingManagement.IsTheWorkCompleted', 'finishWork'],
          ['trainingManagement.CompletionTime', 'overDate'],
        ]),
      ],
    },
  ],
})
