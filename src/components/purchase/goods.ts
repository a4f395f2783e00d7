import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import type { Line } from '@/shared/cells/lines'
import { lineGroups, type Section } from '@/shared/records/sections'

/** The lines of a bill, by what they are for: a device, or a type of material or chart. */
export const goods = (heading: Card, card: Card): Section =>
  lineGroups({ groups: 'deviceList', heading, lines: 'partList', card })

export const hasGoods = ({ deviceList }: { deviceList?: unknown[] }): boolean => !!deviceList?.length

/** The files that belong to a line. */
export const files = fileLink('word.files', 'appendixId')

// How a line's goods are told from others

export const sparePart: Line[] = [
  ['word.component', 'partsDeviceName'],
  [
    ['word.partNo', 'spCode'],
    ['cg.sparePurchase.drawNumber', 'drawNumber'],
  ],
  [
    ['word.specification', 'specification'],
    ['word.unit', 'measurementUnit'],
  ],
]

export const material: Line[] = [
  ['word.materialCode', 'materialCode'],
  ['word.specification', 'specification'],
  ['word.description', 'maDescription'],
]

export const chart: Line[] = [
  [
    ['word.chartNo', 'mcNumber'],
    ['word.unit', 'measurementUnit'],
  ],
  ['word.description', 'mapDescription'],
  [
    ['word.editionOnBoard', 'publishVersion'],
    ['word.editionRequested', 'applVersion'],
  ],
]
