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
      trainingManagementSearch04: '请输入工作事项、负责人',
    },
  },
}
