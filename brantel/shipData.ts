/*
 * Builds the requests to the ship service and unwraps their answers. Wrong arguments or a missing
 * key throw a string at once, before a promise exists; a failure reported by the service rejects
 * the promise with a text instead. `dataOf` makes that distinction for the searches and picks the
 * field that holds the result. The key is read from the shared `config` on each call, so it must
 * be set before searching.
 */
import { MAP_CONSTANTS, operationUrl } from './constants'
import { http } from './http'
import { config } from './leafletExtensions'

/** The last reported position of a ship, in degrees times `LATLON`. */
export interface ShipPosition {
  lat?: number | string
  lon?: number | string
  heading?: number | string
  course?: number | string
  mmsi?: number | string
  /**
   * `isMoving` consults it only between 0.3 and 3 knots, where a missing status or 1 means moving.
   */
  nav_status?: number | string
  speed?: number | string
}

/**
 * The fields are optional because an error answer may hold just a status. Port calls arrive in
 * `records`, the results of the other searches in `data`.
 */
export interface ServiceResponse<Data = unknown> {
  status?: number | string
  data?: Data
  records?: unknown
}

type Value = string | number

const statusTexts: Record<number, string> = {
  1: '失败',
  3: '操作对象不存在(船舶、船队等)',
  6: 'Key 过期',
  7: 'key 被锁定',
  9: 'key 不存在',
  12: '请求数据量过大，拒绝执行',
  13: '服务器繁忙',
  15: '多船请求数量超过限制',
  16: '区域船接口超出区域外',
  17: '区域船舶查询数量已超限',
  19: '程序内部错误',
  22: '查询船舶数量已超限',
  28: '查询时间超限',
  29: '没有查询到任何数据',
  30: '气象区域查询超过限制',
  100: '参数错误（缺少参数，或参数不合法）',
  101: '区域提醒区域设置超过限制',
  102: '档案查询结果数据集合大于2000条记录,请再精确查询条件 ',
  10000: '网络连接失败',
  10001: '不支持的操作',
}

/**
 * Accepts 16 as well as '16'. Zero and text that isn't a number give an empty string, an unlisted
 * code such as 42 the general text.
 */
export function shipDataStatusText(status: unknown): string {
  const code = parseInt(String(status))
  return code ? (statusTexts[code] ?? '其他错误') : ''
}

/** Throws a string, not an `Error`, because callers expect the text itself. */
function check(condition: unknown, message: string): void {
  if (!condition) throw message
}

function serviceKey(): string {
  const key = config.mapOptions?.key
  check(key, MAP_CONSTANTS.NOT_DEFINED_KEY_HINT)
  return key!
}

async function dataOf<Data>(request: Promise<ServiceResponse<Data>>, field: 'data' | 'records' = 'data') {
  const response = await request
  // Compares as strings, because the service may send 0 or '0'. An answer without a status rejects
  // with an empty string.
  if (String(response?.status) !== String(MAP_CONSTANTS.LOAD_DATA_SUCESS)) throw shipDataStatusText(response?.status)
  return response[field] as Data
}

const postQuery = <Data>(operation: string, fields: object) =>
  dataOf(http.post<ServiceResponse<Data>>(operationUrl(operation), { ...fields }))

export function shipSearch(kw: string): Promise<unknown[]> {
  // Refuses only null and undefined; an empty keyword is sent.
  check(kw != null, '请输入查询的关键词')
  return postQuery('QueryShip', { k: serviceKey(), kw, max: MAP_CONSTANTS.SEARCH_RESULTS_MAX })
}

export function shipIDSearch(id: Value): Promise<ShipPosition[]> {
  check(id != null, '请输入查询的船舶id')
  return postQuery('GetSingleVesselShip', { k: serviceKey(), id })
}

export function shipSuperSearch(id: Value | Value[]): Promise<ShipPosition[]> {
  check(id != null, '请输入查询的船舶id')
  // Read the key before shortening the array, so that a missing key leaves the caller's list
  // untouched.
  const k = serviceKey()
  // Shorten the caller's own array, so that the caller sees which ships were requested.
  if (Array.isArray(id)) id.length = Math.min(id.length, MAP_CONSTANTS.SEARCH_SUPER_MAX)
  return postQuery('GetManyShip', { k, id: String(id) })
}

export function shipAreaSearch(
  minlat: number,
  maxlat: number,
  minlon: number,
  maxlon: number,
  hour: Value = 24,
): Promise<ShipPosition[]> {
  const bounds = { minlat, maxlat, minlon, maxlon }
  check(
    Object.values(bounds).every((bound) => bound != null),
    '请输入查询的区域坐标',
  )
  // The service takes whole numbers, so 21.5 degrees becomes 21500000. `hour` is added afterwards
  // and stays unscaled.
  const scaled = Object.entries(bounds).map(([name, degrees]) => [name, Math.ceil(degrees * MAP_CONSTANTS.LATLON)])
  const fields = { k: serviceKey(), ...Object.fromEntries(scaled), hour }
  return dataOf(http.get<ServiceResponse<ShipPosition[]>>(operationUrl('GetAreaShip'), fields))
}

const portCallKeys = ['mmsi', 'imo', 'shipname', 'callsign']

export function getPortOfCall(type: string, value: Value, begin: Value, end: Value): Promise<unknown> {
  const k = serviceKey()
  check(begin && end, '请确认已输入查询的开始和结束时间.')
  check(value, '请确认已输入查询的关键词.')
  // `type` becomes a field name below, so a value such as 'k' or 'begin' would collide with the
  // other fields.
  check(portCallKeys.includes(type), '查询类型只能是<mmsi/imo/shipname/callsign>之一')
  return dataOf(http.post(operationUrl('GetPortOfCallByShip'), { k, [type]: value, begin, end }), 'records')
}
