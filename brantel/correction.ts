import L, { type LatLng, type Layer } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { onGlobe, transform } from './gpsNew'
import { cellOf, isOffsetFree } from './offsetArea'
import { offsetGrid, type Offset } from './offsetGrid'

/** Where road and satellite maps show a ship. */
export const GPSCorrect = (lat: number, lng: number): LatLng => L.latLng(transform(lat, lng))

const noOffset: Offset = [0, 0]

function offsetAt(lat: number, lng: number): Offset {
  if (isOffsetFree(lat, onGlobe(lng))) return noOffset
  return offsetGrid.get(`${cellOf(lat)}_${cellOf(onGlobe(lng))}`) ?? noOffset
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
