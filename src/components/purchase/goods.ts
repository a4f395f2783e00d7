import type { Card } from '@/shared/cells/card'
import { lineGroups, type Section } from '@/shared/records/sections'

/** The lines of a bill, by what they are for: a device, or a type of material or chart. */
export const goods = (heading: Card, card: Card): Section =>
  lineGroups({ groups: 'deviceList', heading, lines: 'partList', card })

export const hasGoods = ({ deviceList }: { deviceList?: unknown[] }): boolean => !!deviceList?.length

/** The machine for which spare parts are bought. */
export const device: Card = {
  title: ['cg.sparePurchase.deviceName', 'deviceName'],
  lines: [
    ['cg.sparePurchase.leaveFacCode', 'leaveFacCode'],
    ['cg.sparePurchase.deviceModel', 'deviceModel'],
    ['cg.sparePurchase.manufacturer', 'manufacturer'],
  ],
}
