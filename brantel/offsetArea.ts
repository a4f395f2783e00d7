import { parseLngLats, type LngLat } from './lngLat'

/** A rough outline of mainland China with its waters. At borders, it passes between the ports of the two countries. */
const outline = parseLngLats(`
  108.05 21.6, 108.05 21.45, 108.2 21, 108.2 20.3, 107.5 19.7, 107.1 19.2, 107.1 17.8, 113 17.8, 115 20, 117.3 21.5,
  118.7 23.2, 119.3 24.4, 120.2 25.2, 120.8 25.9, 122.6 26.9, 124.5 29, 125.1 30.5, 125.1 32.5, 124 34, 123.8 37,
  124.2 39.3, 124.45 39.7, 124.35 40.1, 126 41, 127 41.7, 128.2 42, 129.8 42.5, 130.6 42.5, 131.2 43.5, 131.2 44.9,
  133 45, 134.7 48.3, 131 47.7, 130.6 48.9, 127.5 49.8, 126 52.7, 123.5 53.5, 120.8 53.2, 119.8 50, 116.7 49.8,
  115.5 47.8, 119.8 46.7, 112 43.7, 105 41.7, 96.4 42.7, 91 45.2, 90 47.9, 87.8 49.1, 82.5 45.3, 80.3 42.2, 73.7 39.5,
  78 35.4, 79 32.5, 82 30.2, 88.8 27.5, 92 27.8, 97.3 28.3, 97.7 24, 101.2 21.3, 105.3 23.3, 106.7 22`)

/** Areas within the outline where tiles aren't offset, around Macau and Hong Kong: south, west, north, east. */
const offsetFreeBounds = [
  [22.10658, 113.53833, 22.21342, 113.60102],
  [22.08333, 113.78333, 22.45, 113.95222],
  [22.08333, 113.9522, 22.4898, 114.23667],
  [22.147, 114.23539, 22.55143, 114.42043],
] as const

export const isOffsetFree = (lat: number, lng: number): boolean =>
  offsetFreeBounds.some(([south, west, north, east]) => lat >= south && lat <= north && lng >= west && lng <= east)

/** The row or column of the cell that contains a latitude or longitude. Cells measure a tenth of a degree. */
export const cellOf = (degrees: number): number => Math.round(degrees * 10)

/** For each row of cells, the columns at which the outline crosses the middle of the row. */
const crossings = new Map<number, number[]>()
outline.forEach((start, index) => {
  const [south, north] = [start, outline.at(index - 1)!].sort((one, other) => one[1] - other[1]) as [LngLat, LngLat]
  const slope = (north[0] - south[0]) / (north[1] - south[1])
  for (let row = Math.ceil(south[1] * 10); row < north[1] * 10; row++) {
    const column = south[0] * 10 + (row - south[1] * 10) * slope
    crossings.set(row, [...(crossings.get(row) ?? []), column])
  }
})

/** Decides for whole cells, so that a ship and its track get the same offset near the outline too. */
export const isCellWithin = (row: number, column: number): boolean =>
  (crossings.get(row) ?? []).filter((crossing) => crossing > column).length % 2 === 1

/** Whether road and satellite tiles are shifted against GPS positions here. */
export const tilesAreOffset = (lat: number, lng: number): boolean =>
  isCellWithin(cellOf(lat), cellOf(lng)) && !isOffsetFree(lat, lng)
