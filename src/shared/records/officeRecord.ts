import type { Component } from 'vue'
import { onlyRead } from './decisions'
import { recordDetail, type DetailDescription } from './recordDetail'

/**
 * The records of settlement and of staff: their histories have no tabs, their attachments may have changed when the
 * user comes back from them, and most of them are only read.
 */
export const officeRecord = (description: DetailDescription): Component =>
  recordDetail({ histories: {}, refreshedAfter: ['FilePage'], decided: onlyRead, ...description })
