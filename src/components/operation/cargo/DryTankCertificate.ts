import {
  operationDryTankProveInfoFindInfoById,
  operationDryTankProveInfoGetPageByCondition,
  operationDryTankProveInfoStatusOptions,
} from '@/api/operation'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { cargoFilters, maker, sheetTab } from './records'

export const DryTankCertificate = recordList({
  title: 'operation.DryTankCertificate',
  page: operationDryTankProveInfoGetPageByCondition,
  filters: cargoFilters(operationDryTankProveInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.CertificateHoldShipCabinInspection', 'dryTankDoc'],
      ['dispatch.common.voyageUnit', 'voyage'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...maker,
    ],
    status: 'statusName',
  },
  opens: 'DryTankCertificateDetail',
})

export const DryTankCertificateDetail = recordDetail({
  title: 'operation.DryTankCertificateDetail',
  record: operationDryTankProveInfoFindInfoById,
  tabs: [
    basics([['navigation.shipSupply.shipName', 'vesselName'], ['dispatch.common.voyageUnit', 'voyage'], ...maker]),
    sheetTab('operation.CertificateHoldShipCabinInspection'),
  ],
})
