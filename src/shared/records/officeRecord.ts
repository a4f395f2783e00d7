import type { Component } from 'vue'
import { asSent } from '@/shared/cells/values'
import { onlyShown } from './decisions'
import { inDialog } from './inDialog'
import { recordDetail, type DetailDescription } from './recordDetail'
import { remark } from './sections'

/**
 * The records of settlement and of staff: their histories have no tabs, their attachments may have changed when the
 * user comes back from them, and most of them are only read.
 */
export const officeRecord = (description: DetailDescription): Component =>
  recordDetail({ ...onlyShown, refreshedAfter: ['FilePage'], ...description })

/** For those on which whoever holds the task decides. */
export const decidedHere = inDialog({ cancelForgets: true })

export const remarks = remark(asSent('remarks'))
