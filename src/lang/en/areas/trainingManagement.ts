/*
 * Supplies the English labels for training, appraisal and department work plans. The
 * trainingManagement group shares its name with trainingManagement.ts but none of its keys, so
 * both are needed for the full set of words.
 */
import type zh from '../../zh/areas/trainingManagement'
import type { EnglishOf } from '../../keys'

/**
 * The four numbered search texts name different fields to search by, so they cannot be swapped.
 * Key spelling mixes cases, as in WorkItems and concreteContent, and a lookup must match it
 * exactly.
 */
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
      trainingManagementSearch03: 'Contents of the plan',
      trainingManagementSearch04: 'Task or person',
    },
  },
  trainingManagement: {
    Arranged: 'Arranged',
    AssessmentQuarter: 'Quarter',
    Completed: 'Completed',
    CompletionTime: 'Completed on',
    Department: 'Department',
    IsTheWorkCompleted: 'Work completed',
    Position: 'Position',
    WorkItems: 'Task',
    WorkObjectives: 'Objective',
    YearOfAssessment: 'Year',
    concreteContent: 'Details',
    cycleTime: 'Period',
    effectiveDate: 'Effective from',
    fullName: 'Name',
    personliable: 'Person responsible',
    state: 'Status',
  },
  notice: {
    noticeMainFileKey: {
      createDate: 'Created',
    },
  },
} satisfies EnglishOf<typeof zh>
