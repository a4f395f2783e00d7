import { menu } from '@/shared/menus/menu'

const weeklyTasks = ['OperationWeekTaskInfo-View', 'OperationWeekTaskInfo-ViewOneSelf']
const weeklyPlans = 'OperationDepartmentPlanInfo-View'

export const departmentManagement = menu({
  title: 'route.departmentManagement',
  cells: [
    ['route.departmentPlan', 'departmentPlan', weeklyPlans],
    ['route.departmentalTasks', 'departmentalTasks', weeklyTasks],
  ],
})

export const trainingManagementHome = menu({
  title: 'route.trainingManagement',
  cells: [
    ['route.performanceAppraisal', 'performanceAppraisal', 'OperationPerformanceAppraisalInfo-View'],
    ['route.JobResponsibilities', 'JobResponsibilities', 'OperationResponsibilityInfo-View'],
    ['route.departmentManagement', 'departmentManagement', [weeklyPlans, ...weeklyTasks]],
  ],
})
