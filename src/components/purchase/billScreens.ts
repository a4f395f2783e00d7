/*
 * Maps the kinds of bills to their detail screens, with one table for each kind of goods. Each
 * entry pairs a route name with the query field that takes the bill's id.
 */
import type { RelatedBills } from '@/shared/records/relatedBills'

/** The bills of a chain by the codes of their kinds: application, inquiry, quotation, comparison and order. */
type BillScreens = RelatedBills['screens']

/**
 * Orders for spare parts take their id as `purchaseId`, those for materials and charts as `id`.
 * Comparisons take `enquiryId` in all three tables.
 */
export const spareBills: BillScreens = {
  '0': ['SpareApplyDetail', 'id'],
  '1': ['SpareInquiryDetail', 'id'],
  '2': ['SpareQuotationDetail', 'id'],
  '3': ['spareParityDetail', 'enquiryId'],
  '4': ['sparePurchaseDetail', 'purchaseId'],
}

export const materialBills: BillScreens = {
  '0': ['MaterialCgApplyDetail', 'id'],
  '1': ['MaterialInquiryDetail', 'id'],
  '2': ['MaterialQuotationDetail', 'id'],
  '3': ['MaterialParityDetail', 'enquiryId'],
  '4': ['materialPurchaseDetail', 'id'],
}

export const naviBills: BillScreens = {
  '0': ['naviApplyDetail', 'id'],
  '1': ['naviInquiryDetail', 'id'],
  '2': ['naviQuotationDetail', 'id'],
  '3': ['naviParityDetail', 'enquiryId'],
  '4': ['naviPurchaseDetail', 'id'],
}
