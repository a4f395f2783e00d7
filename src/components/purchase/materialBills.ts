import type { RelatedBills } from '@/shared/records/relatedBills'

/** The bills of material purchasing, by the codes of their kinds. */
export const materialBills: RelatedBills['screens'] = {
  '0': ['MaterialCgApplyDetail', 'id'],
  '1': ['MaterialInquiryDetail', 'id'],
  '2': ['MaterialQuotationDetail', 'id'],
  '3': ['MaterialParityDetail', 'enquiryId'],
  '4': ['materialPurchaseDetail', 'id'],
}
