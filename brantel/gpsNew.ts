import { tilesAreOffset } from './offsetArea'

/** The ellipsoid of the offset formula: its radius in metres and its squared eccentricity. */
const radius = 6378245
const eccentricitySquared = 0.00669342162296594323

const { PI, sin, cos, sqrt, abs } = Math
const ripples = (x: number) => ((20 * sin(6 * x * PI) + 20 * sin(2 * x * PI)) * 2) / 3

/** Brings a longitude back between -180° and 180°, because a track continues past 180° at the date line. */
export const wrapLongitude = (lng: number): number => lng - 360 * Math.round(lng / 360)

/** The offset between GPS positions and the road and satellite tiles of mainland China (GCJ-02), in degrees. */
export function tileOffset(lat: number, lng: number): [lat: number, lng: number] {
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
  const bulge = 1 - eccentricitySquared * sin(angle) ** 2
  return [
    (north * 180) / (((radius * (1 - eccentricitySquared)) / (bulge * sqrt(bulge))) * PI),
    (east * 180) / ((radius / sqrt(bulge)) * cos(angle) * PI),
  ]
}

/** Converts a GPS position to the one at which road and satellite tiles show the same place. */
export function transform(lat: number, lng: number): [lat: number, lng: number] {
  const position = [lat, wrapLongitude(lng)] as const
  if (!tilesAreOffset(...position)) return [lat, lng]
  const [north, east] = tileOffset(...position)
  return [lat + north, lng + east]
}
