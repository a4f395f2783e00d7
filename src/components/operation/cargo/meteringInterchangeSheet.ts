import {
  operationAmountHandoverInfoFindInfoById,
  operationAmountHandoverInfoGetPageByCondition,
  operationAmountHandoverInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, sheet } from './cargoRecord'

export const { list: meteringInterchangeSheet, detail: meteringInterchangeSheetDetail } = cargoRecord({
  title: 'operation.MeteringInterchangeSheet',
  detailTitle: 'operation.MeteringInterchangeSheetDetail',
  fetchPage: operationAmountHandoverInfoGetPageByCondition,
  fetchRecord: operationAmountHandoverInfoFindInfoById,
  statuses: operationAmountHandoverInfoStatusOptions,
  opens: 'meteringInterchangeSheetDetail',
  named: ['operation.MeteringInterchangeSheet', 'amountHandoverDoc'],
  document: sheet,
})
