import L, { type LatLng, type Layer } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { onGlobe, transform } from './gpsNew'
import { offsetGrid, type Offset } from './offsetGrid'

/** Waters around Macau and Hong Kong where the tiles are not offset: south, west, north, east. */
const offsetFreeBounds = [
  [22.10658, 113.53833, 22.21342, 113.60102],
  [22.08333, 113.78333, 22.45, 113.95222],
  [22.08333, 113.9522, 22.4898, 114.23667],
  [22.147, 114.23539, 22.55143, 114.42043],
] as const

/** Where road and satellite maps show a ship. */
export const GPSCorrect = (lat: number, lng: number): LatLng => L.latLng(transform(lat, lng))

const isFree = (lat: number, lng: number) =>
  offsetFreeBounds.some(([south, west, north, east]) => lat >= south && lat <= north && lng >= west && lng <= east)

const noOffset: Offset = [0, 0]

function offsetAt(lat: number, lng: number): Offset {
  const cell = offsetGrid.get(`${Math.round(lat * 10)}_${Math.round(onGlobe(lng) * 10)}`)
  return cell && !isFree(lat, onGlobe(lng)) ? cell : noOffset
}

export function gridOffset({ lat, lng }: { lat: number; lng: number }): { offsetLat: number; offsetLng: number } {
  const [offsetLat, offsetLng] = offsetAt(lat, lng)
  return { offsetLat, offsetLng }
}

/** Where road and satellite maps show a point of a track. */
export function correctTrackLatLng(lat: number, lng: number): LatLng {
  const [north, east] = offsetAt(lat, lng)
  return L.latLng(lat + north / MAP_CONSTANTS.LATLON, lng + east / MAP_CONSTANTS.LATLON)
}

/** The position that suits the kind of map: as received on the chart, else the corrected one. */
export const suiting = <Place>(mapType: string | undefined, normal: Place, corrected: Place): Place =>
  mapType === MAP_CONSTANTS.CHAT_MAP_TYPE ? normal : corrected

/** Moves a layer to where this kind of map shows it; one that doesn't know stays where it is. */
export function placeLayer(layer: Layer, mapType: string | undefined): void {
  const { normalLatlng, transLatLng } = layer.options
  const place = suiting(mapType, normalLatlng, transLatLng)
  if (!place) return
  if (layer instanceof L.Polyline) layer.setLatLngs(place as LatLng[])
  else (layer as L.Marker).setLatLng(place as LatLng)
}
