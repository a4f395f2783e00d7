/*
 * Sets up the list and the detail screen of the voyage instructions through cargoRecord, with an
 * uploaded file as the document.
 */
import {
  operationVoyageInstructionInfoFindInfoById,
  operationVoyageInstructionInfoGetPageByCondition,
  operationVoyageInstructionInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploadedDocument } from './cargoRecord'

/**
 * With voyageFirst the card starts with the voyage. The placeholder replaces the default
 * operation.remark56 in the search field.
 */
export const { list: voyageInstruction, detail: voyageInstructionDetail } = cargoRecord({
  title: 'operation.voyageInstruction',
  detailTitle: 'operation.voyageInstructionDetail',
  fetchPage: operationVoyageInstructionInfoGetPageByCondition,
  fetchRecord: operationVoyageInstructionInfoFindInfoById,
  statuses: operationVoyageInstructionInfoStatusOptions,
  opens: 'voyageInstructionDetail',
  documentName: ['operation.voyageInstruction', 'templateName'],
  document: uploadedDocument('voyageInstructionId'),
  voyageFirst: 'insp.own.voyage',
  placeholder: 'operation.remark51',
})
