import L, { type LatLng, type Layer } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { transform, wrapLongitude } from './gpsNew'
import { cellOf, isOffsetFree } from './offsetArea'
import { offsetGrid, type Offset } from './offsetGrid'

/** The position at which road and satellite maps show a ship. */
export const GPSCorrect = (lat: number, lng: number): LatLng => L.latLng(transform(lat, lng))

const noOffset: Offset = [0, 0]

function offsetAt(lat: number, lng: number): Offset {
  if (isOffsetFree(lat, wrapLongitude(lng))) return noOffset
  return offsetGrid.get(`${cellOf(lat)}_${cellOf(wrapLongitude(lng))}`) ?? noOffset
}

export function gridOffset({ lat, lng }: { lat: number; lng: number }): { offsetLat: number; offsetLng: number } {
  const [offsetLat, offsetLng] = offsetAt(lat, lng)
  return { offsetLat, offsetLng }
}

/** The position at which road and satellite maps show a point of a track. */
export function correctTrackLatLng(lat: number, lng: number): LatLng {
  const [north, east] = offsetAt(lat, lng)
  return L.latLng(lat + north / MAP_CONSTANTS.LATLON, lng + east / MAP_CONSTANTS.LATLON)
}

/** The chart shows positions as received; road and satellite maps need the corrected ones. */
export const positionFor = <Position>(mapType: string | undefined, normal: Position, corrected: Position): Position =>
  mapType === MAP_CONSTANTS.CHAT_MAP_TYPE ? normal : corrected

/** Moves a layer to its position on this type of map. A layer without the two position options stays where it is. */
export function placeLayer(layer: Layer, mapType: string | undefined): void {
  const { normalLatlng, transLatLng } = layer.options
  const position = positionFor(mapType, normalLatlng, transLatLng)
  if (!position) return
  if (layer instanceof L.Polyline) layer.setLatLngs(position as LatLng[])
  else (layer as L.Marker).setLatLng(position as LatLng)
}
