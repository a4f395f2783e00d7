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
    performanceAppraisalInfo: 'performance appraisal details',
    JobResponsibilitiesInfo: 'Job responsibilities details',
    departmentalTasksInfo: 'Weekly task list details',
    departmentPlanInfo: 'Department weekly work schedule details',
  },
  zs: {
    common: {
      trainingManagementSearch01: 'Name or position',
      trainingManagementSearch02: 'Person or department',
      trainingManagementSearch03: 'Contents of the plan',
      trainingManagementSearch04: 'Task or person',
    },
  },
  trainingManagement: {
    Arranged: 'Arranged',
    AssessmentQuarter: 'Quarter',
    CompletionTime: 'Completed on',
    IsTheWorkCompleted: 'Work completed',
    Position: 'Position',
    WorkItems: 'Task',
    WorkObjectives: 'Objective',
    YearOfAssessment: 'Year',
    concreteContent: 'Details',
    cycleTime: 'Period',
    personliable: 'Person responsible',
    Completion: 'Completion',
    FileName: 'Template',
    WorkPlan: 'Work plan',
  },
  notice: {
    noticeMainFileKey: {
      createDate: 'Created',
    },
  },
} satisfies EnglishOf<typeof zh>
