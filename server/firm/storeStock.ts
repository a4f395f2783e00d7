/*
 * Builds the spare parts and materials in the store of each ship, once, when the module loads. Two
 * tables with packed text entries are first turned into device and material types with ids. Each
 * list then crosses the ships with these types and their entries, splits every entry into fields
 * and adds a random stock history from stockOf. The history and the quantity in stock come from
 * the same run, so they agree with each other.
 */
import type { Row } from '../kit'
import { between, daysFromToday, ships } from './fleet'

/** A quantity that was added to a ship's store, or taken from it (negative). */
interface StockMove {
  date: string
  quantity: number
}

export interface StockItem extends Row {
  vesselId: string
  storeQuantity: number
  /**
   * Oldest first. storeQuantity is what remains after the last move, so the opening quantity is
   * storeQuantity minus the sum of the moves.
   */
  moves: StockMove[]
}

/** The devices of a ship. Their parts have name, specification, component, unit and brand. */
const machinery: [type: string, device: string, model: string, manufacturer: string, parts: string[]][] = [
  [
    '主机',
    '主机',
    '6S50MC-C',
    '沪东重机有限公司',
    ['缸套|φ500|气缸|个|MAN', '活塞环|φ500×16|活塞|套|MAN', '排气阀阀座||排气阀|个|MAN', '燃油喷嘴|0.85×5|喷油器|个|'],
  ],
  ['主机', '增压器', 'TCA66', 'MAN Energy Solutions', ['轴承组件|TCA66|转子|套|MAN', '喷嘴环||涡轮|件|MAN']],
  ['发电机组', '1号发电机', '6N21AL', 'Yanmar', ['活塞环|φ210|活塞|套|Yanmar', '高压油泵柱塞||高压油泵|件|Yanmar']],
  ['发电机组', '2号发电机', '6N21AL', 'Yanmar', ['进气阀|φ72|气缸盖|个|Yanmar', '冷却水泵叶轮||冷却水泵|个|']],
  ['货油系统', '货油泵', 'KSB 350', 'KSB', ['机械密封|φ85|泵轴|套|KSB', 'O形圈|φ120×5.7|泵壳|个|']],
  ['货油系统', '惰气系统风机', 'F-420', 'Alfa Laval', ['风机轴承|6312|风机|个|SKF']],
]

/** Materials. The items have name, specification, unit and brand. */
const supplies: [type: string, subtype: string, items: string[]][] = [
  ['甲板物料', '缆绳', ['八股丙纶缆绳|φ64mm × 220m|根|巨力', '撇缆绳|φ8mm × 40m|根|']],
  ['甲板物料', '油漆', ['环氧底漆|20L/桶|桶|佐敦', '稀释剂 7号|5L/桶|桶|佐敦']],
  ['机舱物料', '垫片', ['石墨垫片|DN50|张|', '铜垫圈|φ22|个|']],
  ['机舱物料', '工具', ['活动扳手|12寸|把|史丹利']],
  ['药品', '常用药', ['布洛芬缓释胶囊|0.3g × 20粒|盒|中美史克', '医用绷带|8cm × 6m|卷|']],
  ['滑油', '主机滑油', ['气缸油 5070|208L/桶|桶|长城', '系统油 3005|208L/桶|桶|长城']],
]

/** Numbers a name by its first place in the list, which may contain names more than once. */
const idOf = (letters: string, names: string[], name: string) => `${letters}${[...new Set(names)].indexOf(name) + 1}`
/**
 * Has one entry per device, with repeats. idOf drops these, so the six devices get DT1, DT1, DT2,
 * DT2, DT3, DT3.
 */
const deviceTypes = machinery.map(([type]) => type)
const materialKinds = supplies.map(([type]) => type)

/**
 * Device ids follow the order of the table, so a device inserted in the middle renumbers those
 * after it. Ships share these ids.
 */
export const devices = machinery.map(([deviceTypeName, deviceName, deviceModel, manufacturer, parts], index) => ({
  deviceTypeId: idOf('DT', deviceTypes, deviceTypeName),
  deviceTypeName,
  deviceId: `D${index + 1}`,
  deviceName,
  deviceModel,
  manufacturer,
  leaveFacCode: `${deviceModel.slice(0, 3)}-${20110 + index * 37}`,
  parts,
}))

export const materialTypes = supplies.map(([parentName, maTypeName, items], index) => ({
  parentId: idOf('MT', materialKinds, parentName),
  parentName,
  maTypeId: `M${index + 1}`,
  maTypeName,
  items,
}))

/**
 * stockOf picks a room by its place in this list, so a new order would move the stock to other
 * rooms.
 */
export const locations = ['机舱备件间', '甲板物料间', '舵机房'].map((locationName, room) => ({
  locationId: `L${room + 1}`,
  locationName,
  children: [1, 2, 3].map((shelf) => ({
    locationId: `L${room + 1}-${shelf}`,
    locationName: `${locationName} ${shelf}号架`,
  })),
}))

/** Random stock movements of the last half year, and the stock that results from them. */
function stockOf(vesselId: string, room: number) {
  let storeQuantity = between(3, 12)
  // The offsets run from oldest to newest, because each step changes the quantity that the next
  // one starts from.
  const moves = [-170, -120, -60, -between(13, 21), -between(0, 12)].map((offset, index) => {
    // Even steps take goods out, odd ones add some. A withdrawal is capped at what is left, so
    // stock never falls below zero: with 3 in store, a draw of 4 takes 3.
    const quantity = index % 2 ? between(1, 6) : -Math.min(storeQuantity, between(0, 4))
    storeQuantity += quantity
    return { date: daysFromToday(offset), quantity }
  })
  const { locationId, locationName } = locations[room]!.children[between(0, 2)]!
  return { vesselId, storeQuantity, moves, locationId, locationName }
}

/**
 * The place in this list plus one is the unit's id, so 套 has id 2. A unit that is not listed would
 * get 0.
 */
const units = ['个', '套', '件']

export const spareStock: StockItem[] = ships.flatMap(({ vesselId }) =>
  devices.flatMap(({ parts, ...device }, place) =>
    parts.map((part, index) => {
      // An empty field stays an empty string, so 喷嘴环 has the specification '' and the later fields
      // keep their places.
      const [spName, specification, partsDeviceName, measurementUnit, brandName] = part.split('|')
      // The second part of the second device gets 202, and from that SP101414 and 91-1202. Numbers
      // stay unique while a device has fewer than 100 parts.
      const number = (place + 1) * 100 + index + 1
      return {
        id: `${vesselId}-S${number}`,
        ...stockOf(vesselId, place % 2 ? 2 : 0),
        ...device,
        // The deck department looks after the cargo system.
        deptId: device.deviceTypeName === '货油系统' ? 'D11' : 'D12',
        spName,
        specification,
        partsDeviceName,
        systemCode: `SP${100000 + number * 7}`,
        spCode: `${90 + place}-${1000 + number}`,
        drawNumber: index % 3 ? `T${4000 + number}` : '',
        measurementUnit,
        measurementUnitId: String(units.indexOf(measurementUnit!) + 1),
        brandName,
      }
    }),
  ),
)

export const materialStock: StockItem[] = ships.flatMap(({ vesselId }) =>
  materialTypes.flatMap(({ items, ...type }, place) =>
    items.map((item, index) => {
      const [materialName, specification, measurementUnit, brandName] = item.split('|')
      // Counts within the material type, so the codes are the same on every ship, and the ship's
      // id in front makes the row id unique.
      const number = (place + 1) * 100 + index + 1
      return {
        id: `${vesselId}-M${number}`,
        ...stockOf(vesselId, 1),
        ...type,
        deptId: type.parentName === '甲板物料' ? 'D11' : 'D12',
        materialName,
        specification,
        materialCode: `${210000 + number * 13}`,
        systemCode: `WL${210000 + number * 13}`,
        measurementUnit,
        brandName,
      }
    }),
  ),
)
