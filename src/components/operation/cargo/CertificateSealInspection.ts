import {
  operationSealCheckProveInfoFindInfoById,
  operationSealCheckProveInfoGetPageByCondition,
  operationSealCheckProveInfoStatusOptions,
} from '@/api/operation'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { cargoFilters, maker, sheetTab } from './records'

export const CertificateSealInspection = recordList({
  title: 'operation.CertificateSealInspection',
  page: operationSealCheckProveInfoGetPageByCondition,
  filters: cargoFilters(operationSealCheckProveInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.ShipSealInspectionCertificate', 'dryTankDoc'],
      ['dispatch.common.voyageUnit', 'voyage'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...maker,
    ],
    status: 'statusName',
  },
  opens: 'CertificateSealInspectionDetail',
})

export const CertificateSealInspectionDetail = recordDetail({
  title: 'operation.CertificateSealInspectionDetail',
  record: operationSealCheckProveInfoFindInfoById,
  tabs: [
    basics([['navigation.shipSupply.shipName', 'vesselName'], ['dispatch.common.voyageUnit', 'voyage'], ...maker]),
    sheetTab('operation.ShipSealInspectionCertificate'),
  ],
})
