/*
 * Sets up the list and the detail screen of the metering handover papers through cargoRecord, with
 * a document filled in from a template.
 */
import {
  operationAmountHandoverInfoFindInfoById,
  operationAmountHandoverInfoGetPageByCondition,
  operationAmountHandoverInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * The card reads the document's name from amountHandoverDoc, while the document tab reads it from
 * the template fields of filledTemplate.
 */
export const { list: meteringInterchangeSheet, detail: meteringInterchangeSheetDetail } = cargoRecord({
  title: 'operation.MeteringInterchangeSheet',
  detailTitle: 'operation.MeteringInterchangeSheetDetail',
  fetchPage: operationAmountHandoverInfoGetPageByCondition,
  fetchRecord: operationAmountHandoverInfoFindInfoById,
  statuses: operationAmountHandoverInfoStatusOptions,
  opens: 'meteringInterchangeSheetDetail',
  documentName: ['operation.MeteringInterchangeSheet', 'amountHandoverDoc'],
  document: filledTemplate,
})
