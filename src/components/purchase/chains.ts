import type { Data } from '@/api/call'
import type { RouteName } from '@/router/table'
import type { Target } from '@/router/navigation'
import type { Card } from '@/shared/cells/card'
import type { HistorySource } from '@/shared/records/histories'
import type { RelatedBills } from '@/shared/records/relatedBills'
import { materialBillHistory, naviPurchaseHistory, spareBillHistory, type BillType } from './histories'

/** The bills by which one kind of goods is bought, from the application to the statement. */
export interface Chain {
  /** Their screens by the codes of their kinds: application, inquiry, quotation, comparison and order. */
  bills: RelatedBills['screens']
  statement: RouteName
  history: (billType: BillType) => HistorySource
  /** Stands over the lines of a bill: what they are for. */
  heading: Card
}

export const spareParts: Chain = {
  bills: {
    '0': ['SpareApplyDetail', 'id'],
    '1': ['SpareInquiryDetail', 'id'],
    '2': ['SpareQuotationDetail', 'id'],
    '3': ['spareParityDetail', 'enquiryId'],
    '4': ['sparePurchaseDetail', 'purchaseId'],
  },
  statement: 'spareStatementDetail',
  history: spareBillHistory,
  heading: {
    title: ['cg.sparePurchase.deviceName', 'deviceName'],
    lines: [
      ['cg.sparePurchase.leaveFacCode', 'leaveFacCode'],
      ['cg.sparePurchase.deviceModel', 'deviceModel'],
      ['cg.sparePurchase.manufacturer', 'manufacturer'],
    ],
  },
}

export const materials: Chain = {
  bills: {
    '0': ['MaterialCgApplyDetail', 'id'],
    '1': ['MaterialInquiryDetail', 'id'],
    '2': ['MaterialQuotationDetail', 'id'],
    '3': ['MaterialParityDetail', 'enquiryId'],
    '4': ['materialPurchaseDetail', 'id'],
  },
  statement: 'materialStatementDetail',
  history: materialBillHistory,
  heading: { title: ['cg.materialPurchase.maTypeName', 'maTypeName'] },
}

export const charts: Chain = {
  bills: {
    '0': ['naviApplyDetail', 'id'],
    '1': ['naviInquiryDetail', 'id'],
    '2': ['naviQuotationDetail', 'id'],
    '3': ['naviParityDetail', 'enquiryId'],
    '4': ['naviPurchaseDetail', 'id'],
  },
  statement: 'naviStatementDetail',
  // Their statements show the steps of the whole chain, as the bills of materials do.
  history: (billType) => (billType === 'bill' ? materialBillHistory(billType) : naviPurchaseHistory(billType)),
  heading: { title: ['cg.materialPurchase.maTypeName', 'mcTypeName'] },
}

/** Leads from a row to its bill; `id` is the field with the bill's id. */
export const toBill =
  ({ bills }: Chain, kind: string, id: string) =>
  (row: Data): Target => {
    const [name, idName] = bills[kind]!
    return { name, query: { [idName]: row[id] } }
  }
