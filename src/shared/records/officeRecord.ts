import type { Component } from 'vue'
import type { Cells } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { readOnly } from './screenButtons'
import { dialogButtons } from './dialogButtons'
import { recordDetail, type DetailDescription } from './recordDetail'
import { filesCell, basics, remark, type RecordTab, type Section } from './sections'

/**
 * The records of settlement and of staff: their histories have no tabs, their attachments may have changed when the
 * user comes back from them, and most of them are only read.
 */
export const officeRecord = (description: DetailDescription): Component =>
  recordDetail({ ...readOnly, reloadAfter: ['FilePage'], ...description })

/** For those on which whoever holds the task decides. */
export const officeDialogButtons = dialogButtons({ clearOnCancel: true })

export const remarks = remark(raw('remarks'), 'notice.remarks')

export const officeFiles = filesCell('appendixIds', 'notice.enclosure')

/** Their first tab. The status stands in a field of its own in each of the two areas. */
export const officeBasics = (status: string, list: Cells, after: Section[] = []): RecordTab =>
  basics(list, { title: 'notice.noticeMainNavXX', status, after })
