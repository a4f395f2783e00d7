import type zh from '../../zh/areas/trainingManagement'
import type { EnglishOf } from '../../keys'

export default {
  route: {
    performanceAppraisal: 'performance appraisal',
    JobResponsibilities: 'Job responsibilities',
    departmentManagement: 'Department management',
    departmentalTasks: 'Weekly task list',
    departmentPlan: 'Department weekly work schedule',
    trainingManagement: 'Training',
  },
  zs: {
    common: {
      trainingManagementSearch01: 'Name or position',
      trainingManagementSearch02: 'Person or department',
      trainingManagementSearch03: 'Plan',
      trainingManagementSearch04: 'Task or person',
    },
  },
} satisfies EnglishOf<typeof zh>
