import { tilesAreOffset } from './offsetArea'

/** The ellipsoid that the offset is reckoned on: its radius in metres and its squared eccentricity. */
const radius = 6378245
const eccentricity = 0.00669342162296594323

const { PI, sin, cos, sqrt, abs } = Math
const ripples = (x: number) => ((20 * sin(6 * x * PI) + 20 * sin(2 * x * PI)) * 2) / 3

/** Where a longitude lies on the globe: tracks run on past 180°. */
export const onGlobe = (lng: number): number => lng - 360 * Math.round(lng / 360)

/** How far the offset tiles are off in a place, in degrees. */
export function offsetIn(lat: number, lng: number): [lat: number, lng: number] {
  const [x, y] = [lng - 105, lat - 35]
  const small = ripples(x)
  const north =
    -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x)) + small +
    ((20 * sin(y * PI) + 40 * sin((y / 3) * PI)) * 2) / 3 +
    ((160 * sin((y / 12) * PI) + 320 * sin((y * PI) / 30)) * 2) / 3
  const east =
    300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x)) + small +
    ((20 * sin(x * PI) + 40 * sin((x / 3) * PI)) * 2) / 3 +
    ((150 * sin((x / 12) * PI) + 300 * sin((x / 30) * PI)) * 2) / 3
  const angle = (lat / 180) * PI
  const bulge = 1 - eccentricity * sin(angle) ** 2
  return [
    (north * 180) / (((radius * (1 - eccentricity)) / (bulge * sqrt(bulge))) * PI),
    (east * 180) / ((radius / sqrt(bulge)) * cos(angle) * PI),
  ]
}

/** From a GPS position to where road and satellite tiles show the same place; latitude first, in degrees. */
export function transform(lat: number, lng: number): [lat: number, lng: number] {
  const place = [lat, onGlobe(lng)] as const
  if (!tilesAreOffset(...place)) return [lat, lng]
  const [north, east] = offsetIn(...place)
  return [lat + north, lng + east]
}
