import { day, departments, many, moment, ships } from '../fleet'
import { documents, form, formNames, pathOf, personAt, shipAt } from '../ism'
import { pageOf, type Kit, type Row } from '../kit'

/** The statuses by the list that asks for them: changed documents, and forms on their way. */
const statuses: Record<string, [id: string, valueZh: string, valueEn: string][]> = {
  '4': [
    ['1010', '待审核', 'To be approved'],
    ['1004', '待发船', 'To be sent'],
    ['1005', '接收中', 'Being received'],
    ['1006', '已接收', 'Received'],
    ['1002', '已退回', 'Returned'],
  ],
  '2': [
    ['1001', '已过期', 'Overdue'],
    ['1003', '填报中', 'Being filled in'],
    ['1010', '待审核', 'To be approved'],
    ['1005', '待接收', 'To be received'],
    ['1007', '待存档', 'To be archived'],
    ['1008', '已存档', 'Archived'],
  ],
}

const at = (statusFlag: string, status: string, state: string): Row => ({ statusFlag, status, state })

/** What waits for the office, what it follows, and what is done. */
const stations = [
  at('1010', '待审核', 'pending'),
  at('1003', '填报中', 'tracked'),
  at('1005', '待接收', 'pending'),
  at('1001', '已过期', 'tracked'),
  at('1007', '待存档', 'pending'),
  at('1008', '已存档', 'done'),
]

const step = (operateHis: string, operateUserName: string, dealMsg = '', daysAgo = 0): Row => ({
  dealMsg,
  operateHis,
  operateUserName,
  operateDate: moment(-daysAgo),
})

function circulatingForm(index: number): Row {
  const station = stations[index % stations.length]!
  const { vesselId, vesselName } = shipAt(index)
  const isFilledIn = !['1001', '1003'].includes(String(station.statusFlag))
  return {
    ...station,
    // The task list asks for what waits.
    taskId: station.state === 'pending' ? 'form' : undefined,
    vesselId,
    vesselDepartmentName: vesselName,
    fileName: formNames[index % formNames.length],
    creater: personAt(index + 1),
    uploadDate: day(-index),
    lastReportDate: isFilledIn ? moment(-index) : '',
    cycleNumName: ['每月', '每季度', '每航次'][index % 3],
    filePathId: form,
    appendixId: ['F1', '', 'F1,F2'][index % 3],
    operationHisResponseList: isFilledIn ? [step('提交', personAt(index + 1), '已按要求检查并填报。', index)] : [],
    receiveHisList: isFilledIn ? [{ deptVesselName: departments[2].deptName, status: '待接收', updateDate: '' }] : undefined,
  }
}

const overdueForm = (index: number): Row => ({
  ...circulatingForm(index),
  ...(index % 3 ? stations[3] : stations[1]),
  lastReportDate: day(-35 - index * 3),
  deptId: departments[5 + (index % 2)]!.deptId,
})

const ownForm = (templateName: string, index: number): Row => ({
  templateName,
  deptVesselName: index % 2 ? '海务部' : '全部船舶',
  lastFillDate: index % 4 ? day(-index * 6) : '',
  lastReportDate: day(-40 - index * 9),
  reportCycle: ['每月', '每季度', '每航次'][index % 3],
  filePath: pathOf(form),
})

const year = day().slice(0, 4)
const owners = [
  ...ships.map(({ vesselId, vesselName }) => ({ id: vesselId, fileName: vesselName })),
  ...departments.slice(0, 3).map(({ deptId, deptName }) => ({ id: deptId, fileName: deptName })),
]

const folder = (parentDirId: string, name: string, parentDirName: string, index: number): Row => ({
  id: `${parentDirId}-${name}`,
  parentDirId,
  parentDirName,
  fileFlag: '1',
  modifyDate: day(-index * 11),
  fileSize: (index + 1) * 184.5,
})

const archived = (parentDirId: string, name: unknown, reporterName: unknown, index: number, history: unknown): Row => ({
  id: `${parentDirId}-${name}-${index}`,
  parentDirId,
  parentDirName: `${name}.pdf`,
  fileFlag: '0',
  fileSize: 2.5 + index,
  reporterName,
  reportDate: day(-index * 7 - 1),
  archiveDate: day(-index * 7),
  operationHisResponseList: history,
  appendixId: index % 2 ? 'F1,F2' : '',
  appendixSize: index % 2 ? 2 : 0,
  filePath: pathOf(form),
})

/** Below each ship and department a folder for each year, and in it one for each department on board. */
const archive: Row[] = owners.flatMap(({ id }) =>
  [0, 1].flatMap((ago) => {
    const ofYear = folder(id, String(Number(year) - ago), `${Number(year) - ago}年`, ago)
    const parts = departments.slice(5).map(({ deptId, deptName }, index) => folder(String(ofYear.id), deptId, deptName, index))
    const forms = parts.flatMap((part, place) =>
      formNames.slice(place * 3, place * 3 + 4).map((name, index) => {
        const history = index % 3 ? [step('审核通过', personAt(index + 8), '同意', index * 7 + 1)] : []
        return archived(String(part.id), name, personAt(index + 1), index, history)
      }),
    )
    return [ofYear, ...parts, ...forms]
  }),
)

/** The forms that travel between the ships and the office, and where they are kept in the end. */
export default function ({ read, write, resource }: Kit) {
  read('/txFileOperationInfo/query/getFileOperationStatusList', ({ query }) =>
    (statuses[query.code ?? '2'] ?? []).map(([id, valueZh, valueEn]) => ({ id, valueZh, valueEn })),
  )

  const forms = resource('/circulatingForm', { noWorkflow: true, rows: many(40, circulatingForm) })
  const overdue = resource('/overdueForm', { noWorkflow: true, rows: many(13, overdueForm) })
  const own = documents.filter(({ fileTemplateType }) => fileTemplateType === '2')
  const ownForms = own.map(({ templateName }, index) => ownForm(String(templateName), index))

  const seen = (rows: Row[], vesselId?: string) => (vesselId ? rows.filter((row) => row.vesselId === vesselId) : rows)
  read('/txFileOperationInfo/query/selectFileOperationChangeInfoByPage', ({ query, account }) =>
    pageOf(seen(forms, account.vesselId), query, 'uploadDate'),
  )
  read('/txFileOperationInfo/query/getFileOperationInfoWarnByPage', ({ query, account }) =>
    pageOf(seen(overdue, account.vesselId), query, 'lastReportDate'),
  )
  read('/txFileOperationInfo/query/getMyReportByPage', ({ query }) => pageOf(ownForms, query, 'lastFillDate'))
  read('/txFileOperationInfo/query/promptFillOperation', () => null)

  /** A form goes on to its next station, and the step stands in its history. */
  const leadsTo = (path: string, done: string, station: Row, then: (form: Row) => void = () => {}) =>
    write(`/txFileOperationInfo/api/${path}`, ({ body, account }) => {
      const moved = forms.find(({ id }) => id === body.id)!
      const history = [step(done, account.person.name, body.message), ...(moved.operationHisResponseList as Row[])]
      Object.assign(moved, station, { taskId: undefined, operationHisResponseList: history })
      then(moved)
    })
  leadsTo('reviewPass', '审核通过', at('1006', '审核通过', 'tracked'))
  leadsTo('reviewNotPass', '退回', at('1002', '已退回', 'returned'))
  leadsTo('receive', '接收', at('1006', '已接收', 'tracked'))
  leadsTo('archive', '存档', at('1008', '已存档', 'done'), ({ vesselId, fileName, creater, operationHisResponseList }) =>
    archive.unshift(archived(`${vesselId}-${year}-D11`, fileName, creater, 0, operationHisResponseList)),
  )

  read('/txFileArchiveInfo/query/getArchiveInfoShipDeptList', ({ account }) =>
    owners.filter(({ id }) => !account.vesselId || id === account.vesselId),
  )
  read('/txFileArchiveInfo/query/getArchiveInfoByPage', ({ query }) =>
    pageOf(archive, query, query.updateStartTime || query.updateEndTime ? 'modifyDate' : 'reportDate'),
  )
}
