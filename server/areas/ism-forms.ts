/*
 * Serves the forms that ships fill in, the overdue ones, the user's own forms and an archive of
 * folders and files. The sample forms cycle through six stages, and four write calls move a stored
 * form to another stage while extending its history. The archive is one flat list built at load,
 * in which rows point to their folder by `parentDirId`; filing a form adds a row to it. The two
 * parts therefore share state: `archive` and the counter `next` live in the module, and the
 * handlers change the first and advance the second.
 */
import { daysFromToday, departments, many, shipAt, ships, timeFromNow } from '../firm/fleet'
import { documents, form, formNames, intervalOf, pathOf, personAt } from '../firm/ism'
import { visibleTo, type Kit, type Row } from '../kit'
import { pageOf, since, until } from '../pages'

/** The statuses by the parameter `code` of the request: 4 for changed documents, 2 for forms. */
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

/**
 * Gives the three fields that change together when a form moves on; `moveOnCall` assigns such an
 * object over the stored form.
 */
const stageOf = (statusFlag: string, status: string, state: string): Row => ({ statusFlag, status, state })

/** The stages of a form, each with its status and the work queue of the office that contains it. */
const stages = [
  stageOf('1010', '待审核', 'pending'),
  stageOf('1003', '填报中', 'tracked'),
  stageOf('1005', '待接收', 'pending'),
  stageOf('1001', '已过期', 'tracked'),
  stageOf('1007', '待存档', 'pending'),
  stageOf('1008', '已存档', 'done'),
]

/**
 * Without `daysAgo` the step is dated now, as the write calls need it. Sample rows pass days,
 * fractions included.
 */
const step = (operateHis: string, operateUserName: string, dealMsg = '', daysAgo = 0): Row => ({
  dealMsg,
  operateHis,
  operateUserName,
  operateDate: timeFromNow(-daysAgo),
})

/** The additional offset gives each ship another form than before. */
const nameAt = (index: number, names = formNames) => names[(index + Math.floor(index / ships.length)) % names.length]!

/**
 * The stage decides which other fields are filled. Index 4 has stage 1007: submitted 4 days ago,
 * received by the office 2 days ago, and with a task because its state is pending. Stages 1001 and
 * 1003 are not filled in yet, so they have no report date, an empty history and no receipt list.
 */
function circulatingForm(index: number): Row {
  const stage = stages[index % stages.length]!
  const { vesselId, vesselName } = shipAt(index)
  const isFilledIn = !['1001', '1003'].includes(String(stage.statusFlag))
  const isReceived = ['1007', '1008'].includes(String(stage.statusFlag))
  const receipt = isReceived ? { status: '已接收', updateDate: timeFromNow(-index / 2) } : { status: '待接收', updateDate: '' }
  return {
    ...stage,
    // `tasks.ts` lists the forms that have a task id.
    taskId: stage.state === 'pending' ? 'form' : undefined,
    vesselId,
    vesselDepartmentName: vesselName,
    deptId: departments[5 + (index % 2)]!.deptId,
    fileTemplateType: '2',
    fileName: nameAt(index),
    creater: personAt(index + 1),
    uploadDate: daysFromToday(-index),
    lastReportDate: isFilledIn ? timeFromNow(-index) : '',
    filePathId: form,
    appendixId: ['F1', '', 'F1,F2'][index % 3],
    operationHisResponseList: isFilledIn ? [step('提交', personAt(index + 1), '已按要求检查并填报。', index)] : [],
    receiveHisList: isFilledIn ? [{ deptVesselName: departments[2].deptName, ...receipt }] : undefined,
  }
}

const monthlyForms = formNames.filter((name) => intervalOf(name) === '每月')

/**
 * The later spreads and fields replace those of the circulating form, so their order matters.
 * `stages` is read by position here: 3 is overdue, 1 is being filled in. The last report lies 35
 * or more days back for an overdue monthly form and 28 days for one still being filled in.
 */
const overdueForm = (index: number): Row => ({
  ...circulatingForm(index),
  ...(index % 3 ? stages[3] : stages[1]),
  fileName: nameAt(index, monthlyForms),
  cycleNumName: '每月',
  lastReportDate: daysFromToday(index % 3 ? -35 - index : -28),
})

/**
 * The index sets the age of the dates: index 1 was filled in 3 days ago and reported 49 days ago.
 * A multiple of 4 has no fill date.
 */
const ownForm = ({ templateName, deptVesselName }: Row, index: number): Row => ({
  templateName,
  deptVesselName,
  lastFillDate: index % 4 ? daysFromToday(-index * 3) : '',
  lastReportDate: daysFromToday(-40 - index * 9),
  reportCycle: intervalOf(String(templateName)),
  filePath: pathOf(form),
})

const year = daysFromToday().slice(0, 4)
/**
 * Whole days since the start of the year in UTC, because `Date.parse` reads a bare year as
 * midnight UTC on 1 January. `archivedForms` uses it to reach back into last year.
 */
const sinceNewYear = Math.floor((Date.now() - Date.parse(year)) / 86_400_000)

let next = 1
/**
 * The id takes the counter before it is raised, the other fields read it afterwards. The first
 * call gives AR1 with size 4.5 (2.5 + 2 % 4) and no attachment; the second gives AR2 with size 5.5
 * and two attachments. The report is dated a day before the archiving.
 */
const archived = (parentDirId: string, name: unknown, reporterName: unknown, daysAgo: number, history: unknown): Row => ({
  id: `AR${next++}`,
  parentDirId,
  parentDirName: `${name}.pdf`,
  fileFlag: '0',
  modifyDate: daysFromToday(-daysAgo),
  fileSize: 2.5 + (next % 4),
  reporterName,
  reportDate: daysFromToday(-daysAgo - 1),
  archiveDate: daysFromToday(-daysAgo),
  operationHisResponseList: history,
  appendixId: next % 2 ? 'F1,F2' : '',
  appendixSize: next % 2 ? 2 : 0,
  filePath: pathOf(form),
})

/** The archived forms of a folder, latest first. */
const archivedForms = (names: string[], parentDirId: string, yearsAgo: number): Row[] =>
  names.map((name, index) => {
    // This year's forms are 0, 1, 2 and so on days old. For last year the count starts 20 days
    // before New Year: if 100 days of this year have passed, the first form is 120 days old and
    // the second 127.
    const daysAgo = yearsAgo ? sinceNewYear + 20 + index * 7 : index
    // A form has an approval half a day before its archiving, unless its index is a multiple of 3;
    // then the history is empty.
    const history = index % 3 ? [step('审核通过', personAt(index + 8), '同意', daysAgo + 0.5)] : []
    return archived(parentDirId, name, personAt(index + 1), daysAgo, history)
  })

/** A folder followed by its contents. */
const folder = (id: string, parentDirId: string, parentDirName: string, contents: Row[]): Row[] => {
  // `contents` also holds the rows of subfolders, so the direct children are picked out first.
  // Otherwise the total would count a file once by itself and again through its subfolder.
  const own = contents.filter((row) => row.parentDirId === id)
  const fileSize = own.reduce((total, row) => total + Number(row.fileSize), 0)
  // Takes the date of the first child, which is the latest because the lists start with the
  // newest. A folder needs at least one direct child, since an empty one would fail here.
  return [{ id, parentDirId, parentDirName, fileFlag: '1', modifyDate: own[0]!.modifyDate, fileSize }, ...contents]
}

/** The archive has a folder for each ship and for some departments ashore, with a subfolder for each year. */
const owners = [
  ...ships.map(({ vesselId, vesselName }) => ({ id: vesselId, fileName: vesselName, isShip: true })),
  ...departments.slice(0, 3).map(({ deptId, deptName }) => ({ id: deptId, fileName: deptName, isShip: false })),
]
/**
 * The departments from position 5 on belong to the ships; the archive gives each of them a
 * subfolder per year.
 */
const onBoard = departments.slice(5)
const officeForms = documents.filter(({ folderId }) => folderId === 'FM2').map(({ templateName }) => String(templateName))

/**
 * Ships have three levels (year, department, form), offices two (year, form). The owners
 * themselves are not rows: a year folder names the owner's id as its parent, and the client gets
 * the owners from a separate call.
 */
const archive: Row[] = owners.flatMap(({ id, isShip }) =>
  [0, 1].flatMap((yearsAgo) => {
    const name = Number(year) - yearsAgo
    const ofYear = `${id}-${name}`
    // The slices overlap by one form: the first department gets forms 0 to 3, the second 3 to 6.
    const contents = isShip
      ? onBoard.flatMap(({ deptId, deptName }, place) => {
          const ofDept = `${ofYear}-${deptId}`
          return folder(ofDept, ofYear, deptName, archivedForms(formNames.slice(place * 3, place * 3 + 4), ofDept, yearsAgo))
        })
      : archivedForms(officeForms, ofYear, yearsAgo)
    return folder(ofYear, id, `${name}年`, contents)
  }),
)

/** The forms that ships send to the office, and their archive. */
export default function ({ read, write, resource }: Kit) {
  // Without a `code` the statuses of forms are returned, and an unknown code gives an empty list.
  read('/txFileOperationInfo/query/getFileOperationStatusList', ({ query }) =>
    (statuses[query.code ?? '2'] ?? []).map(([id, valueZh, valueEn]) => ({ id, valueZh, valueEn })),
  )

  const forms = resource('/circulatingForm', { noWorkflow: true, rows: many(40, circulatingForm) })
  const overdue = resource('/overdueForm', { noWorkflow: true, rows: many(13, overdueForm) })
  const ownForms = documents.filter(({ fileTemplateType }) => fileTemplateType === '2').map(ownForm)

  const periodParams = ['createStartDate', 'createEndDate'] as const
  read('/txFileOperationInfo/query/selectFileOperationChangeInfoByPage', ({ query, account }) =>
    pageOf(visibleTo(account, forms), query, { queueParam: 'searchType', dateField: 'uploadDate', periodParams }),
  )
  read('/txFileOperationInfo/query/getFileOperationInfoWarnByPage', ({ query, account }) =>
    pageOf(visibleTo(account, overdue), query, { dateField: 'lastReportDate', periodParams }),
  )
  read('/txFileOperationInfo/query/getMyReportByPage', ({ query }) => pageOf(ownForms, query, { dateField: 'lastFillDate', periodParams }))
  read('/txFileOperationInfo/query/promptFillOperation', () => null)

  /** Registers a call that moves a form to another stage and adds the step to its history. */
  const moveOnCall = (path: string, operation: string, stage: Row, onMoved: (form: Row) => void = () => {}) =>
    write(`/txFileOperationInfo/api/${path}`, ({ body, account }) => {
      const form = forms.find(({ id }) => id === body.id)!
      const history = [step(operation, account.person.name, body.message), ...(form.operationHisResponseList as Row[])]
      Object.assign(form, stage, { taskId: undefined, operationHisResponseList: history })
      onMoved(form)
    })
  // `reviewPass` and `receive` end with the same code 1006 and differ in the status name alone.
  moveOnCall('reviewPass', '审核通过', stageOf('1006', '审核通过', 'tracked'))
  moveOnCall('reviewNotPass', '退回', stageOf('1002', '已退回', 'returned'))
  moveOnCall('receive', '接收', stageOf('1006', '已接收', 'tracked'))
  // The parent id is put together like `ofDept`: ship, year and department. The new file goes to
  // the front because the list starts with the latest, and its history already contains the
  // archiving step.
  moveOnCall('archive', '存档', stageOf('1008', '已存档', 'done'), ({ vesselId, fileName, creater, operationHisResponseList }) =>
    archive.unshift(archived(`${vesselId}-${year}-D11`, fileName, creater, 0, operationHisResponseList)),
  )

  // A ship gets itself as the one owner, while an account without a `vesselId` gets the ships and
  // the departments.
  read('/txFileArchiveInfo/query/getArchiveInfoShipDeptList', ({ account }) =>
    owners.filter(({ id }) => !account.vesselId || id === account.vesselId),
  )
  read('/txFileArchiveInfo/query/getArchiveInfoByPage', ({ query }) =>
    pageOf(archive, query, {
      customFilters: {
        updateStartTime: since('modifyDate'),
        updateEndTime: until('modifyDate'),
        reportStartTime: since('reportDate'),
        reportEndTime: until('reportDate'),
        archiveStartTime: since('archiveDate'),
        archiveEndTime: until('archiveDate'),
      },
    }),
  )
}
