/*
 * Has cargoRecord build the list and the detail screen of the freight invoices.
 */
import {
  operationShippingBillInfoFindInfoById,
  operationShippingBillInfoGetPageByCondition,
  operationShippingBillInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploadedDocument } from './cargoRecord'

/**
 * The document here is an uploaded one, tied to the record by shippingBillId, and not a filled
 * template. The name of the document is in templateName.
 */
export const { list: MarineFreightList, detail: MarineFreightListDetail } = cargoRecord({
  title: 'operation.MarineFreightList',
  detailTitle: 'operation.MarineFreightListDetail',
  fetchPage: operationShippingBillInfoGetPageByCondition,
  fetchRecord: operationShippingBillInfoFindInfoById,
  statuses: operationShippingBillInfoStatusOptions,
  opens: 'MarineFreightListDetail',
  documentName: ['operation.OceanFreightInvoice', 'templateName'],
  document: uploadedDocument('shippingBillId'),
  voyageFirst: 'insp.own.voyage',
})
