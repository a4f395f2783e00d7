import {
  operationEntrustedInspectionInfoFindInfoById,
  operationEntrustedInspectionInfoGetPageByCondition,
} from '@/api/operation/cargo'
import { fileCount } from '@/shared/cells/fileCount'
import { maker } from '@/shared/cells/maker'
import { dateRange, firstShip, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'

export const commissionsCommodityInspection = recordList({
  title: 'operation.commissionsCommodityInspection',
  fetchPage: operationEntrustedInspectionInfoGetPageByCondition,
  query: { status: '' },
  filters: [
    search('operation.remark60'),
    // There is no entry for all ships: the list is always that of one, at first of the user's first.
    // The caption stands there for a user without ships.
    firstShip(undefined, { caption: 'navigation.shipSupply.shipName' }),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      [
        ['dispatch.common.voyageUnit', 'voyage'],
        ['operation.commodityInspectionCorporation', 'inspectionCompanyName'],
      ],
      ['operation.ServicesAvailable', 'serviceProject'],
      [
        ['operation.reportNo', 'reportNo'],
        fileCount(),
      ],
      maker(),
      ['cg.sparePurchase.remark', 'remarks'],
    ],
    status: 'statusName',
  },
  opens: 'commissionsCommodityInspectionDetail',
})

export const commissionsCommodityInspectionDetail = recordDetail({
  title: 'operation.commissionsCommodityInspectionDetail',
  fetchRecord: operationEntrustedInspectionInfoFindInfoById,
  tabs: [
    basics([
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['operation.voyageNumber', 'voyage'],
      ...maker(),
      ['operation.loadingPort', 'loadingPort'],
      ['operation.PortDischarge', 'dischargePort'],
      ['operation.commodityInspectionCorporation', 'inspectionCompanyName'],
      ['operation.reportNo', 'reportNo'],
      ['operation.ServicesAvailable', 'serviceProject'],
      ['operation.LoadingPortContact', 'loadingPortPeople'],
      ['operation.ContactInformationLoading', 'loadingPortContact'],
      ['operation.PortDischargeContact', 'dischargeContactPeople'],
      ['operation.ContactInformationDischarge', 'dischargePortContact'],
    ]),
  ],
})
