/*
 * A single call of cargoRecord produces the list of clean certificates and the screen for one of
 * them, so a change to this description can affect both.
 */
import {
  operationCleanProveInfoFindInfoById,
  operationCleanProveInfoGetPageByCondition,
  operationCleanProveInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * The field dryTankDoc holds the document name here too.
 */
export const { list: CleanCertificate, detail: CleanCertificateDetail } = cargoRecord({
  title: 'operation.CleanCertificate',
  detailTitle: 'operation.CleanCertificateDetail',
  fetchPage: operationCleanProveInfoGetPageByCondition,
  fetchRecord: operationCleanProveInfoFindInfoById,
  statuses: operationCleanProveInfoStatusOptions,
  opens: 'CleanCertificateDetail',
  documentName: ['operation.CertificateCleanlinessShipCabinInspection', 'dryTankDoc'],
  document: filledTemplate,
})
