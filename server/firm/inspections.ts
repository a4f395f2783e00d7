import type { Kit, Row } from '../kit'
import type { Filters } from '../pages'
import { holderOf, pick, type Position } from './crew'
import { daysFromToday, many, people, timeFromNow, voyage } from './fleet'

/** Defects: description, type, remedy, who is responsible, and how the defect is handled. */
const defects = [
  ['右舷救生艇吊艇钩润滑不足', '救生设备', '清洁吊艇钩并加注润滑脂，做一次降放试验', '大副', '船舶自修'],
  ['二号消防栓接口漏水', '消防设备', '更换密封圈并试压', '大副', '船舶自修'],
  ['驾驶台一本航路指南未更新', '航海设备', '按最新改正通告更新', '二副', '船舶自行整改'],
  ['机舱左侧花铁板松动', '机舱安全', '重新固定，检查同层其他花铁板', '轮机长', '船舶自修'],
  ['油水分离器记录与油类记录簿不一致', '防污染', '核对并由轮机长更正记录', '轮机长', ''],
  ['应急发电机蓄电池电压偏低', '应急设备', '更换蓄电池', '轮机长', '岸基供应'],
  ['泵舱通风筒关闭装置锈蚀', '载重线', '除锈、油漆并活络铰链', '大副', '船舶自修'],
  ['厨房冷库温度计损坏', '生活设施', '更换温度计', '轮机长', '岸基供应'],
  ['两名船员的休息时间记录不完整', '海事劳工', '补齐记录，由船长每周检查', '大副', '船舶自行整改'],
  ['引航梯一块踏板开裂', '航行安全', '更换整副引航梯', '大副', '岸基供应'],
] as const

export const inspectionTypes = ['港口国监督检查', '船旗国监督检查', '大石油公司检查', '海事管理机构检查'] as const

/** The defects of a report. The latest report has all of them, the others at most three. */
export const defectsOf = (index: number, least = 0) =>
  many(index ? Math.max(index % 4, least) : defects.length, (line) => {
    const [description, type, remedy, post, handling] = pick(defects, index * 3 + line)
    return { description, type, remedy, post, handling, appendixIds: filesOf(line) }
  })

export const filesOf = (line: number): string => pick(['F1,F2', '', 'F5', 'F2,F4'], line)

/** The fields about the handling of a defect. */
export const handlingFields = (handling: string) => ({
  processingMethodName: handling,
  processingMethodDeptName: handling === '岸基供应' ? '机务部' : '',
})

/** The officer with this position on the ship of a report. */
export const officer = (index: number, position: Position): string => holderOf(position, voyage(index))

const inspectors = people.filter(({ role }) => /经理|体系/.test(role)).map(({ name }) => name)
/** The leader and the other two members of an inspection team from the office. */
export const leader = (index: number): string => pick(inspectors, index)
export const team = (index: number): string => `${leader(index + 1)}、${leader(index + 2)}`

const remarks = [
  '缺陷已在检查后的会议上告知船长。',
  '',
  '大副和轮机长全程陪同。',
  '船长已在检查后的会议上逐项确认，并承诺开航前完成船员能够整改的项目；需要备件和岸基服务的，已另行申请。整改照片和记录请在抵达下一港之前上传，海务部核对后关闭。',
  'All findings were discussed with the master before departure.',
]

/** There is a report every four days. */
const daysAgo = (index: number) => index * 4
/** The date `days` after a report. */
export const dayAfterReport = (index: number, days: number): string => daysFromToday(days - daysAgo(index))

/** The fields of every report. */
export function reportFields(index: number, letters: string): Row {
  const { vesselId, vesselName, vesselNameEn } = voyage(index)
  return {
    vesselId,
    vesselName,
    vesselNameEn,
    serialNumber: `${letters}-${dayAfterReport(index, 0).replaceAll('-', '')}`,
    reporter: officer(index, '大副'),
    reportDate: timeFromNow(-daysAgo(index)),
    inspectionDate: timeFromNow(-daysAgo(index) - 1),
    remarks: pick(remarks, index),
  }
}

export function reportResource({ resource }: Kit, path: string, rows: Row[], filters: Filters = {}): void {
  const ownStatus = ({ status, statusName, statusNameEn }: Row) => ({
    approveStatus: statusName,
    approveStatusEn: statusNameEn,
    approveStatusCode: status,
  })
  resource(path, { page: 'findPage', detail: 'findInfoById', dateField: 'inspectionDate', ...filters, rows, ownStatus })
}
