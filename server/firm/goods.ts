/** Goods that ships buy. Prices are in yuan per unit; some have three decimals. */
export interface Goods {
  /** The fields of the goods in bills, whose names depend on the kind of goods. */
  fields: Record<string, unknown>
  /**
   * A plain number outside `fields`, so it can be calculated with whatever the kind of goods.
   */
  price: number
}

/** Goods under one heading: a device, or a type of material or chart. */
export interface GoodsGroup {
  /**
   * The keys differ by kind: five device fields for spare parts, `maTypeName` for materials,
   * `mcTypeName` for charts.
   */
  heading: Record<string, string>
  /**
   * Repeats the device or type name from `heading`, so it can be read without knowing the kind.
   */
  name: string
  goods: Goods[]
  /** The only department on board that orders these goods. */
  deptId?: string
}

/**
 * These ids match the departments that `equipment` in maintenance.ts assigns: D11 for 甲板部 and D12
 * for 轮机部.
 */
const deck = 'D11'
const engine = 'D12'

/**
 * Six of the arguments are strings, so the compiler can't notice two in the wrong order. `unit`
 * becomes `measurementUnit`, the same key as in `material` and `chart`.
 */
const part = (
  spName: string,
  partsDeviceName: string,
  spCode: string,
  drawNumber: string,
  specification: string,
  unit: string,
  price: number,
): Goods => ({
  fields: { spName, partsDeviceName, spCode, drawNumber, specification, measurementUnit: unit },
  price,
})
/**
 * The department is required here, unlike in `materialType`. `leaveFacCode` is derived from the
 * id: '1021' gives 'SN-1021'.
 */
const device = (
  deviceId: string,
  deviceName: string,
  deviceModel: string,
  manufacturer: string,
  deptId: string,
  goods: Goods[],
): GoodsGroup => ({
  deptId,
  name: deviceName,
  heading: { deviceId, deviceName, deviceModel, manufacturer, leaveFacCode: `SN-${deviceId}` },
  goods,
})

/**
 * `drawNumber` and `specification` can be empty strings. Prices must not be rounded before they
 * are multiplied: 8 nozzles at 618.375 cost 4947, but at 618.38 they would cost 4947.04.
 */
export const spareParts: GoodsGroup[] = [
  device('1021', '主机', '6S50MC-C', 'MAN Energy Solutions', engine, [
    part('活塞环', '活塞组件', '90201-0148', 'D2014-3', 'φ500', '套', 2860),
    part('排气阀阀座', '排气阀组件', '90801-0034', 'D2807-1', 'φ236', '个', 4175.5),
    part('燃油喷嘴', '喷油器', '90910-0056', '', '7孔', '个', 618.375),
  ]),
  device('214', '1号发电机', '6N21AL', 'Yanmar', engine, [
    part('缸盖垫片', '缸盖', '135610-01331', 'A13-07', '', '片', 96.5),
    part('滑油滤芯', '滑油系统', '135673-35230', 'A35-02', '10μm', '只', 142.125),
  ]),
  device('335', '货油泵', 'KSB 350', 'KSB', deck, [
    part('机械密封', '轴封', 'KS-433', 'P350-12', 'φ85', '套', 5320),
    part('O形圈', '泵壳', 'KS-412', 'P350-08', 'φ350×5.7', '个', 12.875),
  ]),
]

const material = (
  materialCode: string,
  materialName: string,
  specification: string,
  unit: string,
  price: number,
): Goods => ({
  fields: { materialCode, materialName, specification, maDescription: '按船用标准提供合格证书', measurementUnit: unit },
  price,
})
/**
 * Without `deptId` the group isn't tied to one department, as with paint and protective clothing.
 */
const materialType = (maTypeName: string, goods: Goods[], deptId?: string): GoodsGroup => ({
  deptId,
  name: maTypeName,
  heading: { maTypeName },
  goods,
})

export const materials: GoodsGroup[] = [
  materialType(
    '缆绳索具',
    [
      material('211034', '八股丙纶缆绳', 'φ64mm × 220m', '根', 6850),
      material('211207', '弓形卸扣', '8.5t', '个', 46.5),
    ],
    deck,
  ),
  materialType('油漆', [
    material('250113', '环氧底漆', '20L/桶', '桶', 918.4),
    material('250118', '稀释剂 7号', '5L/桶', '桶', 87.125),
  ]),
  materialType('劳保用品', [
    material('190101', '防静电工作服', '175/96A', '套', 168),
    material('190312', '耐油手套', 'L', '双', 7.365),
    material('190334', '防尘口罩', 'KN95', '只', 0.875),
  ]),
]

/**
 * An empty first edition means that the ship doesn't have the chart yet, and this decides the
 * reason. ['', '2025版'] gives an empty `publishVersion` and the reason 新航线需要; ['2023版', '2026版']
 * gives 新版已出版.
 */
const chart = (
  mcNumber: string,
  mcName: string,
  editions: [onBoard: string, latest: string],
  unit: string,
  price: number,
): Goods => ({
  fields: {
    mcNumber,
    mcName,
    measurementUnit: unit,
    mapDescription: `${editions[1]}起使用`,
    publishVersion: editions[0],
    applVersion: editions[1],
    reason: editions[0] ? '新版已出版' : '新航线需要',
  },
  price,
})
/**
 * Charts and nautical books of every type are tied to the deck department, so there is no
 * parameter for it.
 */
const chartType = (mcTypeName: string, goods: Goods[]): GoodsGroup => ({
  deptId: deck,
  name: mcTypeName,
  heading: { mcTypeName },
  goods,
})

export const charts: GoodsGroup[] = [
  chartType('纸质海图', [
    chart('13170', '长江口及附近', ['2023版', '2026版'], '张', 68),
    chart('14131', '舟山群岛北部', ['', '2025版'], '张', 68),
  ]),
  chartType('航路指南', [chart('NP32A', 'China Sea Pilot Vol. 3', ['第2版', '第3版'], '本', 862.625)]),
  chartType('潮汐表', [chart('H101', '潮汐表 第一册', ['2026年', '2027年'], '本', 95.5)]),
]
