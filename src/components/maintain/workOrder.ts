import { h } from 'vue'
import { maintainWorkOrderOperateHisGetDelayOrCancelHistories } from '@/api/maintain'
import { t } from '@/lang'
import type { Cell, Line } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { childCards, type RecordTab, type Section } from '@/shared/records/sections'
import TimeLine from '@/shared/records/TimeLine.vue'
import { lazyRows, lazyTab } from './lazyRows'

/** Space between a long text and the cells below, which would otherwise look like one group. */
export const gap: Section = { component: () => h('div', { style: 'height: 10px' }) }

export const part = {
  number: ['wb.report.systemMaterielNumber', 'goodsCode'],
  unit: ['wb.report.unit', raw('measurementUnit')],
  quantity: ['wb.report.consumedQuantity', 'outStoreQuantity'],
  location: ['wb.report.storageLocation', 'locationName'],
} satisfies Record<string, Cell>

/** The spare parts and materials that were used for the work. */
export const partsUsed = (lines: Line[]): RecordTab => ({
  title: 'wb.report.consumableSpareParts',
  shown: ({ maintainOutStoreDetails }) => !!maintainOutStoreDetails?.length,
  sections: [childCards('maintainOutStoreDetails', { title: ['wb.report.spareMaterielName', 'goodsName'], lines })],
})

export const loadPostponements = (workOrder: { workOrderId: string; prevWorkOrderIds?: unknown }) =>
  lazyRows(async () => (await maintainWorkOrderOperateHisGetDelayOrCancelHistories(workOrder)).data)

const step: Cell[] = [
  ['wb.report.operateOpinion', raw('operateOpinion')],
  ['wb.report.operateDate', raw('operateDate')],
  ['wb.report.operateUserName', raw('operateUserName')],
  [
    'wb.report.content',
    ({ operateContent = '', operateReason }) =>
      operateReason ? `${operateContent}${t('wb.plan.reasonDelay')}: ${operateReason}` : operateContent,
  ],
]

/** When and why a work order was postponed or cancelled. */
export const postponements = lazyTab('wb.report.delayCancelHistory', 'postponements', (entries) =>
  h(TimeLine, { entries, cells: step }),
)
