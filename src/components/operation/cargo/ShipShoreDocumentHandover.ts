/*
 * Creates the list of handover documents and the detail screen that it opens, both from one
 * description for cargoRecord.
 */
import {
  operationShipSafetyHandoverInfoFindInfoById,
  operationShipSafetyHandoverInfoGetPageByCondition,
  operationShipSafetyHandoverInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * The list and the document share one label, but the document's name on the record comes from
 * sailingPlanTemplateName.
 */
export const { list: ShipShoreDocumentHandover, detail: ShipShoreDocumentHandoverDetail } = cargoRecord({
  title: 'operation.ShipShoreDocumentHandover',
  detailTitle: 'operation.ShipShoreDocumentHandoverDetail',
  fetchPage: operationShipSafetyHandoverInfoGetPageByCondition,
  fetchRecord: operationShipSafetyHandoverInfoFindInfoById,
  statuses: operationShipSafetyHandoverInfoStatusOptions,
  opens: 'ShipShoreDocumentHandoverDetail',
  documentName: ['operation.ShipShoreDocumentHandover', 'sailingPlanTemplateName'],
  document: filledTemplate,
})
