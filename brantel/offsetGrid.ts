import { tileOffset } from './gpsNew'
import { cellOf, isCellWithin } from './offsetArea'
import { parseLngLats, type LngLat } from './lngLat'

/** Millionths of a degree to add to a GPS position. */
export type Offset = readonly [lat: number, lng: number]

/** The coast from south to north. The grid covers the waters east of it. */
const coast = parseLngLats(`
  107 17.9, 107 21.9, 112.4 22.1, 112.4 23.8, 116 23.9, 118.4 25, 119.5 27, 120.8 29, 120 30.3, 119.8 32, 118.8 34,
  118.8 36, 117.6 37.5, 117.1 39, 117.1 39.2, 118.8 40, 120.9 41`)

/** The navigable parts of the Yangtze, the Pearl River and their arms. */
const rivers = [
  `120 32, 119.4 32.2, 118.7 32.1, 118.3 31.2, 117 30.5, 116 29.7, 114.3 30.6, 113.1 29.4, 112.2 30.3, 111.3 30.7,
   108.4 30.8, 106.6 29.6`,
  '116 29.7, 115.9 28.7',
  '113.1 29.4, 112.9 28.2',
  '112.4 23, 112 23, 111.3 23.5, 109.6 23.1, 108.4 22.8',
].map(parseLngLats)

/** Cells with a known offset, which differs a little from the result of the formula. */
const exactOffsets: [cell: string, lat: number, lng: number][] = [
  ['179_1095', -1535, 4104],
  ['200_1100', -2109, 4257],
  ['202_1103', -2241, 4311],
  ['203_1102', -2313, 4300],
  ['203_1103', -2317, 4320],
  ['223_1141', -2662, 5108],
  ['225_1135', -2870, 5273],
  ['397_1243', 1429, 5632],
  ['410_1220', 1821, 5279],
]

/** The cells along a line. */
function cellsAlong(line: LngLat[]): [row: number, column: number][] {
  return line.slice(1).flatMap(([endLng, endLat], index) => {
    const [lng, lat] = line[index]!
    const steps = Math.ceil(10 * Math.max(Math.abs(endLng - lng), Math.abs(endLat - lat)))
    return Array.from({ length: steps + 1 }, (_, step): [number, number] => [
      cellOf(lat + ((endLat - lat) * step) / steps),
      cellOf(lng + ((endLng - lng) * step) / steps),
    ])
  })
}

const easternmost = cellOf(125.1)
/** The grid covers this many cells on each side of a river. */
const riverMargin = 2

/** The offset at the centre of each cell. The keys are `row_column`. */
function makeGrid(): Map<string, Offset> {
  const grid = new Map<string, Offset>()
  function fill(row: number, west: number, east: number): void {
    for (let column = west; column <= east; column++) {
      if (!isCellWithin(row, column)) continue
      const cell = `${row}_${column}`
      if (grid.has(cell)) continue
      const [lat, lng] = tileOffset(row / 10, column / 10)
      grid.set(cell, [Math.round(lat * 1e6), Math.round(lng * 1e6)])
    }
  }
  // If the coast touches several cells of a row, the `Map` keeps the last one.
  for (const [row, column] of new Map(cellsAlong(coast))) fill(row, column, easternmost)
  for (const [row, column] of rivers.flatMap(cellsAlong)) {
    for (let r = row - riverMargin; r <= row + riverMargin; r++) fill(r, column - riverMargin, column + riverMargin)
  }
  for (const [cell, ...offset] of exactOffsets) grid.set(cell, offset)
  return grid
}

export const offsetGrid = makeGrid()
