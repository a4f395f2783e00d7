/*
 * Shows the inspections ordered from outside companies, as a filtered list of cards and as a
 * record with a single tab of basics. A card opens the detail screen by its route name, and that
 * screen loads the record with a call of its own. Both are put together here from the shared
 * builders instead of cargoRecord, because these records have no document tab.
 */
import {
  operationEntrustedInspectionInfoFindInfoById,
  operationEntrustedInspectionInfoGetPageByCondition,
} from '@/api/operation/cargo'
import { createdBy } from '@/shared/cells/createdBy'
import { fileCount } from '@/shared/cells/fileCount'
import { beside } from '@/shared/cells/lines'
import { dateRange, firstShip, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'

/**
 * No filter here offers a status, so the query supplies that parameter itself. The lines appear in
 * the order of the array, and beside puts two cells on one line, which is why createdBy is spread
 * into it.
 */
export const commissionsCommodityInspection = recordList({
  title: 'operation.commissionsCommodityInspection',
  fetchPage: operationEntrustedInspectionInfoGetPageByCondition,
  query: { status: '' },
  filters: [
    search('operation.remark60'),
    // The list always shows a single ship, at first the user's first one. A user without ships sees the caption.
    firstShip(undefined, { caption: 'navigation.shipSupply.shipName' }),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      beside(
        ['dispatch.common.voyageUnit', 'voyage'],
        ['operation.commodityInspectionCorporation', 'inspectionCompanyName'],
      ),
      ['operation.ServicesAvailable', 'serviceProject'],
      beside(['operation.reportNo', 'reportNo'], fileCount()),
      beside(...createdBy()),
      ['cg.sparePurchase.remark', 'remarks'],
    ],
    status: 'statusName',
  },
  opens: 'commissionsCommodityInspectionDetail',
})

/**
 * The ports and their contacts appear only here, not on the card. createdBy is spread into the
 * flat array, so its cells take their place between the voyage and the loading port.
 */
export const commissionsCommodityInspectionDetail = recordDetail({
  title: 'operation.commissionsCommodityInspectionDetail',
  fetchRecord: operationEntrustedInspectionInfoFindInfoById,
  tabs: [
    basicsTab([
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['operation.voyageNumber', 'voyage'],
      ...createdBy(),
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
