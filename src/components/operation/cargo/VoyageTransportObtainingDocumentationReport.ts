import {
  operationVoyageTransportInfoFindInfoById,
  operationVoyageTransportInfoGetPageByCondition,
  operationVoyageTransportInfoStatusOptions,
} from '@/api/operation/cargo'
import { fileCount } from '@/shared/cells/fileCount'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const VoyageTransportObtainingDocumentationReport = recordList({
  title: 'operation.VoyageTransportObtainingDocumentationReport',
  page: operationVoyageTransportInfoGetPageByCondition,
  filters: recordFilters('operation.shipVoyageOrRoute', operationVoyageTransportInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['word.voyage', 'voyage'],
      ['word.route', 'routes'],
      [
        ['operation.descriptionGoods', 'goodsName'],
        ['operation.amountPlan', 'planCmount'],
      ],
      [['operation.WhetherOilySewageReceived', 'oilReceived'], fileCount('word.files', 'appendixIds', { colon: ': ' })],
      ['word.remarks', 'remarks'],
    ],
    status: 'statusName',
  },
  opens: 'VoyageTransportObtainingDocumentationReportDetail',
})

export const VoyageTransportObtainingDocumentationReportDetail = recordDetail({
  title: 'operation.VoyageTransportObtainingDocumentationReportDetail',
  record: operationVoyageTransportInfoFindInfoById,
  tabs: [
    basics([
      ['word.ship', 'vesselName'],
      ['word.voyage', 'voyage'],
      ['word.route', 'routes'],
      ['operation.descriptionGoods', 'goodsName'],
      ['operation.amountPlan', 'planCmount'],
      ['operation.WhetherOilySewageReceived', 'oilReceived'],
    ]),
  ],
})
