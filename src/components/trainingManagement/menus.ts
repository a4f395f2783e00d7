import { menuScreen } from '@/shared/menus/menuScreen'

export const departmentManagement = menuScreen({
  title: 'route.departmentManagement',
  cells: [
    { title: 'route.departmentPlan', opens: 'departmentPlan', key: 'OperationDepartmentPlanInfo-View' },
    {
      title: 'route.departmentalTasks',
      opens: 'departmentalTasks',
      key: ['OperationWeekTaskInfo-View', 'OperationWeekTaskInfo-ViewOneSelf'],
    },
  ],
})

export const trainingManagementHome = menuScreen({
  title: 'route.trainingManagement',
  cells: [
    { title: 'route.performanceAppraisal', opens: 'performanceAppraisal', key: 'OperationPerformanceAppraisalInfo-View' },
    { title: 'route.JobResponsibilities', opens: 'JobResponsibilities', key: 'OperationResponsibilityInfo-View' },
    { title: 'route.departmentManagement', opens: 'departmentManagement', key: departmentManagement.keys },
  ],
})
