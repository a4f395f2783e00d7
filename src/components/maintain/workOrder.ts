import { h } from 'vue'
import { maintainWorkOrderOperateHisGetDelayOrCancelHistories } from '@/api/maintain'
import { t } from '@/lang'
import type { Cell, Line } from '@/shared/cells/lines'
import { asSent } from '@/shared/cells/values'
import { childCards, type RecordTab, type Section } from '@/shared/records/sections'
import TimeLine from '@/shared/records/TimeLine.vue'
import { laterRows, laterTab, type LaterRows } from './laterRows'

/** Sets the cells behind a long text apart from it; otherwise they would go on in its group. */
export const gap: Section = { component: () => h('div', { style: 'height: 10px' }) }

export const part = {
  number: ['wb.report.systemMaterielNumber', 'goodsCode'],
  unit: ['wb.report.unit', asSent('measurementUnit')],
  quantity: ['wb.report.consumedQuantity', 'outStoreQuantity'],
  location: ['wb.report.storageLocation', 'locationName'],
} satisfies Record<string, Cell>

/** The spare parts and materials that went into a job. */
export const partsUsed = (lines: Line[]): RecordTab => ({
  title: 'wb.report.consumableSpareParts',
  shown: ({ maintainOutStoreDetails }) => !!maintainOutStoreDetails?.length,
  sections: [childCards('maintainOutStoreDetails', { title: ['wb.report.spareMaterielName', 'goodsName'], lines })],
})

export const postponementsOf = (workOrder: { workOrderId: string; prevWorkOrderIds?: unknown }) =>
  laterRows(() => maintainWorkOrderOperateHisGetDelayOrCancelHistories(workOrder))

const step: Cell[] = [
  ['wb.report.operateOpinion', asSent('operateOpinion')],
  ['wb.report.operateDate', asSent('operateDate')],
  ['wb.report.operateUserName', asSent('operateUserName')],
  [
    'wb.report.content',
    ({ operateContent = '', operateReason }) =>
      operateReason ? `${operateContent}${t('wb.plan.reasonDelay')}: ${operateReason}` : operateContent,
  ],
]

/** How a work order came to be postponed or cancelled. */
export const postponements = laterTab('wb.report.delayCancelHistory', 'postponements', [
  { component: ({ record }: { record: LaterRows }) => h(TimeLine, { entries: record.answer ?? [], cells: step }) },
])
