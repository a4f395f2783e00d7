import {
  operationVoyageInstructionInfoFindInfoById,
  operationVoyageInstructionInfoGetPageByCondition,
  operationVoyageInstructionInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploaded } from './cargoRecord'

export const { list: voyageInstruction, detail: voyageInstructionDetail } = cargoRecord({
  title: 'operation.voyageInstruction',
  detailTitle: 'operation.voyageInstructionDetail',
  fetchPage: operationVoyageInstructionInfoGetPageByCondition,
  fetchRecord: operationVoyageInstructionInfoFindInfoById,
  statuses: operationVoyageInstructionInfoStatusOptions,
  opens: 'voyageInstructionDetail',
  named: ['operation.voyageInstruction', 'templateName'],
  document: uploaded('voyageInstructionId'),
  voyageFirst: 'insp.own.voyage',
  placeholder: 'operation.remark51',
})
