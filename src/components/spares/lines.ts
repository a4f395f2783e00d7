import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card, CardOfRows } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Line } from '@/shared/cells/lines'
import { lineGroups, type RecordTab } from '@/shared/records/sections'

// The lines of a bill: spare parts are grouped by device, materials by type

export const device: Card = {
  title: ['cg.cgsparedetail.devicename', 'deviceName'],
  lines: [
    ['cg.cgsparedetail.leavefaccode', 'leaveFacCode'],
    ['cg.cgsparedetail.devicemodel', 'deviceModel'],
    ['bj.deviceManual.manufacturer', 'manufacturer'],
  ],
}

export const materialType: Card = { title: ['bj.deviceSort.contractContent', 'maTypeName'] }

/** The card of a spare part, with the lines of its bill. */
export const sparePartWith = (lines: Line[]): Card => ({
  title: ['cg.cgsparedetail.spName', 'spName'],
  lines: [
    ['bj.deviceManual.specification', 'specification'],
    beside(['sparesSupplement.delivery.systemNumber', 'systemCode'], ['cg.cgsparedetail.spName0', 'partsDeviceName']),
    ...lines,
  ],
})

/** The tab with a bill's lines. */
export const linesTab = (title: MessageKey, heading: Card, card: CardOfRows): RecordTab => ({
  title,
  sections: [lineGroups({ groups: 'details', heading, lines: 'details', card })],
})

/** A missing quantity is shown as 0. */
export const quantity = (field: string) => (line: Data) => line[field] || 0

/** A link to the files of a line. */
export const files = fileLink('oil.common.file', 'appendixId')

const specialLabels: readonly (readonly [MessageKey, ...string[]])[] = [
  ['cg.cgsmadetail.ypName', '药品', 'Medicine'],
  ['cg.cgsmadetail.hyName', '滑油', 'Oil'],
]

/**
 * The label for the materials of a bill that has only medicines or only oils. These materials have no code. `end`
 * follows each type in the fields that list several types.
 */
export const materialLabelOf = (types: unknown[], end = ''): MessageKey | undefined =>
  specialLabels.find(([, ...names]) => names.some((name) => types.includes(name + end)))?.[0]
