/*
 * Describes the list of voyage transport reports and the screen for one report, which consists of
 * a single tab of basic values. The two are built from separate descriptions that repeat the same
 * field names, so a field that the server renames has to be changed in both.
 */
import {
  operationVoyageTransportInfoFindInfoById,
  operationVoyageTransportInfoGetPageByCondition,
  operationVoyageTransportInfoStatusOptions,
} from '@/api/operation/cargo'
import { fileCount } from '@/shared/cells/fileCount'
import { beside } from '@/shared/cells/lines'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'
import { recordFilters } from '../filters'

/**
 * The files are counted from appendixIds. The colon is passed explicitly for this one entry.
 */
export const VoyageTransportObtainingDocumentationReport = recordList({
  title: 'operation.VoyageTransportObtainingDocumentationReport',
  fetchPage: operationVoyageTransportInfoGetPageByCondition,
  filters: recordFilters('operation.remark59', operationVoyageTransportInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['dispatch.common.voyageUnit', 'voyage'],
      ['operation.aiRoute', 'routes'],
      beside(['operation.descriptionGoods', 'goodsName'], ['operation.amountPlan', 'planCmount']),
      beside(
        ['operation.WhetherOilySewageReceived', 'oilReceived'],
        fileCount('wb.common.file', 'appendixIds', { colon: ': ' }),
      ),
      ['cg.sparePurchase.remark', 'remarks'],
    ],
    status: 'statusName',
  },
  opens: 'VoyageTransportObtainingDocumentationReportDetail',
})

/**
 * Compared with the card, the ship's name becomes a line of its own, and the remarks and the
 * number of files are left out. The name planCmount has to stay spelled like this, as it is the
 * key in the record.
 */
export const VoyageTransportObtainingDocumentationReportDetail = recordDetail({
  title: 'operation.VoyageTransportObtainingDocumentationReportDetail',
  fetchRecord: operationVoyageTransportInfoFindInfoById,
  tabs: [
    basicsTab([
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['dispatch.common.voyageUnit', 'voyage'],
      ['operation.aiRoute', 'routes'],
      ['operation.descriptionGoods', 'goodsName'],
      ['operation.amountPlan', 'planCmount'],
      ['operation.WhetherOilySewageReceived', 'oilReceived'],
    ]),
  ],
})
