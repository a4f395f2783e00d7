import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Line } from '@/shared/cells/lines'
import { lineGroups, type Section } from '@/shared/records/sections'

/** The lines of a bill, grouped by device or by type of material or chart. */
export const goods = (heading: Card, card: Card): Section =>
  lineGroups({ groups: 'deviceList', heading, lines: 'partList', card })

export const hasGoods = ({ deviceList }: { deviceList?: unknown[] }): boolean => !!deviceList?.length

/** A link to the files of a line. */
export const files = fileLink('cg.oilPurchase.appendix', 'appendixId')

// The lines of a card that identify the goods

export const sparePart: Line[] = [
  ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
  beside(['cg.sparePurchase.spCode', 'spCode'], ['cg.sparePurchase.drawNumber', 'drawNumber']),
  beside(['cg.cgsparedetail.specification1', 'specification'], ['cg.sparePurchase.measurementUnit', 'measurementUnit']),
]

export const material: Line[] = [
  ['cg.materialPurchase.materialCode', 'materialCode'],
  ['cg.cgsparedetail.specification1', 'specification'],
  ['cg.materialPurchase.maDescription', 'maDescription'],
]

export const chart: Line[] = [
  beside(['cg.naviInquiry.imgNum', 'mcNumber'], ['cg.sparePurchase.measurementUnit', 'measurementUnit']),
  ['cg.naviInquiry.explain', 'mapDescription'],
  beside(['cg.naviInquiry.shipVersion', 'publishVersion'], ['cg.naviInquiry.applyVersion', 'applVersion']),
]
