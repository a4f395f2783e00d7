import { MAP_CONSTANTS } from './constants'

/** `Number` would turn null and an empty text into 0. */
const numberOf = (value: unknown): number => (typeof value === 'number' ? value : parseFloat(String(value)))

/**
 * The position of a ship or of a point of its track, in degrees. It is undefined if there is none: AIS reports the
 * latitude 91 and the longitude 181 if a position is not available, and some devices report 0° N 0° E.
 */
export function reportedPosition(place?: { lat?: unknown; lon?: unknown } | null): [lat: number, lng: number] | undefined {
  const lat = numberOf(place?.lat) / MAP_CONSTANTS.LATLON
  const lng = numberOf(place?.lon) / MAP_CONSTANTS.LATLON
  if (!lat && !lng) return undefined
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? [lat, lng] : undefined
}
