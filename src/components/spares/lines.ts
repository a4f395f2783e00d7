import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card, CardOfRows } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import type { Line } from '@/shared/cells/lines'
import { lineGroups, type RecordTab } from '@/shared/records/sections'

// The lines of a bill: spare parts stand under their device, materials under their type

export const device: Card = {
  title: ['word.equipment', 'deviceName'],
  lines: [
    ['bj.serialNo', 'leaveFacCode'],
    ['word.model', 'deviceModel'],
    ['bj.deviceManual.manufacturer', 'manufacturer'],
  ],
}

export const materialType: Card = { title: ['word.category', 'maTypeName'] }

/** How a spare part is told from others, and what a bill says of it. */
export const sparePartWith = (lines: Line[]): Card => ({
  title: ['word.sparePart', 'spName'],
  lines: [
    ['word.specification', 'specification'],
    [
      ['word.systemNo', 'systemCode'],
      ['word.component', 'partsDeviceName'],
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
export const files = fileLink('word.files', 'appendixId')

const ownNames: readonly (readonly [MessageKey, ...string[]])[] = [
  ['bj.medicine', '药品', 'Medicine'],
  ['bj.lubricatingOil', '滑油', 'Oil'],
]

/**
 * What a bill for medicines or oils alone calls its materials; these have no code. `end` stands behind each type
 * in the fields that list several.
 */
export const ownNameOf = (types: unknown[], end = ''): MessageKey | undefined =>
  ownNames.find(([, ...names]) => names.some((name) => types.includes(name + end)))?.[0]
