import type { Component } from 'vue'
import type { Cells } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { readOnly } from './screenButtons'
import { dialogButtons } from './dialogButtons'
import { recordDetail, type DetailDescription } from './recordDetail'
import { basicsTab, filesCell, remark, type RecordTab, type Section } from './sections'

/**
 * A record of settlement or staff. By default it has no histories and no approval buttons, and it reloads after the
 * user has looked at its attachments, because they may have changed.
 */
export const officeRecord = (description: DetailDescription): Component =>
  recordDetail({ ...readOnly, reloadAfter: ['FilePage'], ...description })

/** For office records that the user can approve. */
export const officeDialogButtons = dialogButtons({ clearOnCancel: true })

export const remarks = remark(raw('remarks'), 'notice.remarks')

export const officeFiles = filesCell('appendixIds', 'notice.enclosure')

/** The first tab of an office record. The field with the status differs between settlement and staff. */
export const officeBasicsTab = (status: string, list: Cells, after: Section[] = []): RecordTab =>
  basicsTab(list, { title: 'notice.noticeMainNavXX', status, after })
