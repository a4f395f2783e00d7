import type { Data } from '@/api/call'
import type { RouteName } from '@/router/table'
import type { Target } from '@/router/navigation'
import type { Card } from '@/shared/cells/card'
import type { HistorySource } from '@/shared/records/histories'
import type { RelatedBills } from '@/shared/records/relatedBills'
import { materialBillHistory, naviPurchaseHistory, spareBillHistory, type BillType } from './histories'

/** The chain of bills for the purchase of one kind of goods, from the application to the statement. */
export interface Chain {
  /** The screens by the kind of bill: '0' application, '1' inquiry, '2' quotation, '3' comparison, '4' order. */
  bills: RelatedBills['screens']
  statement: RouteName
  history: (billType: BillType) => HistorySource
  /** The heading of a group of lines: the device, or the type of goods. */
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
  // Statements of charts have the history of the whole chain, like the bills for materials.
  history: (billType) => (billType === 'bill' ? materialBillHistory(billType) : naviPurchaseHistory(billType)),
  heading: { title: ['cg.materialPurchase.maTypeName', 'mcTypeName'] },
}

/** Opens the bill of a row. `kind` is the kind of bill, `id` the row's field with the bill's id. */
export const toBill =
  ({ bills }: Chain, kind: string, id: string) =>
  (row: Data): Target => {
    const [name, idName] = bills[kind]!
    return { name, query: { [idName]: row[id] } }
  }
