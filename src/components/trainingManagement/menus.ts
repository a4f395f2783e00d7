import { menu, type MenuCell } from '@/shared/menus/menu'

const weeklyTasks = ['OperationWeekTaskInfo-View', 'OperationWeekTaskInfo-ViewOneSelf']
const weeklyPlans = 'OperationDepartmentPlanInfo-View'

export const departmentManagement = menu({
  title: 'route.departmentManagement',
  cells: [
    ['route.departmentPlan', 'departmentPlan', weeklyPlans],
    ['route.departmentalTasks', 'departmentalTasks', weeklyTasks],
  ],
})

const cells: MenuCell[] = [
  ['route.performanceAppraisal', 'performanceAppraisal', 'OperationPerformanceAppraisalInfo-View'],
  ['route.JobResponsibilities', 'JobResponsibilities', 'OperationResponsibilityInfo-View'],
  ['route.departmentManagement', 'departmentManagement', [weeklyPlans, ...weeklyTasks]],
]
export const trainingManagementHome = menu({ title: 'route.trainingManagement', cells })
