/*
 * Serves the bills of purchases for three types of goods, with their details, approvals and
 * histories. Each pass of the loop creates the purchases of one type and registers their lists,
 * using bills.has to leave out purchases that have not reached a given bill. Details look up the
 * whole purchase through chainOf to add related bills. Approvals are passed to decide under a task
 * id made from the bill's id. Applications and inquiries have no workflow, so the loop stores them
 * in withoutApproval, from which the operation history later reads their maker and date.
 */
import { isLongAgo } from '../firm/fleet'
import { charts, materials, spareParts } from '../firm/goods'
import { bills, purchases } from '../firm/purchases'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

type Purchase = ReturnType<typeof purchases>[number]
/**
 * Derived from bills.has, so the names of the bills are defined in one place.
 */
type Kind = Parameters<typeof bills.has>[0]

/** The types of goods, with the paths of their bills from the application to the statement. */
const purchaseTypes = [
  {
    paths: ['/purSpApplInfo', '/purSpEnquiryInfo', '/purSpQuotesInfo', '/purSpParityInfo', '/purSpPurchasInfo', '/purSpBillInfo'],
    purchaseType: { letter: 'B', name: '备件', groups: spareParts, maxQuantity: 12 },
  },
  {
    paths: ['/purMaApplInfo', '/purMaEnquiryInfo', '/purMaQuotesInfo', '/purMaParityInfo', '/purMaPurchasInfo', '/purMaBillInfo'],
    purchaseType: { letter: 'W', name: '物料', groups: materials, maxQuantity: 60 },
  },
  {
    paths: ['/purMapApplInfo', '/purMapEnquiryInfo', '/purMapQuotesInfo', '/purMapParityInfo', '/purMapPurchasInfo', '/purMapBillInfo'],
    purchaseType: { letter: 'H', name: '航海资料', groups: charts, maxQuantity: 4 },
  },
] as const

/** Adds the quotations to a comparison, with status codes that depend on its approval. */
function comparisonDetail(row: Row, { quotations }: Purchase): Row {
  const isDone = row.state === 'done'
  // Indexed by the position of the quotation. In a finished comparison the first gets '60' and is
  // the only one with controlBtn1, the second gets '45' and the third '31'.
  const statuses = isDone ? ['60', '45', '31'] : ['33', '33', '31']
  // The settlementFlag counts from 1, hence the subtraction: '1' picks the first name, '3' the
  // last.
  return {
    ...row,
    workFlowId: row.workflowId,
    status: isDone ? '46' : row.state === 'returned' ? '34' : '44',
    btnApprove: !isDone,
    btnEdit: false,
    quotesList: quotations.map((quotation, place) => ({
      ...quotation,
      status: statuses[place],
      controlBtn1: isDone && !place,
      gyRecommend: String(place === 1 ? 0 : ''),
      settlementFlagName: ['月结', '货到付款', '预付'][Number(quotation.settlementFlag) - 1],
      invoice: quotation.invoiceFlag === '1' ? '增值税专用发票' : '增值税普通发票',
      currencyRates: quotation.currencyId === 2 ? '0.14' : '1',
    })),
  }
}

/**
 * Keyed by the queryType of the history requests, with Chinese and English names for their
 * messages.
 */
const steps: Record<string, [name: string, nameEn: string]> = {
  appl: ['申请单', 'Application'],
  enquiry: ['询价单', 'Inquiry'],
  parity: ['比价单', 'Comparison'],
  purchas: ['采购单', 'Order'],
  bill: ['结算单', 'Statement'],
}

/** The purchases of the firm: spare parts, materials and charts, from the application to the statement. */
export default function ({ resource, read, write, decide, taskOf, historyOf }: Kit) {
  /** Applications and inquiries by their ids. */
  const withoutApproval = new Map<unknown, Row>()

  for (const { paths, purchaseType } of purchaseTypes) {
    // Taken by position, so the paths of each type must stay in the order from application to
    // statement.
    const [applications, inquiries, offers, comparisons, orders, statements] = paths
    const all = purchases(purchaseType, 84)
    // The index in the full list identifies a purchase for bills.has, so this must filter the full
    // list and not one that was already shortened.
    const having = (kind: Kind) => all.filter((_, index) => bills.has(kind, index))
    // The result is asserted to exist, so callers must pass an id from this list. Comparisons are
    // looked up here by their own id too.
    const chainOf = (id: unknown) =>
      all.find(({ inquiry, order, statement, quotations }) =>
        [inquiry.id, order.id, statement.id, ...quotations.map(({ quotesId }) => quotesId)].includes(id),
      )!
    // Returns a function that fits asDetail. A quotation is found by its quotesId, other bills by
    // their id.
    const withRelated = (kind: 'inquiry' | 'quotation' | 'comparison' | 'order') => (row: Row) => {
      return { ...row, relevantBillList: chainOf(row.quotesId ?? row.id).relatedTo(kind) }
    }
    for (const { application, inquiry } of all) {
      withoutApproval.set(application.id, application).set(inquiry.id, inquiry)
    }
    // Options shared by the lists below. They are spread first, so that a list can replace single
    // ones, as the applications do with customFilters.
    const calls = {
      page: 'query/selectPage',
      detail: 'query/selectDetail',
      searchParam: 'title',
      dateField: 'makeDate',
      periodParams: ['bdate', 'edate'] as const,
      customFilters: { isLandBased: ignored, searchSource: ignored, type: ignored, appType: ignored },
    }
    // Repeats the workflow id under a second spelling and offers approval only while the row has a
    // task.
    const inWorkflow = (row: Row) => ({ ...row, workFlowId: row.workflowId, btnApprove: !!row.taskId })

    resource(applications, {
      ...calls,
      idParam: 'applId',
      // This list always shows all applications.
      customFilters: { ...calls.customFilters, queryType: ignored },
      noWorkflow: true,
      rows: all.map(({ application }) => application),
    })
    // An inquiry is listed only once its purchase has quotations, though withoutApproval knows
    // them all.
    resource(inquiries, {
      ...calls,
      idParam: 'enquiryId',
      noWorkflow: true,
      asDetail: withRelated('inquiry'),
      rows: having('quotation').map(({ inquiry }) => inquiry),
    })
    // One row per inquiry with its quotations inside. The row takes the id of the first quotation,
    // and the shared detail call is switched off because the read below finds single quotations by
    // quotesId.
    resource(offers, {
      ...calls,
      detail: undefined,
      noWorkflow: true,
      rows: having('quotation').map(({ inquiry, quotations }) => ({
        ...inquiry,
        id: quotations[0]!.quotesId,
        quotesVendorList: quotations,
      })),
    })
    const quotations = all.flatMap((chain) => chain.quotations)
    // An unknown quotesId gives undefined instead of reaching chainOf, which needs a known id.
    read(`${offers}/${calls.detail}`, ({ query }) => {
      const quotation = quotations.find(({ quotesId }) => quotesId === query.quotesId)
      return quotation && withRelated('quotation')(quotation)
    })
    resource(comparisons, {
      ...calls,
      idParam: 'enquiryId',
      // The row first gets its related bills, then the quotations of its purchase and the codes
      // that depend on its state.
      asDetail: (row) => comparisonDetail(withRelated('comparison')(row), chainOf(row.id)),
      progress: bills.progressOf('comparison'),
      rows: having('comparison').map(({ comparison }) => comparison),
    })
    resource(orders, {
      ...calls,
      idParam: 'purchaseId',
      asDetail: (row) => withRelated('order')(inWorkflow(row)),
      progress: bills.progressOf('order'),
      rows: having('order').map(({ order }) => order),
    })
    resource(statements, {
      ...calls,
      idParam: 'billId',
      asDetail: inWorkflow,
      // Older statements have been approved.
      progress: (row) => (isLongAgo(row.makeDate) ? 'done' : undefined),
      rows: having('statement').map(({ statement }) => ({ ...statement, approveStatus: '' })),
    })

    // Orders and statements take decisions under two paths, with and without the prefix, and
    // comparisons under one. That makes five routes for each type of goods.
    for (const path of [`/purchase-se${orders}`, `/purchase-se${statements}`, orders, statements, comparisons]) {
      write(`${path}/api/approveWorkFlow`, ({ body, account }) => {
        // The first id present in the body names the task, so a purchaseId wins over the others.
        // Only the number 1 counts as approval; the text '1' does not.
        decide(
          `T${body.purchaseId ?? body.billId ?? body.enquiryId}`,
          body.isApprove === 1,
          body.auditMind ?? '',
          account,
        )
        return null
      })
    }
  }

  read('/billOperateHis/query/getBillOperateHis', ({ query }) => {
    // Applications and inquiries are registered without a workflow, so their history is a single
    // entry made up here. Other bills have recorded operations.
    if (!['appl', 'enquiry'].includes(query.queryType ?? '')) return historyOf(query.billId, 'operations')
    const [name, nameEn] = steps[query.queryType!]!
    // An unknown id still gives an entry, but without user and date.
    const { makeUserName, makeDate } = withoutApproval.get(query.billId) ?? {}
    const creation = {
      operateUser: makeUserName,
      operateDate: makeDate,
      dealMsg: `编制${name}`,
      dealMsgEn: `${nameEn} made`,
    }
    return [{ ...creation, approveResult: '', verifyRemark: '' }]
  })
  read('/purSupplyMatCommon/query/selectBillHistory', ({ query }) => {
    // A bill without a task has no approvals and no operations, so only its creation is returned,
    // without an end time.
    const { steps: approvals = [] as Row[], operations = [] as Row[] } = taskOf(String(query.billId)) ?? {}
    const [name, nameEn] = steps[query.queryType ?? ''] ?? steps.appl!
    // The last operation is taken as the creation, which relies on the operations being ordered
    // from newest to oldest.
    const creation = {
      taskName: `编制${name}`,
      taskNameEn: `${nameEn} made`,
      endTime: operations.at(-1)?.operateDate,
      operatorMajorRoleName: '商务主管',
      operatorName: '孙丽',
      approved: true,
      auditMind: '',
    }
    // The map also makes a new array, so the reverse below doesn't change the order of the task's
    // own steps.
    const approved: Row[] = approvals.map((step) => ({
      ...step,
      taskName: `审核${name}`,
      taskNameEn: `${nameEn} approval`,
    }))
    // The creation comes first, then the approvals in reverse: steps A and B give creation, B, A.
    // An approved step has state 1, a refused one 0.
    return [
      { state: '', datas: [creation] },
      ...approved.reverse().map((step) => ({ state: Number(step.approved), datas: [step] })),
    ]
  })
  // Currencies without an entry, or a missing key, get the rate 1.
  read(
    '/newsExchangeRate/query/getExchangeRate',
    ({ query }) => ({ '2': 0.1391, '3': 0.1868 })[query.currencyKey ?? ''] ?? 1,
  )
}
