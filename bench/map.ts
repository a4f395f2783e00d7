/*
 * Times how long 500 labelled ships or a track of 20,000 points take to appear, and how long the
 * worst frame lasts while the map then pans and zooms. Each combination of subject and drawer gets
 * a new browser context, so no page state carries over from the one before. `measureMap` loads the
 * map library at full speed, then slows the CPU and runs `draw` in the page. Playwright sends that
 * function as source text, so it can use only its argument and the page's globals, not this
 * module's variables.
 */
import type { LatLng } from 'leaflet'
import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { openPhone, setCpuSpeed } from './phone'

/** Times on a slow phone. */
interface Times {
  'drawn, ms': number
  'longest frame while panning, ms': number
  'longest frame while zooming, ms': number
}

type Subject = '500 ships with labels' | 'a track of 20,000 points'
type Drawer = 'our map library' | 'plain markers and lines'

/** Compares ships and tracks of our map library with the same number of plain Leaflet markers and lines. */
export default async function measureMap(browser: Browser, { application }: Addresses): Promise<Record<string, Times>> {
  const results: Record<string, Times> = {}
  for (const subject of ['500 ships with labels', 'a track of 20,000 points'] as const) {
    for (const drawer of ['our map library', 'plain markers and lines'] as const) {
      const phone = await openPhone(browser)
      const { page } = phone
      await page.goto(application)
      await page.evaluate(() => Qv.load())
      await setCpuSpeed(phone, 1 / 4)
      results[`${subject}: ${drawer}`] = await page.evaluate(draw, { subject, drawer })
      await page.context().close()
    }
  }
  return results
}

/** Runs in the page. The positions are computed before the measurement starts. */
async function draw({ subject, drawer }: { subject: Subject; drawer: Drawer }): Promise<Times> {
  const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve))
  document.body.innerHTML = '<div id="map" style="height: 844px"></div>'
  const map = Qv.map('map', { center: [30, 120], zoom: 5, mapType: 'chart', key: 'k' })
  // Requests made through `fetch` from here on never settle, so no reply can add work to the
  // measured frames.
  window.fetch = () => new Promise(() => {})
  await wait(1500)

  // Coordinates are in millionths of a degree: index 30 gives latitude 21e6 and longitude 117e6,
  // which is 21°, 117°. The pair of remainders repeats only after 3,400 indices, so no two ships
  // share a position.
  const positions = Array.from({ length: 500 }, (_, index) => ({
    lat: 20e6 + ((index * 7) % 200) * 1e5,
    lon: 112e6 + ((index * 13) % 170) * 1e5,
    heading: (index * 17) % 360,
    speed: index % 15,
  }))
  const points = Array.from({ length: 20_000 }, (_, index) => {
    const lng = 121 + index / 400
    const lat = 30 + 8 * Math.sin(index / 900)
    const lon = lng > 180 ? lng - 360 : lng
    return { lat: lat * 1e6, lon: lon * 1e6, utc: 1.7e9 + index * 60, speed: index % 15, course: 90 }
  })

  const ships = positions.map((_, index) => Qv.ship(`ship ${index}`))
  const track = Qv.trace('ship', 0, 1)
  const icon = Qv.icon(ships[0]!._defaultIcon as never)
  const label = { permanent: true, direction: 'right' } as const

  const drawers = {
    '500 ships with labels': {
      'our map library': () =>
        ships.forEach((ship, index) => {
          ship.addTo(map)
          ship.drawShip(positions[index]!, { tag: `Ship ${index}`, showTag: true })
        }),
      'plain markers and lines': () =>
        positions.forEach(({ lat, lon }, index) =>
          Qv.marker([lat / 1e6, lon / 1e6], { icon }).bindTooltip(`Ship ${index}`, label).addTo(map),
        ),
    },
    'a track of 20,000 points': {
      'our map library': () => {
        track.addTo(map)
        track.drawController({ status: '0', continue: '0', points }, 'ship', { fitBounds: true })
      },
      'plain markers and lines': () => {
        const latLngs = points.map(({ lat, lon }) => Qv.latLng(lat / 1e6, lon / 1e6 + (lon < 0 ? 360 : 0)))
        // Without animation the view is final when this returns. The pixel distances below depend
        // on that.
        map.fitBounds(Qv.polyline(latLngs).addTo(map).getBounds(), { animate: false })
        for (const [distance, createMarker] of [
          [50, (latLng: LatLng) => Qv.circleMarker(latLng, { radius: 3 }).bindTooltip('12:00 12kn/90°', label)],
          [55, (latLng: LatLng) => Qv.marker(latLng, { icon })],
        ] as const) {
          // Starting far outside the view lets the first point pass. After that, a point gets a
          // marker only if it is more than `distance` pixels from the last marked one; at exactly
          // 50 pixels a circle is skipped.
          let last = Qv.point(-1000, -1000)
          for (const latLng of latLngs) {
            const point = map.latLngToLayerPoint(latLng)
            if (point.distanceTo(last) <= distance) continue
            last = point
            createMarker(latLng).addTo(map)
          }
        }
      },
    },
  }

  await frame()
  const start = performance.now()
  drawers[subject][drawer]()
  await frame()
  // A frame callback runs before its frame is painted, so the second one is needed to include the
  // layout and painting of what was drawn.
  await frame()
  const drawn = Math.round(performance.now() - start)

  // Watches each move for about a second and returns the largest gap between two frames: frames at
  // 0, 16 and 216 ms give 200. The clock is read before the move starts, so its synchronous work
  // counts too.
  async function longestFrame(...moves: (() => unknown)[]): Promise<number> {
    let longest = 0
    for (const move of moves) {
      const end = performance.now() + 1000
      let last = await frame()
      move()
      while (last < end) {
        const now = await frame()
        longest = Math.max(longest, now - last)
        last = now
      }
    }
    return Math.round(longest)
  }

  // The properties are evaluated in order, and each second move undoes the first, so zooming
  // starts from about the same view as panning did.
  return {
    'drawn, ms': drawn,
    'longest frame while panning, ms': await longestFrame(() => map.panBy([150, 100]), () => map.panBy([-150, -100])),
    'longest frame while zooming, ms': await longestFrame(() => map.zoomIn(), () => map.zoomOut()),
  }
}
