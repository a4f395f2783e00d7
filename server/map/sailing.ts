/*
 * Works out a ship's position, course and speed from the time alone, so past and future times work
 * like the present. `reportOf` picks a voyage by the ship's index in `ships`. A ship at a fixed
 * place swings slightly around it; for one on a route, the distance sailed goes to `along`, which
 * finds the leg and the point on it. Distances count from the server's start, so a restart puts
 * ships back at `startMiles`.
 */
import type { LngLat } from '../../brantel/lngLat'
import { ships, type Ship } from '../firm/fleet'

/** Longitudes continue past 180° where a route crosses the date line. */
const routes = {
  north: [[122.3, 31], [123, 32.5], [123.3, 36.8], [123.3, 37.7], [121.9, 38.7]],
  south: [[122.6, 29.8], [122.6, 28], [120.6, 25.9], [118.9, 24], [116.8, 22.7], [114.4, 21.9], [113.75, 22.1]],
  southChinaSea: [[114.2, 22], [113, 18], [110.5, 12], [109, 7.5], [105.2, 2.5], [104.3, 1.3]],
  korea: [[120.6, 35.9], [124, 34.8], [125.9, 33.9], [127.8, 34.1], [129.1, 34.9]],
  pacific: [[141.5, 35], [150, 39.5], [165, 44], [180, 46.5], [195, 46.5], [210, 45], [225, 41], [241, 33.7]],
} satisfies Record<string, LngLat[]>

/**
 * Negative knots let a ship start towards the beginning of its route.
 */
type Voyage =
  | { route: keyof typeof routes; /** Miles along the route when the server started. */ startMiles: number; knots: number }
  | { at: LngLat; /** Days since the last report. */ silent?: number }

/**
 * The order matters: an entry inserted in the middle gives all later ships another voyage.
 */
const voyages: Voyage[] = [
  { route: 'south', startMiles: 300, knots: 8 },
  { route: 'north', startMiles: 120, knots: 9 },
  { route: 'pacific', startMiles: 2050, knots: 11 },
  { at: [121.915, 29.898] },
  { route: 'southChinaSea', startMiles: 700, knots: 10 },
  { at: [118.115, 24.398], silent: 9 },
  { route: 'korea', startMiles: 200, knots: 8 },
  { route: 'south', startMiles: 650, knots: 9 },
  { at: [4.065, 51.948] },
  { at: [114.215, 22.298] },
  { at: [103.815, 1.198] },
  { route: 'north', startMiles: 330, knots: -8 },
  { at: [129.115, 35.098] },
  { route: 'korea', startMiles: 420, knots: -8 },
]

const started = Date.now() / 1000
const radians = Math.PI / 180

export interface Report {
  lat: number
  lng: number
  knots: number
  course: number
  /** Seconds since 1970. */
  time: number
}

/**
 * A degree of latitude has 60 miles; one of longitude shrinks with the cosine of the mean
 * latitude, to 30 miles at 60°.
 */
const milesBetween = ([fromLng, fromLat]: LngLat, [lng, lat]: LngLat) =>
  60 * Math.hypot(lat - fromLat, (lng - fromLng) * Math.cos(((lat + fromLat) / 2) * radians))

/** The position and course after `miles` along a route. At each end of the route, the ship turns around. */
function along(route: LngLat[], miles: number, knots: number) {
  const legs = route.slice(1).map((end, index) => {
    const start = route[index]!
    return { start, end, miles: milesBetween(start, end) }
  })
  const length = legs.reduce((sum, leg) => sum + leg.miles, 0)
  // One round trip is twice the length. On a route of 500 miles, 650 becomes 350 on the way back;
  // adding the round trip before the second remainder turns -100 into 900, not a negative
  // distance.
  const folded = ((miles % (2 * length)) + 2 * length) % (2 * length)
  const isReturning = folded > length
  let left = isReturning ? 2 * length - folded : folded
  // Afterwards `left` is minus the distance to the leg's end. With legs of 100 and 200 miles, 150
  // leaves -150, so `share` is 0.25. The last leg catches rounding errors.
  const leg = legs.find((leg) => (left -= leg.miles) <= 0) ?? legs.at(-1)!
  const share = 1 + left / leg.miles
  const [east, north] = [leg.end[0] - leg.start[0], leg.end[1] - leg.start[1]]
  const bearing = Math.atan2(east * Math.cos(leg.end[1] * radians), north) / radians
  // The bearing holds for sailing from start to end. It's reversed on the way back, or on the way
  // out with negative knots; with both, the two reversals cancel out.
  const turn = isReturning === knots > 0 ? 180 : 0
  return { lng: leg.start[0] + share * east, lat: leg.start[1] + share * north, course: (bearing + turn + 360) % 360 }
}

/** The last report of a ship before a time in seconds since 1970. */
export function reportOf(ship: Ship, time = Date.now() / 1000): Report {
  const voyage = voyages[ships.indexOf(ship) % voyages.length]!
  const hours = (time - started) / 3600
  if ('at' in voyage) {
    const lastReport = voyage.silent ? started - voyage.silent * 86_400 : time
    // At anchor a ship swings with the tide.
    const [lng, lat] = [voyage.at[0] + 0.001 * Math.sin(hours), voyage.at[1] + 0.001 * Math.cos(hours)]
    // A full turn takes 12 hours. Hours before the server's start are negative, hence the second
    // remainder: -1 hour gives 330°.
    return { lng, lat, knots: 0.1, course: (Math.round(hours * 30) % 360 + 360) % 360, time: Math.min(time, lastReport) }
  }
  const { route, startMiles, knots } = voyage
  const miles = startMiles + knots * hours + 18 * Math.sin(hours / 3)
  const { lng, lat, course } = along(routes[route], miles, knots)
  // This is the derivative of `miles` (18 / 3 = 6), so speed and track agree. Voyages need more
  // than 6 knots either way, or the ship would briefly move against its course.
  const speed = Math.abs(knots + 6 * Math.cos(hours / 3))
  return { lng: lng > 180 ? lng - 360 : lng, lat, knots: Number(speed.toFixed(1)), course: Math.round(course), time }
}
