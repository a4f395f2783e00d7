/**
 * Chinese labels for monthly plans, jet fuel allocation and voyage orders, including cargo, ports
 * and tank washing. `expectedLoaded` and `expectedLloaded` are separate keys with one text, so a
 * rewording has to touch both.
 */
export default {
  cw: {
    budgetSummary: {
      month: '月份',
    },
  },
  operation: {
    monthlyPlanDetail: '月度计划',
    monthlySchedule: '月度计划表',
    configurationPlanDetail: '月度配置计划',
    jetFuelAllocationSchedule: '航煤配置计划表',
    voyageScheduleDetail: '航次任务书',
    voyageMissionBookTask: '任务书编号',
    ownerCargo: '货主',
    businessType: '业务类型',
    needWashHold: '需洗舱',
    doYouNeedWash: '是否需要洗舱',
    loadingPortDock: '装货港/码头',
    portOfDischargeDock: '卸货港/码头',
    expectedLoaded: '预计装货日期',
    expectedLloaded: '预计装货日期',
    whetherMaterialOrderGenerated: '是否已生成物料单',
    dateIssue: '下达日期',
    cargoInformationDescription: '货物信息',
    quantityCargo: '货物数量',
    notesSpecialMatters: '特殊事项说明',
  },
}
