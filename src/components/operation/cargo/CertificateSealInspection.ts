/*
 * One description gives cargoRecord what it needs to build both the list and the detail screen of
 * the seal inspections, which are exported under their own names.
 */
import {
  operationSealCheckProveInfoFindInfoById,
  operationSealCheckProveInfoGetPageByCondition,
  operationSealCheckProveInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * The name of the document is read from dryTankDoc, the same field as for the dry tank
 * certificates.
 */
export const { list: CertificateSealInspection, detail: CertificateSealInspectionDetail } = cargoRecord({
  title: 'operation.CertificateSealInspection',
  detailTitle: 'operation.CertificateSealInspectionDetail',
  fetchPage: operationSealCheckProveInfoGetPageByCondition,
  fetchRecord: operationSealCheckProveInfoFindInfoById,
  statuses: operationSealCheckProveInfoStatusOptions,
  opens: 'CertificateSealInspectionDetail',
  documentName: ['operation.ShipSealInspectionCertificate', 'dryTankDoc'],
  document: filledTemplate,
})
