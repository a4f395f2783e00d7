import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { lineGroups, type Section } from '@/shared/records/sections'

/** The lines of a bill, by what they are for: a device, or a type of material or chart. */
export const goods = (heading: Card, card: Card): Section =>
  lineGroups({ groups: 'deviceList', heading, lines: 'partList', card })

export const hasGoods = ({ deviceList }: { deviceList?: unknown[] }): boolean => !!deviceList?.length

/** The files that belong to a line. */
export const files = fileLink('cg.oilPurchase.appendix', 'appendixId')
