/*
 * Passes the calls, titles and state options for dry tank certificates to cargoRecord, which
 * returns the list and the detail screen together.
 */
import {
  operationDryTankProveInfoFindInfoById,
  operationDryTankProveInfoGetPageByCondition,
  operationDryTankProveInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * Both the document's label and its field, dryTankDoc, are given in documentName, label first.
 */
export const { list: DryTankCertificate, detail: DryTankCertificateDetail } = cargoRecord({
  title: 'operation.DryTankCertificate',
  detailTitle: 'operation.DryTankCertificateDetail',
  fetchPage: operationDryTankProveInfoGetPageByCondition,
  fetchRecord: operationDryTankProveInfoFindInfoById,
  statuses: operationDryTankProveInfoStatusOptions,
  opens: 'DryTankCertificateDetail',
  documentName: ['operation.CertificateHoldShipCabinInspection', 'dryTankDoc'],
  document: filledTemplate,
})
