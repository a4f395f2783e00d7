/*
 * Sets up the list and the detail screen of the laytime papers through cargoRecord, with an
 * uploaded file as the document.
 */
import {
  operationLaytimeCalculationInfoFindInfoById,
  operationLaytimeCalculationInfoGetPageByCondition,
  operationLaytimeCalculationInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploadedDocument } from './cargoRecord'

/**
 * Setting voyageFirst does two things: the voyage moves ahead of the document's name on the card,
 * and its label also replaces the default one in the basics tab.
 */
export const { list: laytimeCalculation, detail: laytimeCalculationDetail } = cargoRecord({
  title: 'operation.LaytimeCalculation',
  detailTitle: 'operation.LaytimeCalculationDetail',
  fetchPage: operationLaytimeCalculationInfoGetPageByCondition,
  fetchRecord: operationLaytimeCalculationInfoFindInfoById,
  statuses: operationLaytimeCalculationInfoStatusOptions,
  opens: 'laytimeCalculationDetail',
  documentName: ['operation.LaytimeCalulation', 'templateName'],
  document: uploadedDocument('laytimeCalculationId'),
  voyageFirst: 'insp.own.voyage',
})
