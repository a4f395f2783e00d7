/**
 * Chinese texts for staff training, appraisal and weekly work plans: page titles, search prompts,
 * and the labels and states of work items. The four numbered prompts differ in what the user can
 * search by, for example name and position in `01` but only the plan content in `03`. Keys are
 * case-sensitive, and both `Department` and `fullName` styles occur.
 */
export default {
  route: {
    performanceAppraisal: '绩效考核',
    JobResponsibilities: '岗位职责',
    departmentManagement: '部门管理',
    departmentalTasks: '周工作任务表',
    departmentPlan: '部门周工作计划表',
    trainingManagement: '培训管理',
  },
  zs: {
    common: {
      trainingManagementSearch01: '请输入姓名、岗位',
      trainingManagementSearch02: '请输入责任人、部门',
      trainingManagementSearch03: '请输入计划内容',
      trainingManagementSearch04: '请输入工作事项、责任人',
    },
  },
  trainingManagement: {
    Arranged: '已安排',
    AssessmentQuarter: '考核季度',
    Completed: '已完成',
    CompletionTime: '完成时间',
    Department: '部门',
    IsTheWorkCompleted: '工作是否完成',
    Position: '岗位',
    WorkItems: '工作事项',
    WorkObjectives: '工作目标',
    YearOfAssessment: '考核年度',
    concreteContent: '具体内容',
    cycleTime: '周期',
    effectiveDate: '生效日期',
    fullName: '姓名',
    personliable: '责任人',
    state: '状态',
  },
  notice: {
    noticeMainFileKey: {
      createDate: '创建日期',
    },
  },
}
