import {
  operationShippingBillInfoFindInfoById,
  operationShippingBillInfoGetPageByCondition,
  operationShippingBillInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploaded } from './cargoRecord'

export const { list: MarineFreightList, detail: MarineFreightListDetail } = cargoRecord({
  title: 'operation.MarineFreightList',
  detailTitle: 'operation.MarineFreightListDetail',
  fetchPage: operationShippingBillInfoGetPageByCondition,
  fetchRecord: operationShippingBillInfoFindInfoById,
  statuses: operationShippingBillInfoStatusOptions,
  opens: 'MarineFreightListDetail',
  named: ['operation.OceanFreightInvoice', 'templateName'],
  document: uploaded('shippingBillId'),
  voyageFirst: 'insp.own.voyage',
})
