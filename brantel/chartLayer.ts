import L, { type Coords, type TileLayerOptions } from 'leaflet'
import { MAP_CONSTANTS } from './constants'

/** Formats a tile's row or column as eight hexadecimal digits, as in the chart's directory names. */
export const getHexString = (number: number): string => number.toString(16).padStart(8, '0')

const levelDirectory = (zoom: number) => (zoom < 2 ? `LN${zoom}` : `L${String(zoom - 2).padStart(2, '0')}`)

/** The nautical chart. Its tiles have addresses such as `L03/R0000000c/C0000001a.png`: level, row and column. */
export class ChartLayer extends L.TileLayer {
  constructor(_url = '', options: TileLayerOptions = {}) {
    const hosts = MAP_CONSTANTS.CHART_URL
    const host = hosts[Math.floor(Math.random() * hosts.length)]
    super(`${host}{s}/{x}.png`, { ...options, errorTileUrl: MAP_CONSTANTS.CHART_ERROR })
  }

  getTileUrl({ x, y, z }: Coords): string {
    return L.Util.template((this as unknown as { _url: string })._url, {
      s: `${levelDirectory(z)}/R${getHexString(y)}`,
      x: `C${getHexString(x)}`,
    })
  }
}
