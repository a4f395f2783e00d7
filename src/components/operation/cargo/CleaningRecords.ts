/*
 * Builds the list and the detail screen of the tank cleaning records separately, each from its own
 * description. From cargoRecord come only the basics tab and the filled template.
 */
import {
  operationCleaningRecordsInfoFindInfoById,
  operationCleaningRecordsInfoGetPageByCondition,
  operationCleaningRecordsInfoStatusOptions,
} from '@/api/operation/cargo'
import { createdBy } from '@/shared/cells/createdBy'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { documentTab } from '@/shared/records/sections'
import { recordFilters } from '../filters'
import { cargoBasics, filledTemplate } from './cargoRecord'

/**
 * The state options feed the filter, while the card shows the ready text in statusName.
 */
export const CleaningRecords = recordList({
  title: 'operation.CleaningRecords',
  fetchPage: operationCleaningRecordsInfoGetPageByCondition,
  filters: recordFilters('operation.remark56', operationCleaningRecordsInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.ShipOilTankCleaningRecord', 'sailingPlanTemplateName'],
      ['operation.TankNo', 'tankNumber'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...createdBy(),
    ],
    status: 'statusName',
  },
  opens: 'CleaningRecordsDetail',
})

/**
 * The label of the document tab is the one that stands before the template's name on the card.
 */
export const CleaningRecordsDetail = recordDetail({
  title: 'operation.CleaningRecordsDetail',
  fetchRecord: operationCleaningRecordsInfoFindInfoById,
  tabs: [cargoBasics(), documentTab('operation.ShipOilTankCleaningRecord', filledTemplate)],
})
