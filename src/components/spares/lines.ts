import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card, CardOfRows } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import type { Line } from '@/shared/cells/lines'
import { lineGroups, type RecordTab } from '@/shared/records/sections'

// The lines of a bill: spare parts stand under their device, materials under their type

export const device: Card = {
  title: ['cg.cgsparedetail.devicename', 'deviceName'],
  lines: [
    ['cg.cgsparedetail.leavefaccode', 'leaveFacCode'],
    ['cg.cgsparedetail.devicemodel', 'deviceModel'],
    ['bj.deviceManual.manufacturer', 'manufacturer'],
  ],
}

export const materialType: Card = { title: ['bj.deviceSort.contractContent', 'maTypeName'] }

/** How a spare part is told from others, and what a bill says of it. */
export const sparePartWith = (lines: Line[]): Card => ({
  title: ['cg.cgsparedetail.spName', 'spName'],
  lines: [
    ['bj.deviceManual.specification', 'specification'],
    [
      ['sparesSupplement.delivery.systemNumber', 'systemCode'],
      ['cg.cgsparedetail.spName0', 'partsDeviceName'],
    ],
    ...lines,
  ],
})

/** The tab with a bill's lines. */
export const linesTab = (title: MessageKey, heading: Card, card: CardOfRows): RecordTab => ({
  title,
  sections: [lineGroups({ groups: 'details', heading, lines: 'details', card })],
})

/** A quantity that is absent counts as none. */
export const quantity = (field: string) => (line: Data) => line[field] || 0

/** The files that belong to a line. */
export const files = fileLink('oil.common.file', 'appendixId')

const ownNames: readonly (readonly [MessageKey, ...string[]])[] = [
  ['cg.cgsmadetail.ypName', '药品', 'Medicine'],
  ['cg.cgsmadetail.hyName', '滑油', 'Oil'],
]

/**
 * What a bill for medicines or oils alone calls its materials; these have no code. `end` stands behind each type
 * in the fields that list several.
 */
export const materialLabelOf = (types: unknown[], end = ''): MessageKey | undefined =>
  ownNames.find(([, ...names]) => names.some((name) => types.includes(name + end)))?.[0]
