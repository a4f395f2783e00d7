import L, { type TileLayerOptions } from 'leaflet'
import { MAP_CONSTANTS } from './constants'

export interface WeatherOptions extends TileLayerOptions {
  /** The file that tells when the latest forecast begins. */
  timeUrl: string
  /** Seconds since 1970. */
  time: number
}

const step = 3
const forecastWindow = 432_000

/** A forecast in pictures, one for every third hour. */
export class WeatherLayer extends L.TileLayer {
  declare baseUrl: string
  declare baseTime?: string

  constructor(template: string, options: WeatherOptions) {
    super(template, options)
    this._requestTime(options.timeUrl)
    this.baseUrl = template
    // Without a beginning there is no step to ask for, so nothing is loaded.
    this.setUrl(Number(this.baseTime) ? this._addressAt(options.time) : L.Util.emptyImageUrl)
  }

  /** Waits for the answer, as makers of a layer expect it to be ready. */
  _requestTime(address: string): void {
    const request = new XMLHttpRequest()
    request.open('GET', address, false)
    request.setRequestHeader('Cache-Control', 'max-age=10800')
    request.send()
    if (request.status === 200) this.baseTime = request.responseText
  }

  /** The directory of the step that covers the time. */
  _calcPath(time: number): string {
    const hours = (time - Number(this.baseTime)) / 3600
    return String(Math.floor(hours / step) * step).padStart(3, '0')
  }

  setTime(time: number): this {
    const begin = Number(this.baseTime) || Infinity
    if (!(time > begin)) throw 'Time must be less than the current time'
    if (time - begin >= forecastWindow) throw 'Predict data time should less than five days.'
    return this.setUrl(this._addressAt(time))
  }

  private _addressAt(time: number): string {
    return this.baseUrl.replace('{time}', this._calcPath(time))
  }
}

const layerOf =
  (kind: keyof typeof MAP_CONSTANTS.WEATHER_URL) =>
  ({ time }: { time?: number } = {}): WeatherLayer => {
    const { BASE_TIME, URL, LEVEL } = MAP_CONSTANTS.WEATHER_URL[kind]
    if (!URL) throw new Error('The address of the weather service is not set.')
    return new WeatherLayer(URL, {
      timeUrl: BASE_TIME,
      time: time || Math.floor(Date.now() / 1000),
      minZoom: 2,
      maxZoom: 6,
      zIndex: LEVEL,
      crs: L.CRS.EPSG3857,
    })
  }

export const weather = {
  wind: layerOf('WIND'),
  wave: layerOf('WAVE'),
  visibility: layerOf('VISIBILITY'),
  ocean: layerOf('OCEAN_CURRENT'),
  pressure: layerOf('PRESSURE'),
}
