import {
  monitorSailingPlanInfoGetDetailById,
  monitorSailingPlanInfoGetPageByCondition,
  monitorSailingPlanInfoStatusOptions,
} from '@/api/sea'
import { accent, beside } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { statusText } from '@/shared/cells/values'
import { ships, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab } from '@/shared/records/sections'
import { seaFilters } from './filters'

/** The documents with the ships' sailing plans. */
export const sailPlan = recordList({
  title: 'sea.sailPlan',
  fetchPage: monitorSailingPlanInfoGetPageByCondition,
  filters: seaFilters('sea.hint2', ships(), statuses(monitorSailingPlanInfoStatusOptions)),
  card: {
    title: ['wb.inspection.voyageNumber', 'voyageNumber'],
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['sea.sailPlan', 'sailingPlanTemplateName', accent],
      beside(...maker('producerUser', 'makeDate')),
    ],
    status: statusText,
  },
  opens: 'sailPlanDetail',
})

export const sailPlanDetail = recordDetail({
  title: 'sea.sailPlanDetail',
  fetchRecord: monitorSailingPlanInfoGetDetailById,
  tabs: [
    basics([
      ['wb.inspection.voyageNumber', 'voyageNumber'],
      ['navigation.shipSupply.shipName', 'vesselName'],
      ...maker('producerUser', 'makeDate'),
    ]),
    documentTab('sea.sailPlan', {
      name: 'sailingPlanTemplateName',
      fallbackPicture: 'sailingPlanTemplatePath',
      file: 'sailingPlanTemplateId',
      lines: [['systemModular.systemFunction.createdDate', 'updateDate']],
    }),
  ],
})
