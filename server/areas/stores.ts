import { between, many, oneOf, perhaps, ships } from '../fleet'
import type { Kit, Row } from '../kit'

/** The engines of a ship with their parts, as far as the store knows them. */
const devices = [
  { deviceTypeId: 'DT1', deviceTypeName: '主机', names: ['主机 6S50MC-C', '增压器 TCA66'] },
  { deviceTypeId: 'DT2', deviceTypeName: '发电机组', names: ['1号发电机 6N21AL', '2号发电机 6N21AL', '3号发电机 6N21AL'] },
  { deviceTypeId: 'DT3', deviceTypeName: '货油系统', names: ['货油泵 KSB 350', '惰气系统风机'] },
].map(({ names, ...type }) => ({
  ...type,
  children: names.map((deviceName, index) => ({ ...type, deviceName, deviceId: `${type.deviceTypeId}-${index + 1}` })),
}))

const materialTypes = [
  { maTypeId: 'MT1', maTypeName: '甲板物料', names: ['缆绳', '油漆'] },
  { maTypeId: 'MT2', maTypeName: '机舱物料', names: ['垫片', '滑油'] },
  { maTypeId: 'MT3', maTypeName: '药品', names: [] },
].map(({ names, ...type }) => ({
  ...type,
  children: names.map((maTypeName, index) => ({ maTypeName, maTypeId: `${type.maTypeId}-${index + 1}` })),
}))

const locations = ['机舱备件间', '甲板物料间', '舵机房'].map((locationName, room) => ({
  locationId: `L${room + 1}`,
  locationName,
  children: many(3, (shelf) => ({ locationId: `L${room + 1}-${shelf + 1}`, locationName: `${locationName} ${shelf + 1}号架` })),
}))

/** Everything lies on a shelf on board. */
function stored(index: number): Row {
  const { locationId, locationName } = oneOf(oneOf(locations).children)
  return {
    vesselId: ships[index % ships.length]!.vesselId,
    deptId: oneOf(['D11', 'D12']),
    locationId,
    locationName,
    storeQuantity: between(0, 24),
  }
}

const parts = ['缸套', '活塞环', '排气阀阀座', '燃油喷嘴', '主轴承', '机械密封', 'O形圈', '冷却水泵叶轮']
const brands = ['MAN', 'Yanmar', 'KSB', 'Alfa Laval']

function sparePart(index: number): Row {
  const { deviceId, deviceTypeId } = oneOf(oneOf(devices).children)
  return {
    ...stored(index),
    deviceId,
    deviceTypeId,
    spName: oneOf(parts),
    specification: perhaps(`φ${between(20, 500)}`),
    systemCode: `SP${between(100000, 999999)}`,
    spCode: `${between(10, 99)}-${between(1000, 9999)}`,
    drawNumber: perhaps(`D${between(1000, 9999)}`),
    measurementUnitId: String(between(1, 3)),
    brandName: perhaps(oneOf(brands)),
  }
}

function material(index: number): Row {
  const { maTypeId, maTypeName } = oneOf(materialTypes.slice(0, 2).flatMap(({ children }) => children))
  return {
    ...stored(index),
    maTypeId,
    materialName: `${maTypeName}（${oneOf(['大', '中', '小'])}）`,
    specification: perhaps(`${between(1, 40)}mm`),
    materialCode: `${between(100000, 999999)}`,
    measurementUnit: oneOf(['卷', '桶', '件']),
    brandName: perhaps(oneOf(['佐敦', '中远', '海虹'])),
  }
}

/** What a ship has on its shelves: spare parts and materials. */
export default function ({ resource, read }: Kit) {
  const stock = { page: 'query/selectPage', noWorkflow: true }
  resource('/supplySparepartStoreInfoSet', { ...stock, rows: many(500, sparePart) })
  resource('/supplyMaterielStoreInfoSet', { ...stock, rows: many(300, material) })
  read('/supplySparepartDevice/query/getTree', () => devices)
  read('/supplyMaterielType/query/getTree', () => materialTypes)
  read('/supplySparepartLocation/query/getTree', () => locations)
  read('/supplyMaterielLocation/query/getTree', () => locations)
}
