/*
 * Builds sample rows for document change requests, reviews, change notices, ship receipts,
 * withdrawals and loans, and answers the calls that page through them. Fields are picked by the
 * remainder of a row's index, and dates count back from the day on which the rows are made. The
 * order of the constants matters: receipts are copied from the issued notices, the loop then
 * writes totals back into the notices, and withdrawals are derived from the receipts. The exported
 * function registers five lists through one helper and the loans through a handler of their own.
 */
import { daysFromToday, departments, many, shipAt } from '../firm/fleet'
import { documentAt, personAt } from '../firm/ism'
import { splitDetails, type Kit, type Resource, type Row } from '../kit'
import { ignored, pageOf } from '../pages'

const reasons = ['主管机关检查提出意见', '新公约生效', '船舶反馈操作步骤与设备不符', '内部审核发现的不符合项']
const contents = ['增加开航前与码头的联系程序。', '更新应急联系人。', '明确轮机长与大副的分工。']
const remarks = ['', '请各船于收到后一周内组织学习。', '旧版文件由大副统一收回并销毁，销毁时须有两人在场，填写记录并由船长签字后寄回公司海务部；如有缺失，请说明原因。']
const disposals = ['由大副和二副在场销毁，记录已由船长签字寄回公司海务部；其中一份封面缺失，已在记录中说明原因，并经公司海务部电话确认。', '', '已碎纸处理。']

/**
 * Index 5 gives an empty reason and content, because 5 % 6 is 5, together with version 3/1 and
 * file type 2.
 */
const request = (index: number): Row => {
  const { deptId, deptName } = departments[index % 5]!
  const { folderId, templateName } = documentAt(index)
  return {
    fileName: templateName,
    fileFolderId: folderId,
    fileTypeId: index % 4 ? '2' : '1',
    fileTemplateType: documentAt(index).fileTemplateType,
    version: `3/${index % 4}`,
    deptId,
    deptName,
    vesselId: shipAt(index).vesselId,
    reason: index % 6 === 5 ? '' : reasons[index % reasons.length],
    content: index % 6 === 5 ? '' : contents[index % contents.length],
    applyUser: personAt(index),
    applyDate: daysFromToday(-2 - index * 2),
    remark: remarks[index % remarks.length],
  }
}

/**
 * A review covers one to three documents. The first is a new edition with attachment F2, later
 * ones are modifications without an attachment. Index 2 has three details, with the ids 2-0, 2-1
 * and 2-2.
 */
const review = (index: number): Row => ({
  deptId: departments[index % 5]!.deptId,
  place: ['公司会议室', '视频会议', '远洋明珠轮'][index % 3],
  fileTypeId: index % 3 ? '20' : '10',
  fileTypeName: index % 3 ? '手册文件' : '其他文件',
  makeUser: personAt(index + 8),
  makeDate: daysFromToday(-2 - index * 4),
  remark: remarks[index % remarks.length],
  spAmount: '',
  detailList: many(1 + (index % 3), (place) => ({
    id: `${index}-${place}`,
    fileName: documentAt(index + place).templateName,
    type: place ? '修改' : '换版',
    appendixIds: place ? '' : 'F2',
    modifier: personAt(index + place),
  })),
})

/** Matches the rows that `kit.ts` creates as approved: two of five. */
const isApproved = (index: number): boolean => index % 5 > 2

/**
 * The number counts down from 30, so index 3 gives 027 and no two notices share a number; the
 * matching of receipts to notices relies on that. Index 3 is approved: made 20 days ago, issued 18
 * days ago, effective 4 days ago. An unapproved notice has an empty issue date, which keeps it out
 * of the receipts.
 */
function notice(index: number): Row {
  const makeDate = daysFromToday(-2 - index * 6)
  const year = makeDate.slice(0, 4)
  // The first document goes from 2.0 to 3.0 as a new edition. Later ones get a minor version, the
  // second for example from 3.0 to 3.1.
  const details = many(1 + (index % 4), (place) => ({
    id: `${index}-${place}`,
    documentNumber: `CVN-${String(documentAt(index + place).folderId)}-${String(place + 1).padStart(2, '0')} ${String(documentAt(index + place).templateName)}`,
    modification: place ? '局部修改' : '换版',
    reasons: reasons[(index + place) % reasons.length],
    oldVersionNo: `${2 + place}.0`,
    newVersionNo: place ? `${2 + place}.1` : '3.0',
    mainContents: contents[(index + place) % contents.length],
    appendixFlag: 'F2',
  }))
  return {
    deptId: departments[index % 5]!.deptId,
    noticeNo: `XG-${year}-${String(30 - index).padStart(3, '0')}`,
    year,
    count: details.length,
    makeUser: personAt(index + 8),
    makeDate,
    issueDate: isApproved(index) ? daysFromToday(-index * 6) : '',
    effectiveDate: isApproved(index) ? daysFromToday(14 - index * 6) : '',
    remark: remarks[index % remarks.length],
    spAmount: '',
    details,
  }
}

/**
 * Six of the indexes 0 to 15 are approved (3, 4, 8, 9, 13 and 14), which leads to 36 receipts.
 */
const notices = many(16, notice)

/** Six ships receive each issued notice and withdraw the old version of its documents. */
const receipts = notices
  .filter(({ issueDate }) => issueDate)
  .flatMap((issued) => many(6, () => issued))
  .map((issued, index): Row => ({ ...issued, ...shipAt(index), vessel_id: shipAt(index).vesselId }))

// Approval is tested on the position in the whole list of receipts, not within one notice. The
// first issued notice owns positions 0 to 5, of which 3 and 4 count, so it gets 2/6; the fourth
// owns 18 to 23 and gets 3/6. A notice that was not issued gets 0/6. The receipts were copied
// before this loop, so they don't carry the two totals.
for (const notice of notices) {
  const received = receipts.filter(({ noticeNo }, index) => noticeNo === notice.noticeNo && isApproved(index))
  notice.receiving = notice.recovery = `${received.length}/6`
}

/**
 * Destruction takes the date on which the new version becomes effective. `number` runs from 2 to
 * 4.
 */
const withdrawal = (receipt: Row, index: number): Row => ({
  ...receipt,
  executor: personAt(index + 1),
  destructionDate: receipt.effectiveDate,
  number: 2 + (index % 3),
  detailRemark: disposals[index % disposals.length],
})

/**
 * Two of three loans have come back, four days after they began: index 1 was lent 5 days ago and
 * returned yesterday. If the index divides by 3, `backDate` stays empty.
 */
const loan = (index: number): Row => {
  const { vesselId: vesselBandId, vesselName: vesselBandName } = shipAt(index)
  return {
    documentName: documentAt(index).templateName,
    deptId: departments[index % 5]!.deptId,
    vesselBandId,
    vesselBandName,
    dutyName: index % 2 ? '体系专员' : '大副',
    borrowingUser: personAt(index + 2),
    borrowingDate: daysFromToday(-index * 5),
    backDate: index % 3 ? daysFromToday(-index * 5 + 4) : '',
    remark: index % 4 ? '' : '用于船员培训',
  }
}

/** Requests to change documents, reviews, change notices with their receipts, withdrawn and lent documents. */
export default function ({ resource, read }: Kit) {
  const periodParams = ['startDate', 'endDate'] as const
  /** In these records, `status` is the name of the status, not its code. */
  function records(path: string, { asDetail = (row) => row, ...description }: Resource): void {
    // Works on a copy, so the stored row keeps its own `status`.
    const asRow = (row: Row) => ({ ...row, status: row.statusName })
    // A description can replace the page path and the period parameters, because it is spread
    // after them, but not `asRow`, which follows it. Details pass through `asRow` first, so
    // `splitDetails` receives the status name too.
    resource(path, { page: 'query/getPageByCondition', periodParams, ...description, asRow, asDetail: (row) => asDetail(asRow(row)) })
  }

  records('/ismFileModificationApplyInfo', {
    detail: 'query/getApplyInfoById',
    queueParam: 'statusFlagArr',
    dateField: 'applyDate',
    rows: many(27, request),
  })
  records('/ismFileModificationAppraisalInfo', {
    detail: 'query/getAppraisalInfoById',
    queueParam: 'statusFlagArr',
    dateField: 'makeDate',
    rows: many(14, review),
  })
  records('/ismDocumentModificationInfo', {
    detail: 'query/getInfo',
    queueParam: 'searchType',
    dateField: 'makeDate',
    asDetail: splitDetails,
    rows: notices,
  })
  records('/ismDocumentReceivingInfo', {
    detail: 'query/getInfo',
    queueParam: 'searchType',
    dateField: 'issueDate',
    asDetail: splitDetails,
    rows: receipts,
  })
  records('/ismDocumentRecoveryInfo', {
    detail: 'query/getInfo',
    queueParam: 'searchType',
    dateField: 'destructionDate',
    rows: receipts.map(withdrawal),
  })
  const loans = many(25, loan)
  // An account with a `vesselId` gets the loans of that ship, one without gets the full list.
  read('/ismLoanRegistrationInfo/query/selectInfoList', ({ query, account: { vesselId } }) =>
    pageOf(vesselId ? loans.filter(({ vesselBandId }) => vesselBandId === vesselId) : loans, query, {
      dateField: 'borrowingDate',
      periodParams,
      customFilters: { searchType: ignored },
    }),
  )
}
