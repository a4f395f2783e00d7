/*
 * Turns map requests into drawn SVG tiles or into JSON computed from the fleet list. Tile handlers
 * take zoom, column and row from the path or the query and pass them to the drawing functions,
 * while ship handlers pick ships by MMSI code, text or area and ask `reportOf` for their movement.
 * Positions and tracks carry coordinates as whole millionths of a degree.
 */
import { ports, ships, type Ship } from '../firm/fleet'
import type { Asset, Kit } from '../kit'
import { reportOf } from '../map/sailing'
import { drawTile, drawWeather, mapStyles, type Tile } from '../map/tiles'

/** The ships on the map, and replacements for the map's external services: tiles, positions, tracks and weather. */
export default function ({ read, service }: Kit) {
  read('/baseVessel/query/getDynamicTrajectoryVesselList', () => ships)
  read('/pd/trajectory-se/vesselTrajectory/query/getShip', ({ query }) =>
    ships.filter(hasMmsi(query.mmsiCode)).map(shipInfo),
  )

  service('/map/chart/', ({ path }) => {
    // Row and column are eight hexadecimal digits, and the zoom is two above the level in the
    // path: L03/R0000000a/C0000001b.png gives z 5, y 10, x 27. Level 0 still passes the check
    // below because it is the non-empty string '0'.
    const [, level, row, column] = /L(\d+)\/R(\w{8})\/C(\w{8})\.png$/.exec(path) ?? []
    if (!level) return picture(missingTile)
    return picture(drawTile({ z: Number(level) + 2, x: parseInt(column!, 16), y: parseInt(row!, 16) }, mapStyles.chart))
  })
  service('/map/base/', ({ path, query }) => {
    // The road map sends the tile numbers in the path, the satellite map in the query.
    const params = { ...Object.fromEntries(new URLSearchParams(path.split('/').at(-1))), ...query }
    return picture(drawTile(tileOf(params), query.lyrs ? mapStyles.satellite : mapStyles.road))
  })
  service('/map/weather/', ({ path }) => {
    if (path.endsWith('.txt')) return { content: String(forecastStart()), type: 'text/plain' }
    const [, kind, hours, z, x, y] = /tilepic\/(\w+)\/(\d+)\/\d+\/(\d+)-(\d+)-(\d+)\.png$/.exec(path) ?? []
    return kind ? picture(drawWeather(kind, Number(hours), tileOf({ z, x, y }))) : undefined
  })
  service('/map/ships/', ({ path, query, body }) => {
    const fields = { ...query, ...body }
    // A missing `k` is tested as the text 'undefined', so it fails too and gets status 9 before
    // any lookup.
    if (!/^[0-9a-f]{32}$/.test(fields.k)) return json({ status: 9 })
    // The last path segment selects the entry in `shipData`. An unknown name gives undefined, but
    // a search without hits gives an empty array, which is truthy and still answers with status 0.
    const data = shipData[path.split('/').at(-1)!]?.(fields)
    return data && json({ status: 0, data, records: data })
  })
  service('/map/tracks/', ({ query }) => json({ code: '200', data: trackOf(query) }))
}

type Fields = Record<string, string>

const picture = (content: string): Asset => ({ content, type: 'image/svg+xml' })
const json = (data: unknown): Asset => ({ content: JSON.stringify(data), type: 'application/json' })
const tileOf = ({ z, x, y }: Partial<Fields>): Tile => ({ z: Number(z), x: Number(x), y: Number(y) })

const missingTile = '<svg xmlns="http://www.w3.org/2000/svg"><rect width="256" height="256" fill="#eee"/></svg>'

/**
 * Takes a comma-separated list and compares whole codes, so part of a code matches nothing.
 */
const hasMmsi = (mmsi = '') => (ship: Ship) => mmsi.split(',').includes(ship.mmsiCode)
const millionths = (degrees: number) => Math.round(degrees * 1e6)

/** The start of the latest forecast, in seconds since 1970. A forecast is published six hours after its start. */
const forecastStart = () => (Math.floor(Date.now() / 21_600_000) - 1) * 21_600

/**
 * `ship` must be the object from `ships` itself, because `indexOf` compares identity and a copy
 * would give -1.
 */
function position(ship: Ship) {
  const { lat, lng, knots, course, time } = reportOf(ship)
  return {
    mmsi: ship.mmsiCode,
    shipname: ship.vesselNameEn,
    lat: millionths(lat),
    lon: millionths(lng),
    speed: knots,
    course,
    // The AIS device of some ships has no compass.
    heading: ships.indexOf(ship) % 5 ? course : 511,
    nav_status: knots < 0.5 ? '5' : '1',
    lasttime: Math.round(time),
  }
}

const shipData: Record<string, (fields: Fields) => unknown[]> = {
  GetSingleVesselShip: ({ id }) => ships.filter(hasMmsi(id)).map(position),
  GetManyShip: ({ id }) => ships.filter(hasMmsi(id)).map(position),
  // The search is case-sensitive and covers every field value. Without `max` the limit is NaN and
  // the result is empty.
  QueryShip: ({ kw = '', max }) =>
    ships.filter((ship) => Object.values(ship).join().includes(kw)).slice(0, Number(max)).map(position),
  // Bounds are inclusive and in millionths, so ships are converted before they are filtered. A
  // missing bound becomes NaN and excludes every ship.
  GetAreaShip: ({ minlat, maxlat, minlon, maxlon }) =>
    ships
      .map(position)
      .filter(({ lat, lon }) => lat >= +minlat! && lat <= +maxlat! && lon >= +minlon! && lon <= +maxlon!),
  GetPortOfCallByShip: ({ begin, end }) => ports.slice(0, 3).map(({ nameEn }) => ({ port: nameEn, begin, end })),
}

/** Points without a position, which real tracks have too. */
const faultyPoints = [null, {}, { lat: null, lon: null }, { lat: millionths(91), lon: millionths(181) }]

/** The track of a ship, with a position for every ten minutes. */
function trackOf({ mmsiCode, btm, etm }: Fields) {
  const ship = ships.find(hasMmsi(mmsiCode))
  const last = Math.min(Number(etm), Date.now() / 1000)
  // Two hours give 7200 / 600 = 12 points, the last one ten minutes before the end. An unknown
  // ship, a reversed period or a missing time gives no points, and 20,000 is the cap.
  const count = ship ? Math.min(Math.max(Math.floor((last - Number(btm)) / 600), 0), 20_000) : 0
  const points = Array.from({ length: count }, (_, index) => {
    const { lat, lng, knots, course, time } = reportOf(ship!, Number(btm) + index * 600)
    return { lat: millionths(lat), lon: millionths(lng), utc: Math.round(time), speed: knots, course }
  })
  return count ? [...points, ...faultyPoints] : []
}

/** The AIS data of a ship. */
function shipInfo(ship: Ship) {
  // Most values derive from the ship's place in the list, so they stay the same between calls.
  const { knots, course, time } = reportOf(ship)
  const index = ships.indexOf(ship)
  return {
    mmsi: ship.mmsiCode,
    callsign: ship.callSign,
    imo: ship.imoNumber,
    shiptype: index % 4 ? 80 + (index % 5) : 130200,
    navistat: knots < 0.5 ? 1 : 0,
    length: 140 + index * 7,
    width: 22 + (index % 6),
    draught: 7.4 + (index % 4),
    hdg: index % 5 ? course : 511,
    cog: course,
    sog: knots,
    dest: ports[(index * 5 + 3) % ports.length]!.nameEn.toUpperCase(),
    eta_std: index % 5 ? `${new Date().getFullYear()}-12-30 18:00:00` : undefined,
    lasttime: Math.round(time),
  }
}
