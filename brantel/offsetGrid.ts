import { transform } from './gpsNew'

/** Millionths of a degree to add to a GPS position. */
export type Offset = readonly [lat: number, lng: number]

/** Where the Chinese coast and its waters begin and end at some latitudes; straight lines lead between. */
const coast: [lat: number, west: number, east: number][] = [
  [17.9, 109.5, 112.0],
  [19.0, 108.4, 113.0],
  [20.0, 107.2, 115.0],
  [21.5, 107.2, 117.5],
  [22.5, 112.6, 119.0],
  [23.5, 115.5, 120.5],
  [25.0, 118.0, 121.5],
  [27.0, 119.5, 123.0],
  [29.0, 120.8, 124.5],
  [30.5, 120.2, 125.0],
  [32.0, 119.8, 125.0],
  [34.0, 118.8, 124.0],
  [36.0, 118.8, 124.0],
  [37.5, 117.6, 124.5],
  [39.0, 117.2, 124.6],
  [40.0, 118.8, 124.4],
  [41.0, 121.0, 122.0],
]

/** Cells whose offset is known exactly; they differ a little from the formula. */
const known: [cell: string, lat: number, lng: number][] = [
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

const tenths = (degrees: number) => Math.round(degrees * 10)
const millionths = (degrees: number) => Math.round(degrees * 1e6)

/** The offset in the middle of a cell. */
function offsetAt(row: number, column: number): Offset {
  const [lat, lng] = transform(row / 10, column / 10)
  return [millionths(lat - row / 10), millionths(lng - column / 10)]
}

/** The cells, a tenth of a degree wide and high, by their row, an underscore and their column. */
function makeGrid(): Map<string, Offset> {
  const grid = new Map<string, Offset>()
  coast.slice(1).forEach(([north, northWest, northEast], index) => {
    const [south, southWest, southEast] = coast[index]!
    for (let row = tenths(south); row <= tenths(north); row++) {
      const part = (row / 10 - south) / (north - south)
      const west = tenths(southWest + part * (northWest - southWest))
      const east = tenths(southEast + part * (northEast - southEast))
      for (let column = west; column <= east; column++) grid.set(`${row}_${column}`, offsetAt(row, column))
    }
  })
  for (const [cell, ...offset] of known) grid.set(cell, offset)
  return grid
}

export const offsetGrid = makeGrid()
