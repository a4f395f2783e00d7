import { transform } from '../../brantel/gpsNew'
import type { LngLat } from '../../brantel/lngLat'
import { ports } from '../firm/fleet'
import { lands } from './coast'

export interface Tile {
  z: number
  x: number
  y: number
}

interface MapStyle {
  sea: string
  land: string
  coast: string
  text: string
  /** True for World Mercator (EPSG:3395), the projection of nautical charts. */
  ellipsoid?: boolean
}

export const mapStyles = {
  chart: { sea: '#d9eef8', land: '#f1dfa6', coast: '#8a7433', text: '#53708a', ellipsoid: true },
  road: { sea: '#a9d3e0', land: '#f4f1ea', coast: '#b9b2a4', text: '#4d5b66' },
  satellite: { sea: '#0c2a44', land: '#3e5433', coast: '#6f8460', text: '#c7d4df' },
} satisfies Record<string, MapStyle>

const size = 256
const eccentricity = 0.0818191908
const radians = Math.PI / 180

/** Returns a function that converts a position to pixels in a tile. */
function projector({ z, x, y }: Tile, { ellipsoid }: MapStyle): (place: LngLat) => LngLat {
  const world = size * 2 ** z
  return ([lng, lat]) => {
    const sine = Math.sin(Math.max(-85, Math.min(85, lat)) * radians)
    const bulge = ellipsoid ? eccentricity * Math.atanh(eccentricity * sine) : 0
    const north = Math.atanh(sine) - bulge
    return [(lng / 360 + 0.5) * world - x * size, (0.5 - north / (2 * Math.PI)) * world - y * size]
  }
}

/** Road and satellite maps of mainland China have a datum of their own (GCJ-02). */
function inDatumOf({ ellipsoid }: MapStyle, [lng, lat]: LngLat): LngLat {
  const [shownLat, shownLng] = transform(lat, lng)
  return ellipsoid ? [lng, lat] : [shownLng, shownLat]
}

const point = ([x, y]: LngLat) => `${x.toFixed(1)} ${y.toFixed(1)}`
const outline = (places: LngLat[]) => `M${places.map(point).join('L')}Z`
const text = ([x, y]: LngLat, content: unknown, fontSize: number, fill: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${fontSize}" fill="${fill}" text-anchor="${anchor}">${content}</text>`
const frame = `xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" font-family="sans-serif"`
const svg = (...content: string[]) => `<svg ${frame}>${content.join('')}</svg>`

/** Degrees between two lines of the grid. */
const gridStep = (zoom: number) => [30, 30, 30, 20, 10, 5, 2, 1, 0.5, 0.2, 0.1, 0.05, 0.02][zoom] ?? 0.01

function grid(tile: Tile, look: MapStyle): string {
  const project = projector(tile, look)
  const step = gridStep(tile.z)
  const degrees = (value: number) => `${Number(value.toFixed(2))}°`
  const lines: string[] = []
  const labels: string[] = []
  const [left, width] = [(tile.x / 2 ** tile.z) * 360 - 180, 360 / 2 ** tile.z]
  for (let lng = Math.ceil(left / step) * step; lng < left + width; lng += step) {
    const [x] = project([lng, 0])
    lines.push(`M${x} 0V${size}`)
    labels.push(text([x + 3, size - 4], degrees(lng), 9, look.text))
  }
  for (let lat = -80; lat <= 80; lat += step) {
    const [, y] = project([0, lat])
    if (y < 0 || y >= size) continue
    lines.push(`M0 ${y}H${size}`)
    labels.push(text([4, y - 3], degrees(lat), 9, look.text))
  }
  return `<path d="${lines.join('')}" stroke="${look.text}" stroke-opacity=".3"/>${labels.join('')}`
}

const harbours = [...ports, { name: '鹿特丹', lat: 51.95, lng: 4.05 }]

/** Harbours where all maps agree with GPS. Not calculated with `transform`, so that its faults show on the map. */
const harboursAbroad = ['香港', '新加坡', '釜山', '鹿特丹']

/** Draws a pier and a name, to compare the position of a ship on the different maps. */
function harbour({ lat, lng, name }: (typeof harbours)[number], project: (place: LngLat) => LngLat, look: MapStyle): string {
  const [x, y] = project([lng, lat])
  if (x < -size || x > 2 * size || y < -size || y > 2 * size) return ''
  const pier: LngLat[] = [
    [lng, lat],
    [lng + 0.012, lat],
    [lng + 0.012, lat - 0.001],
    [lng, lat - 0.001],
  ]
  return `<path d="${outline(pier.map(project))}" fill="${look.coast}"/>
    <circle cx="${x}" cy="${y}" r="2.5" fill="${look.text}"/>${text([x - 5, y + 4], name, 11, look.text, 'end')}`
}

/** Draws land and sea, harbours, a grid, and the number of the tile. */
export function drawTile(tile: Tile, look: MapStyle): string {
  const toPixels = projector(tile, look)
  const project = (place: LngLat) => toPixels(inDatumOf(look, place))
  const shapes = lands.map((land) => outline(land.map(project)))
  return svg(
    `<rect width="${size}" height="${size}" fill="${look.sea}"/>`,
    `<path d="${shapes.join('')}" fill="${look.land}" stroke="${look.coast}"/>`,
    grid(tile, look),
    ...(tile.z > 4 ? harbours : []).map((port) =>
      harbour(port, harboursAbroad.includes(port.name) ? toPixels : project, look),
    ),
    text([size - 6, 14], `${tile.z}/${tile.x}/${tile.y}`, 9, look.text, 'end'),
  )
}

/** A value between 0 and 1 that changes slowly with position and time. */
const strength = (across: number, down: number, hours: number, seed: number) =>
  0.5 + 0.25 * Math.sin(across * 9 + hours / 11 + seed) + 0.25 * Math.cos(down * 13 - hours / 17 + across * 5)

const kinds = ['wave', 'vis', 'ocean_current', 'pressure', 'wind']

/** Draws a tile of a weather layer: arrows for wind and currents, coloured areas for the rest. */
export function drawWeather(kind: string, hours: number, { z, x, y }: Tile): string {
  const seed = kinds.indexOf(kind)
  const flows = kind === 'wind' || kind === 'ocean_current'
  const cells = flows ? 5 : 16
  const width = size / cells
  const shapes = Array.from({ length: cells ** 2 }, (_, index) => {
    const [column, row] = [index % cells, Math.floor(index / cells)]
    const value = strength((x + column / cells) / 2 ** z, (y + row / cells) / 2 ** z, hours, seed)
    const colour = `hsl(${(seed * 47 + 600 - value * 220) % 360} 85% 45%)`
    const corner = `translate(${column * width} ${row * width})`
    if (!flows) return `<path transform="${corner}" d="M0 0H${width}V${width}H0Z" fill="${colour}" opacity=".35"/>`
    const turned = `${corner} translate(${width / 2} ${width / 2}) rotate(${value * 360}) scale(${0.6 + value})`
    const arrow = 'M0 12V-12M-5 -5L0 -12L5 -5'
    return `<path transform="${turned}" d="${arrow}" fill="none" stroke="${colour}" stroke-width="2"/>`
  })
  return svg(...shapes)
}
