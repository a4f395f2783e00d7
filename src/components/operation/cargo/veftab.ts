/*
 * Builds a list and a detail screen for a document filled in from a template. The list is written
 * out here because its card shows the update date and no voyage, for which cargoRecord has no
 * option.
 */
import {
  operationVefStatisticsInfoFindInfoById,
  operationVefStatisticsInfoGetPageByCondition,
  operationVefStatisticsInfoStatusOptions,
} from '@/api/operation/cargo'
import { createdBy } from '@/shared/cells/createdBy'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { documentTab } from '@/shared/records/sections'
import { recordFilters } from '../filters'
import { cargoBasics, filledTemplate } from './cargoRecord'

/**
 * The search placeholder and the status options are passed to recordFilters, which adds the queue,
 * ship and date filters.
 */
export const veftab = recordList({
  title: 'operation.VEFTAB',
  fetchPage: operationVefStatisticsInfoGetPageByCondition,
  filters: recordFilters('operation.remark51', operationVefStatisticsInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.VEFTAB', 'sailingPlanTemplateName'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...createdBy(),
      ['operation.updated', 'updateDate'],
    ],
    status: 'statusName',
  },
  opens: 'veftabDetail',
})

/**
 * These are the same two tabs that cargoRecord would build.
 */
export const veftabDetail = recordDetail({
  title: 'operation.VEFTABDetail',
  fetchRecord: operationVefStatisticsInfoFindInfoById,
  tabs: [cargoBasics(), documentTab('operation.VEFTAB', filledTemplate)],
})
