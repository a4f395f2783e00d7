import { between, day, moment, oneOf, people, perhaps, ports, remark, voyage } from './fleet'
import type { Kit, Row } from './kit'

/** What is found wrong on ships again and again, of what kind it is, and what helps. */
const defects = [
  ['右舷救生艇吊艇钩润滑不足', '救生设备', '清洁吊艇钩并加注润滑脂，做一次降放试验'],
  ['二号消防栓接口漏水', '消防设备', '更换密封圈并试压'],
  ['驾驶台一本航路指南未更新', '航海设备', '按最新改正通告更新'],
  ['机舱左侧花铁板松动', '机舱安全', '重新固定，检查同层其他花铁板'],
  ['油水分离器记录与油类记录簿不一致', '防污染', '核对并由轮机长更正记录'],
  ['应急发电机蓄电池电压偏低', '应急设备', '更换蓄电池'],
  ['三号货舱通风筒关闭装置锈蚀', '载重线', '除锈、油漆并活络铰链'],
  ['厨房冷库温度计损坏', '生活设施', '更换温度计'],
  ['两名船员的休息时间记录不完整', '海事劳工', '补齐记录，由船长每周检查'],
  ['引航梯一块踏板开裂', '航行安全', '更换整副引航梯'],
] as const

export const person = () => oneOf(people).name
export const inspectionTypes = ['港口国监督检查', '船旗国监督检查', '大石油公司检查', '海事管理机构检查'] as const

export function defect(index: number) {
  const [description, type, remedy] = defects[index % defects.length]!
  return { description, type, remedy, appendixIds: ['F1,F2', '', 'F5', 'F2,F4'][index % 4] }
}

/** Who deals with a defect; often that is still open. */
export const handledBy = () => ({
  processingMethodName: perhaps(oneOf(['船舶自修', '申请岸修'])),
  processingMethodDeptName: perhaps('机务部'),
})

/** The latest report of each kind has ten defects, others few or none. */
export const defectsOf = (index: number): number => (index ? index % 4 : 10)

/** What every report holds. */
export function report(index: number, letters: string): Row {
  const { vesselId, vesselName, vesselNameEn } = voyage(index)
  const reported = -index * 4
  return {
    vesselId,
    vesselName,
    vesselNameEn,
    serialNumber: `${letters}-${day(reported).replaceAll('-', '')}`,
    reporter: person(),
    reportDate: moment(reported),
    inspectionDate: moment(reported - 1),
    remarks: remark(),
  }
}

export const place = () => oneOf(ports).name
export const team = () => `${person()}、${person()}`
export const inDays = (least: number, most: number) => moment(between(least, most))

/** Reports tell how far their approval is in fields of their own. */
export function reports(kit: Kit, path: string, rows: Row[], date = 'inspectionDate'): void {
  const complete = kit.resource(path, { page: 'findPage', detail: 'findInfoById', date, rows })
  for (const row of complete) {
    Object.defineProperties(row, {
      approveStatus: { enumerable: true, get: () => row.statusName },
      approveStatusEn: { enumerable: true, get: () => row.statusNameEn },
      approveStatusCode: { enumerable: true, get: () => row.status },
    })
  }
}
