import { between, day, many, moment, oneOf, people, perhaps, ports, remark, ships, voyage } from '../fleet'
import type { Kit, Row } from '../kit'

const items = ['消防泵启动试验', '救生艇降放装置', '应急发电机', '船员证书有效性', '货泵舱通风', '油水分离器', '海图和航海出版物']
const defects = [
  ['右舷救生艇吊艇钩润滑不足', '救生设备'],
  ['二号消防栓漏水', '消防设备'],
  ['驾驶台一本航路指南未更新', '航海设备'],
  ['机舱左侧花铁板松动', '机舱安全'],
] as const

const defect = (index: number): Row => ({
  defectsOverview: defects[index % defects.length]![0],
  defectTypeName: defects[index % defects.length]![1],
  correctionRequest: perhaps('开航前整改并拍照上传'),
  responsible: oneOf(people).name,
  plannedCompletionDate: moment(between(1, 20)),
  processingMethodName: perhaps(oneOf(['船舶自修', '申请岸修'])),
  processingMethodDeptName: perhaps('机务部'),
  appendixIds: oneOf(['', 'F5', 'F2,F4']),
})

function selfInspection(index: number): Row {
  const { vesselId, vesselName, voyage: voyageNumber } = voyage(index)
  const checkItem = items.slice(index % 3).map((content) => ({
    content,
    result: oneOf(['合格', '合格', '有缺陷']),
    remarks: perhaps('现场检查'),
  }))
  return {
    vesselId,
    vesselName,
    voyageNumber,
    serialNumber: `ZC-${day(-index * 4).replaceAll('-', '')}`,
    typeName: oneOf(['月度自查', '季度自查', '抵港前自查']),
    reporter: oneOf(people).name,
    createDate: moment(-index * 4),
    inspectionLocation: oneOf(ports).name,
    inspectionDate: day(-index * 4 - 1),
    inspectors: `${oneOf(people).name}、${oneOf(people).name}`,
    remarks: remark(),
    // Older reports hold their items as a text.
    checkItem: index % 2 ? JSON.stringify(checkItem) : checkItem,
    projectDetails: many(index % ships.length === 2 ? 10 : index % 4, defect),
  }
}

export default function ({ resource }: Kit) {
  resource('/ship/internal/selfInspection', {
    page: 'findPage',
    detail: 'findInfoById',
    date: 'createDate',
    asDetail: (row) => ({ ...row, approveStatus: row.statusName }),
    rows: many(27, selfInspection),
  })
}
