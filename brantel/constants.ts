import { settings } from '../src/utils/settings'

const { baseTilesUrl, chartTilesUrl, errorTileUrl, shipDataUrl, trackUrl, weatherUrl } = settings.map

/** A URL on one of the map's hosts. If the host isn't set, the URL is empty and no request is sent. */
const urlOn = (host: string, path: string): string => host && host.replace(/\/$/, '') + path

const weather = (time: string, tiles: string, LEVEL: number) => ({
  BASE_TIME: urlOn(weatherUrl, `/current/${time}/file_000.txt`),
  URL: urlOn(weatherUrl, `/tilepic/${tiles}/{time}/{z}/{z}-{x}-{y}.png`),
  LEVEL,
})

export const MAP_CONSTANTS = {
  MAP_URL2: urlOn(baseTilesUrl, '/vt/lyrs=m&hl=zh-CN&gl=cn&s=Gal&z={z}&x={x}&y={y}'),
  STATE_URL_NEW: urlOn(baseTilesUrl, '/vt?lyrs=y&hl=zh-CN&gl=CN&z={z}&x={x}&y={y}'),
  CHART_URL: [urlOn(chartTilesUrl, '/emap_36/')],
  CHART_ERROR: urlOn(errorTileUrl, '/404.png'),
  MAX_ZOOM: 18,
  MIN_ZOOM: 2,
  CHAT_MAP_TYPE: 'chart',
  SITE_MAP_TYPE: 'sat',
  MAP_MAP_TYPE: 'map',
  /** The services send latitudes and longitudes as degrees times this factor. */
  LATLON: 1_000_000,
  /** The least distance between two circles of a track, in pixels. */
  MIN_POINT_DISTANCE: 50,
  LOAD_DATA_SUCESS: 0,
  SPEED_MORETHAN_TEN_COLOR: '#17bf00',
  SPEED_MORETHAN_FIVE_COLOR: '#ff9f19',
  SPEED_MORETHAN_ONE_COLOR: '#f23030',
  SHIP_POSITION_INFO_KEY: urlOn(shipDataUrl, '/DataApiServer/apicall/GetSingleVesselShip'),
  SHIP_TRACE_INFO_KEY: urlOn(trackUrl, '/trajectory-se/vesselTrajectory/query/getShipVesselTrack'),
  /** `LEVEL` is the z-index of the layer. */
  WEATHER_URL: {
    WIND: weather('wind', 'wind', 5),
    WAVE: weather('Animate', 'wave', 1),
    OCEAN_CURRENT: weather('ocean_current', 'ocean_current', 3),
    PRESSURE: weather('pressure', 'pressure', 4),
    VISIBILITY: weather('vis', 'vis', 2),
  },
  SEARCH_RESULTS_MAX: 10,
  SEARCH_SUPER_MAX: 500,
  NOT_DEFINED_KEY_HINT: '没有获取到 key',
} as const

export const operationUrl = (operation: string): string => urlOn(shipDataUrl, `/DataApiServer/apicall/${operation}`)
