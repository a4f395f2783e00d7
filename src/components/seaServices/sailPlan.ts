/*
 * Shows the sailing plans of ships as a list of cards and, for a chosen one, as a detail page with
 * two tabs. The list filters by search text, queue, ship, status and dates, and opens the detail
 * by its screen name. The detail fetches its own record, which feeds both the basics and the tab
 * with the document.
 */
import {
  monitorSailingPlanInfoGetDetailById,
  monitorSailingPlanInfoGetPageByCondition,
  monitorSailingPlanInfoStatusOptions,
} from '@/api/sea'
import { createdBy } from '@/shared/cells/createdBy'
import { accent, beside } from '@/shared/cells/lines'
import { statusText } from '@/shared/cells/values'
import { shipFilter, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab } from '@/shared/records/sections'
import { seaFilters } from './filters'

/** The documents with the ships' sailing plans. */
export const sailPlan = recordList({
  title: 'sea.sailPlan',
  fetchPage: monitorSailingPlanInfoGetPageByCondition,
  filters: seaFilters('sea.hint2', shipFilter(), statuses(monitorSailingPlanInfoStatusOptions)),
  card: {
    title: ['wb.inspection.voyageNumber', 'voyageNumber'],
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['sea.sailPlan', 'sailingPlanTemplateName', accent],
      beside(...createdBy('producerUser', 'makeDate')),
    ],
    status: statusText,
  },
  opens: 'sailPlanDetail',
})

/**
 * The options of `documentTab` are names of fields in the record, not values: the document's name,
 * picture and file come from three separate `sailingPlanTemplate` fields.
 */
export const sailPlanDetail = recordDetail({
  title: 'sea.sailPlanDetail',
  fetchRecord: monitorSailingPlanInfoGetDetailById,
  tabs: [
    basicsTab([
      ['wb.inspection.voyageNumber', 'voyageNumber'],
      ['navigation.shipSupply.shipName', 'vesselName'],
      ...createdBy('producerUser', 'makeDate'),
    ]),
    documentTab('sea.sailPlan', {
      name: 'sailingPlanTemplateName',
      fallbackPicture: 'sailingPlanTemplatePath',
      file: 'sailingPlanTemplateId',
      lines: [['systemModular.systemFunction.createdDate', 'updateDate']],
    }),
  ],
})
