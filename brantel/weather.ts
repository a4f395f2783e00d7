import L, { type TileLayerOptions } from 'leaflet'
import { MAP_CONSTANTS } from './constants'

export interface WeatherOptions extends TileLayerOptions {
  /** The URL of a file with the start time of the latest forecast. */
  timeUrl: string
  /** Seconds since 1970. */
  time: number
}

const stepHours = 3
const forecastSeconds = 432_000

/** A weather forecast as map tiles, with other tiles for every third hour. */
export class WeatherLayer extends L.TileLayer {
  declare baseUrl: string
  declare baseTime?: string

  constructor(template: string, options: WeatherOptions) {
    super(template, options)
    this._requestTime(options.timeUrl)
    this.baseUrl = template
    // If the start time is unknown, load no tiles.
    this.setUrl(Number(this.baseTime) ? this._urlAt(options.time) : L.Util.emptyImageUrl)
  }

  /** A synchronous request, because callers use the layer as soon as it has been created. */
  _requestTime(url: string): void {
    const request = new XMLHttpRequest()
    request.open('GET', url, false)
    request.setRequestHeader('Cache-Control', 'max-age=10800')
    request.send()
    if (request.status === 200) this.baseTime = request.responseText
  }

  /** The directory with the tiles for a time. */
  _calcPath(time: number): string {
    const hours = (time - Number(this.baseTime)) / 3600
    return String(Math.floor(hours / stepHours) * stepHours).padStart(3, '0')
  }

  setTime(time: number): this {
    const begin = Number(this.baseTime) || Infinity
    if (!(time > begin)) throw 'Time must be less than the current time'
    if (time - begin >= forecastSeconds) throw 'Predict data time should less than five days.'
    return this.setUrl(this._urlAt(time))
  }

  private _urlAt(time: number): string {
    return this.baseUrl.replace('{time}', this._calcPath(time))
  }
}

const createLayer =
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
  wind: createLayer('WIND'),
  wave: createLayer('WAVE'),
  visibility: createLayer('VISIBILITY'),
  ocean: createLayer('OCEAN_CURRENT'),
  pressure: createLayer('PRESSURE'),
}
