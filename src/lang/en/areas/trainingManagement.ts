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
    nameOrPosition: 'Name or position',
    personOrDepartment: 'Person or department',
    contentsOfPlan: 'Contents of the plan',
    taskOrPerson: 'Task or person',
    created: 'Created',
  },
} satisfies EnglishOf<typeof zh>
