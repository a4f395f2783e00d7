/*
 * Keeps ship certificates, their surveys and their replaced versions in memory, and serves and
 * changes them. At startup each ship gets one certificate of every kind, then older versions and
 * surveys are derived from these rows. A survey belongs to a certificate through `crtId` and
 * `version` together. The due date and the warnings on a certificate are copies worked out from
 * its open survey and its end date, so code that changes a survey or a version must call
 * `updateSurvey` afterwards. All handlers share the arrays and the id counter inside the exported
 * function.
 */
import { company, daysFromToday, departments, many, people, ships } from '../firm/fleet'
import { ApiError, visibleTo, type Kit, type Row } from '../kit'
import { ignored, pageOf } from '../pages'

/**
 * The entries in `kinds` refer to this list by position, so a new agency belongs at the end. The
 * first one also carries out all the generated surveys. `as const` lets the compiler check those
 * positions.
 */
const agencies = [
  ['A1', '中国船级社', 'China Classification Society'],
  ['A2', '上海海事局', 'Shanghai MSA'],
  ['A3', '中国船东互保协会', 'China P&I Club'],
  ['A4', '挪威船级社', 'DNV'],
  // Has no English name.
  ['A5', '长江航务管理局船舶检验处', ''],
] as const
/**
 * Also addressed by position. Index 3, equipment, is the one for which `certificate` fills in the
 * manufacturer, model and amount.
 */
const types = [
  ['T1', '法定证书', 'Statutory'],
  ['T2', '入级证书', 'Class'],
  ['T3', '保险证书', 'Insurance'],
  ['T4', '设备证书', 'Equipment'],
] as const
const surveyItems = [
  ['S1', '年度检验', 'Annual survey'],
  ['S2', '中间检验', 'Intermediate survey'],
  ['S3', '坞内检验', 'Docking survey'],
  ['S4', '换证检验', 'Renewal survey'],
] as const
const codes: Record<string, readonly (readonly [string, string, string])[]> = {
  ISSUE_DEPT: agencies,
  CRT_TYPE: types,
  SURVEY_ITEM: surveyItems,
}
const currencies = [
  ['1', '人民币', 'CNY'],
  ['2', '美元', 'USD'],
  ['3', '新加坡元', 'SGD'],
] as const

/** Name, English name, indexes in `types` and `agencies`, years of validity (0: unlimited), whether surveys are due. */
const kinds = [
  ['安全管理证书', 'Safety Management Certificate', 0, 0, 5, true],
  ['国际载重线证书', 'International Load Line Certificate', 0, 0, 5, true],
  ['国际防止油污证书', 'International Oil Pollution Prevention Certificate (IOPP)', 0, 0, 5, true],
  ['船舶入级证书', 'Certificate of Class', 1, 3, 5, true],
  ['国际船舶保安证书', 'International Ship Security Certificate', 0, 0, 5, true],
  ['船舶国籍证书', 'Certificate of Registry', 0, 1, 5, false],
  ['国际吨位证书', 'International Tonnage Certificate', 0, 0, 0, false],
  ['燃油污染损害民事责任保险或其他财务保证证书', '', 2, 2, 1, false],
  ['救生筏检修证书', 'Liferaft Service Certificate', 3, 4, 1, false],
] as const

const remarks = [
  '',
  '正本在船上，副本存公司。',
  '上次检验留下的两项船级条件已在离港前关闭；下次检验前请备好检验报告、条件清单和各项设备的有效证书，并提前一周通知验船师登轮。',
  '',
  'No conditions of class.',
]

/** Days until a certificate expires or a survey is due; negative if overdue. */
const daysLeft = [412, 1310, 28, 760, -9, 1080, 255, 61, 930, 1495]

/**
 * Today's date is parsed the same way as the argument, so the time of day doesn't enter the
 * difference. A missing date gives NaN, which is why `warning` tests for it first.
 */
const daysUntil = (date: unknown) => (Date.parse(String(date)) - Date.parse(daysFromToday())) / 86_400_000

/** Sets the warnings for dates that are near or past. */
function withWarnings(certificate: Row): Row {
  // The result joins a level and a name. With 90 days of notice, 28 days left gives
  // "warningChange", -9 gives "dangerChange" and 91 gives an empty string. A date that is today is
  // still a warning.
  const warning = (date: unknown, notice: number, name: string) =>
    !date || daysUntil(date) > notice ? '' : `${daysUntil(date) < 0 ? 'danger' : 'warning'}${name}`
  // Changes the row it gets and returns the same object. Both fields are set on each call, so a
  // warning that no longer applies is cleared.
  return Object.assign(certificate, {
    crtWarning: warning(certificate.endDate, 90, 'Change'),
    surveyWarning: warning(certificate.surveyDate, 30, 'Check'),
  })
}

/** The certificates of all ships, with their surveys and former versions. */
export default function ({ resource, read, write }: Kit) {
  // Holds finished and open surveys of all certificates. An empty `surveyFinishDate` marks an open
  // one.
  const surveys: Row[] = []
  const oldVersions: Row[] = []
  // Shared by surveys and certificates. The letter in front tells the two apart.
  let nextId = 1

  // The version must match too, so surveys of a replaced version no longer count. New surveys go
  // to the front of the array, so the latest open one is found first. The comparison is strict,
  // and versions must therefore be stored as numbers.
  const openSurvey = ({ crtId, version }: Row) =>
    surveys.find((survey) => survey.crtId === crtId && survey.version === version && !survey.surveyFinishDate)

  // The order, ship by ship with all kinds in turn, is what lets the loop below find the kind of a
  // row again from its index.
  const certificates = resource('/certificate', {
    noWorkflow: true,
    rows: ships.flatMap((ship, place) => kinds.map((_, kind) => certificate(ship, place, kind))),
  })
  certificates.forEach((row, index) => {
    // Comes before the surveys and warnings are added, so the copy doesn't inherit those fields.
    if (row.version === 2) oldVersions.push(versionBefore(row))
    if (kinds[index % kinds.length]![5]) addSurveys(row, index)
    // Needed for certificates without an open survey, which `updateSurvey` hasn't handled.
    withWarnings(row)
  })

  function addSurveys(row: Row, index: number): void {
    const { crtId, version } = row
    const [surveyBodyId, surveyBody] = agencies[0]
    // `offset` counts days from today. The remainder by 3 leaves out the renewal survey.
    const make = (offset: number, number: number): Row => {
      const [surveyItemId, surveyItem] = surveyItems[number % 3]!
      const common = { crtId, version, surveyItemId, surveyItem, surveyBodyId, surveyBody, surveyDate: daysFromToday(offset) }
      // `nextId` has already gone up when the remark is chosen: survey S1 gets the remark at index
      // 2.
      return { ...common, surveyId: `S${nextId++}`, windowPeriodFront: '90', windowPeriodBack: '90', remark: remarks[nextId % 5] }
    }
    // Keeps the due date within a year but lets overdue ones stay negative. Index 0 picks 760,
    // which becomes 30 days; index 3 picks -9 and stays there.
    const due = daysLeft[(index * 7 + 3) % daysLeft.length]! % 365
    // Adds up to three finished surveys at yearly steps before the due date, each completed four
    // days early. With a due date 30 days ahead, the latest was planned for 335 days ago and
    // finished 339 days ago.
    many(index % 4, (years) =>
      surveys.push({
        ...make(due - 365 * (years + 1), years),
        surveyFinishDate: daysFromToday(due - 365 * (years + 1) - 4),
        surveyCost: years % 2 ? '' : '3200',
        operatorUserName: people[index % people.length]!.name,
      }),
    )
    // Some certificates have no scheduled survey.
    if (index % 5 === 4) return
    // Must be in the array before `updateSurvey` looks for it.
    surveys.unshift({ ...make(due, index), surveyFinishDate: null })
    updateSurvey(row)
  }

  /** Copies the id and the due date of the open survey to the certificate. */
  function updateSurvey(row: Row): void {
    // Without an open survey both fields become null, which also clears the survey warning in the
    // next step.
    const { surveyId = null, surveyDate = null } = openSurvey(row) ?? {}
    withWarnings(Object.assign(row, { surveyId, surveyDate }))
  }

  function certificateById(id: unknown): Row {
    const row = certificates.find((row) => row.id === String(id))
    if (!row) throw new ApiError('CERTIFICATE_GONE')
    return row
  }

  read('/certificate/query/getPage', ({ query, account }) =>
    pageOf(visibleTo(account, certificates), query, {
      customFilters: {
        // The line break between the names keeps a search from matching the end of one and the
        // start of the other.
        crtName: ({ crtName, crtNameEn }, words) =>
          `${crtName}\n${crtNameEn}`.toLowerCase().includes(words.toLowerCase()),
        vesselIdArr: 'vesselId',
        issueDeptIdArr: 'issueDeptId',
        // Any status other than "change" selects by the survey warning.
        crtStatus: ({ crtWarning, surveyWarning }, status) => !!(status === 'change' ? crtWarning : surveyWarning),
        companyId: ignored,
      },
    }),
  )
  read('/certificate/query/getDetail', ({ query }) => {
    // The survey is added to a copy, so it isn't stored in the certificate itself. An unknown id
    // gives undefined.
    const row = certificates.find(({ id }) => id === query.id)
    return row && { ...row, crtSurvey: openSurvey(row) ?? null }
  })
  read('/certificate/query/getHistoryPage', ({ query }) => pageOf(oldVersions, query))

  // Drops the survey that `getDetail` added and turns an empty end date into null. A body without
  // an end date also yields null, so an update has to send the whole form.
  const formValues = ({ crtSurvey: _survey, ...fields }: Row): Row => ({ ...fields, endDate: fields.endDate || null })

  write('/certificate/api/create', ({ body }) => {
    // The `crtId` becomes, for example, CN57, which can't clash with the generated C1, C2 and so
    // on.
    const id = `N${nextId++}`
    certificates.unshift(withWarnings({ ...formValues(body), id, crtId: `C${id}`, version: 1, surveyDate: null }))
  })
  // A renewal moves the old row to the history and puts the new one in its place in the list.
  // `crtId` has to come with the body, as it is the link to the surveys. Since the version goes
  // up, surveys of the old version stop counting and the due date is reset.
  write('/certificate/api/change', ({ body }) => {
    const old = certificateById(body.id)
    oldVersions.unshift(old)
    const renewed = { ...formValues(body), id: `N${nextId++}`, version: Number(old.version) + 1 }
    certificates[certificates.indexOf(old)] = renewed
    updateSurvey(renewed)
  })
  // The survey id and date in the body don't last: `updateSurvey` overwrites them from the open
  // survey.
  write('/certificate/api/update', ({ body }) => updateSurvey(Object.assign(certificateById(body.id), formValues(body))))
  write('/certificate/api/delete', ({ body }) => void certificates.splice(certificates.indexOf(certificateById(body.id)), 1))

  const certificateOf = (survey: Row) => certificates.find(({ crtId }) => crtId === survey.crtId)!

  read('/certificateSurvey/query/getPage', ({ query }) => pageOf(surveys, query))
  read('/certificateSurvey/query/getDetail', ({ query }) => surveys.find(({ surveyId }) => surveyId === query.surveyId))
  // Has two uses. With `nextSurvey`, the current survey exists and is completed under the name of
  // the account, then the next one is opened. Without it, the current survey is itself the new
  // one. A survey that can't be found raises the error before anything changes.
  write('/certificateSurvey/api/save', ({ body: { currentSurvey, nextSurvey }, account }) => {
    // The version is converted because `openSurvey` compares it strictly. The null finish date
    // makes the survey open, whatever the body says.
    const addSurvey = (survey: Row) =>
      void surveys.unshift({ ...survey, version: Number(survey.version), surveyId: `S${nextId++}`, surveyFinishDate: null })
    if (nextSurvey) {
      const survey = surveys.find(({ surveyId }) => surveyId === currentSurvey.surveyId)
      if (!survey) throw new ApiError('SURVEY_GONE')
      Object.assign(survey, currentSurvey, { operatorUserName: account.person.name })
      addSurvey(nextSurvey)
    } else addSurvey(currentSurvey)
    updateSurvey(certificateOf(currentSurvey))
  })
  write('/certificateSurvey/api/delete', ({ body }) => {
    const [deleted] = surveys.splice(surveys.findIndex(({ surveyId }) => surveyId === body.surveyId), 1)
    // Runs after the removal, so the certificate takes over another open survey or loses its due
    // date.
    if (deleted) updateSurvey(certificateOf(deleted))
  })

  // An unknown code gives an empty list and no error.
  read('/certificateConst/query/getList', ({ query }) => ({
    records: (codes[query.constCode ?? ''] ?? []).map(([constKey, constValue, constValueEn]) => ({
      constKey,
      constValue,
      constValueEn,
    })),
  }))
  read('/certificateCurrency/query/getList', () =>
    currencies.map(([parameterKey, parameterValue, parameterValueEn]) => ({
      parameterKey,
      parameterValue,
      parameterValueEn,
    })),
  )
  read('/certificateDept/query/getList', () => departments)
  read('/certificateVessel/query/getList', ({ account }) => visibleTo(account, ships))
}

/**
 * `index` numbers certificates across all ships, and most variation comes from its remainders.
 * There are nine kinds but ten values in `daysLeft`, so the same kind gets a different value on
 * the next ship.
 */
function certificate(ship: (typeof ships)[number], place: number, kind: number): Row {
  const [crtName, crtNameEn, type, agency, years] = kinds[kind]!
  const index = place * kinds.length + kind
  // The remainder keeps the days left below the term. For five years, 412 stays 412 and the start
  // is 1413 days ago; for one year, 930 becomes 200. Unlimited kinds divide by 1 and get 0, so the
  // start falls back to 2400 days ago.
  const left = daysLeft[index % daysLeft.length]! % (years * 365 || 1)
  const responsible = departments[index % 3]!
  return {
    crtId: `C${index + 1}`,
    version: index % 3 ? 2 : 1,
    compId: company.compId,
    crtName,
    crtNameEn,
    vesselId: ship.vesselId,
    vesselName: ship.vesselName,
    crtNo: index % 11 ? `${['SH', 'CCS', 'QD'][index % 3]}${25_000_000 + index * 7919}` : '',
    crtTypeId: types[type][0],
    crtType: types[type][1],
    issueDeptId: agencies[agency][0],
    issueDept: agencies[agency][1],
    startDate: daysFromToday(left - years * 365 || -2400),
    usefulLife: years ? 0 : 1,
    endDate: years ? daysFromToday(left) : null,
    windowPeriodFront: years ? '90' : '',
    windowPeriodBack: index % 2 ? 0 : '',
    manufacturer: type === 3 ? '上海航天船舶救生设备有限公司' : '',
    model: type === 3 ? 'HYF-A25' : '',
    amount: type === 3 ? '2' : '',
    commonUseFlag: index % 4 ? '1' : '0',
    savePlace: index % 2 ? '船长室证书柜' : '公司档案室',
    responsibilityDepartmentId: responsible.deptId,
    responsibilityDepartment: responsible.deptName,
    principal: people[index % people.length]!.name,
    remark: remarks[index % 5],
    appendixFileUrls: ['F6,F7', 'F7', '', 'F6'][index % 4],
  }
}

const versionBefore = (row: Row): Row => {
  // The former version starts five years before the current one and ends on the day the current
  // one starts. An unlimited certificate keeps its null end date. The id gets a new prefix, while
  // `crtId` stays the same and ties the versions together.
  const startDate = daysFromToday(daysUntil(row.startDate) - 5 * 365)
  const endDate = row.endDate && row.startDate
  return { ...row, id: `E${row.id}`, version: 1, startDate, endDate, replacementCost: '4800', currency: '人民币' }
}
