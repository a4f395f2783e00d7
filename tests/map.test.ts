/*
 * These tests check the ship map: where markers, labels, tracks and tiles lie, and how choosing a
 * ship, moving the map or leaving it interacts with responses that come late or fail. Many of them
 * intercept the position requests and hold them back until the test releases them, which fixes the
 * order of events that would otherwise depend on the network. Places are read inside the browser,
 * either from the map object behind window.brantelSDK() or from the rectangles of the elements on
 * the screen. The last tests replace the map by a web page in a frame or take its settings away.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { animated, open, screenOf, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const openMap = (page: Page) => open(page, '#/mapview')
/**
 * The list must be closed when this is called, because the tap on the title is what opens it.
 */
const choose = async (page: Page, name: string) => {
  await page.locator('.van-dropdown-menu__title').click()
  await page.locator('.ship-picker').getByText(name).click()
}

/** Opens the map after a restart with changed settings. */
async function openMapWith(page: Page, change: string): Promise<void> {
  // The change is appended to the settings script, so it runs after the original assignments and
  // overrides them.
  await page.route('**/settings.js', async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, body: `${await response.text()}\n${change}` })
  })
  await openMap(page)
  // The running application has already read its settings. Only a reload fetches the script again,
  // now through the route above.
  await page.reload()
}

test('the map shows a ship, its track across the 180° meridian, and its details', async () => {
  const page = await startAs('manager')
  await openMap(page)
  await page.locator('.brantel-ship-label', { hasText: '金沙江' }).waitFor()

  await choose(page, '东方启航')
  await page.getByText('413214662').waitFor()
  await page.getByRole('button', { name: '轨迹', exact: true }).click()
  await page.getByRole('button', { name: '查询' }).click()
  await page.locator('.brantel-track-label').first().waitFor()
  const track = await page.evaluate(() => {
    const { map, traceLayer } = window.brantelSDK()
    const view = map!.getBounds()
    // The track holds longitudes in millionths of a degree, so 179500000 stands for 179.5°.
    const points = traceLayer!.getTrace()!.points.map(({ longitude }) => longitude! / 1e6)
    // Compares each point with the one before it. A track that jumped from 179.9 to -179.9 would
    // have a step of 359.8, while one that goes on to 180.1 has a step of 0.2.
    const steps = points.slice(1).map((lng, index) => Math.abs(lng - points[index]!))
    return { longest: Math.max(...steps), end: points.at(-1)!, isShown: view.getEast() > points.at(-1)! }
  })
  expect(track.longest).toBeLessThan(1)
  expect(track.end).toBeGreaterThan(180)
  expect(track.isShown).toBe(true)

  // When the track is closed, the ship stays on the copy of the world that the user sees.
  const shownAt = () =>
    page.evaluate(() => {
      const map = window.brantelSDK().map!
      const [icon, area] = ['[alt="东方启航"]', '#mapXY'].map((name) => document.querySelector(name)!.getBoundingClientRect())
      // Converts the middle of the icon, measured from the left edge of the map, into a longitude.
      // The zero for the height does no harm, as the longitude doesn't depend on it in these
      // projections.
      const { lng } = map.containerPointToLatLng([icon!.x + icon!.width / 2 - area!.x, 0])
      return { lng: Math.round(lng), isInView: icon!.left >= area!.left && icon!.right <= area!.right }
    })
  const { lng } = await shownAt()
  expect(lng).toBeGreaterThan(180)
  await page.getByRole('button', { name: '取消' }).click()
  // The longitude must be the same number as before. If the ship went back to the other copy of
  // the world, it would differ by 360, for example -175 instead of 185.
  await expect.poll(shownAt).toEqual({ lng, isInView: true })

  // The ship's report is already loaded, so its details open without a connection.
  await page.context().setOffline(true)
  await page.getByRole('button', { name: '船舶信息' }).click()
  await waitForScreen(page, '#/mapview/ship/detail')
  await page.getByText('BOCQ').waitFor()
})

test('a ship near the 180° meridian is visible from both sides', async () => {
  const page = await startAs('manager')
  await openMap(page)
  const icon = page.locator('[alt="东方启航"]')
  await icon.waitFor()
  // The two centres are just 4° apart across the meridian. At zoom 3 the world is 256 * 8 = 2048
  // pixels wide, so an icon left on the far copy would lie outside the screen of a phone.
  for (const lng of [178, -178]) {
    await page.evaluate((lng) => window.brantelSDK().map!.setView([45, lng], 3, { animate: false }), lng)
    const { x } = (await icon.boundingBox())!
    expect(x > 0 && x < page.viewportSize()!.width).toBe(true)
  }
})

test('choosing a ship fetches its position again, and says if that or its report failed', async () => {
  const page = await startAs('manager')
  // Builds a successful answer from whole degrees: -8 becomes a latitude of -8000000.
  const at = (lat: number) => ({ status: 0, data: [{ lat: lat * 1e6, lon: 115e6 }] })
  const latitude = () => page.evaluate(() => Math.round(window.brantelSDK().map!.getCenter().lat))
  let respond = (_: object) => {}
  // The promise hands over its resolver at once, so respond is ready before the first request
  // arrives. Until it is called, all position requests wait for the same answer.
  let response: object | Promise<object> = new Promise((resolve) => (respond = resolve))
  // The variable is read anew for each request. Assigning a plain object to it later changes the
  // answers from then on, since await accepts that as well as a promise.
  await page.route('**/GetSingleVesselShip', async (route) => route.fulfill({ json: await response }))

  // The ship is chosen before its position has arrived.
  await openMap(page)
  await choose(page, '东方启航')
  await page.getByText('413214662').waitFor()
  await page.getByText('正在获取位置').waitFor()
  respond(at(-8))
  await expect.poll(latitude).toBe(-8)
  await page.getByText('正在获取位置').waitFor({ state: 'hidden' })
  // A different latitude is needed here: the map can only move to -20 if the tap has fetched the
  // position again.
  response = at(-20)
  await page.locator('[alt="东方启航"]').tap()
  await expect.poll(latitude).toBe(-20)

  // A status other than 0 counts as a failure and offers another try. Status 0 with an empty list,
  // as used below, means that there is no position, and has its own message.
  response = { status: 13 }
  await choose(page, '金沙江')
  const failure = page.getByText('未能获取该船的当前位置')
  await failure.waitFor()
  response = { status: 0, data: [] }
  await failure.getByRole('button').click()
  await page.getByText('暂无该船的当前位置').waitFor()
  simulateFaults([{ path: 'query/getShip', status: 500 }])
  await choose(page, '东方启航')
  await page.getByText('加载失败').waitFor()
  // A failed report must not take the ship off the map.
  expect(await page.locator('[alt="东方启航"]').count()).toBe(1)
  simulateFaults([])
  await page.getByRole('button', { name: '重试' }).click()
  await page.getByText('413214662').waitFor()
})

test('the map stays where the user has moved it, and the ships stay on it until newer positions arrive', async () => {
  const page = await startAs('manager')
  await openMap(page)
  const icons = page.locator('.leaflet-marker-icon')
  // The sample fleet has 14 ships. Later checks in this test count on each of them having a marker
  // before the route below is set up.
  await expect.poll(() => icons.count()).toBe(14)
  // Each held request leaves its resolver here. Calling one with a latitude in degrees answers
  // that request.
  const requests: ((latitude: number) => void)[] = []
  await page.route('**/GetSingleVesselShip', async (route) => {
    const lat = 1e6 * (await new Promise<number>((resolve) => requests.push(resolve)))
    await route.fulfill({ json: { status: 0, data: [{ lat, lon: 120e6 }] } })
  })
  const latitudes = () =>
    page.evaluate(() => {
      const found: number[] = []
      window.brantelSDK().map!.eachLayer((layer) => layer instanceof Qv.Marker && found.push(layer.getLatLng().lat))
      return found.sort()
    })
  // The text form of the centre is enough, because it is compared only with itself.
  const centre = () => page.evaluate(() => String(window.brantelSDK().map!.getCenter()))

  await choose(page, '金沙江')
  await page.getByText('413221993').waitFor()
  // Mouse positions count from the top of the page, so the drags need the offset of the map.
  const { y } = (await page.locator('#mapXY').boundingBox())!
  await page.mouse.move(100, y + 200)
  await page.mouse.down()
  await page.mouse.move(160, y + 250, { steps: 5 })
  // Without this pause, the map would go on moving for a moment.
  await page.waitForTimeout(200)
  await page.mouse.up()
  const moved = await centre()
  requests.pop()!(31)
  await expect.poll(latitudes).toContain(31)
  // Gives a wrong movement time to show before the centre is compared with the one after the drag.
  await page.waitForTimeout(300)
  expect(await centre()).toBe(moved)

  // A message that makes the map smaller doesn't move it under the finger either.
  const chosenShip = page.locator('[alt="金沙江"]')
  await chosenShip.tap()
  // The earlier request was taken out of the list when it was answered, so the one counted here
  // belongs to the tap.
  await expect.poll(() => requests.length).toBe(1)
  await page.mouse.move(100, y + 200)
  await page.mouse.down()
  await page.mouse.move(160, y + 250, { steps: 5 })
  const shipBefore = await chosenShip.boundingBox()
  // NaN times a million is still NaN, which JSON writes as null. The application thus receives a
  // record without a usable latitude while the button is still held down.
  requests.pop()!(NaN)
  await page.getByText('暂无该船的当前位置').waitFor()
  await page.waitForTimeout(100)
  expect(await chosenShip.boundingBox()).toEqual(shipBefore)
  await page.mouse.up()

  await choose(page, '全部')
  // None of the requests is answered yet, and five are expected to be open for the 14 ships. The
  // markers must stay in place meanwhile.
  await expect.poll(() => requests.length).toBe(5)
  expect(await icons.count()).toBe(14)
  // Empties the list before answering, so each request is answered once.
  const respond = () => requests.splice(0).forEach((respond) => respond(10))
  // Answered requests make room for those of the remaining ships, so each round of the poll
  // answers what has come in since and then reads the map.
  await expect.poll(() => (respond(), latitudes())).toEqual(Array(14).fill(10))

  // A ship whose requests keep failing doesn't stop the updates of the others.
  await page.unroute('**/GetSingleVesselShip')
  let lat = 20e6
  await page.route('**/GetSingleVesselShip', (route) =>
    route.request().postData()!.includes('413221993')
      ? route.abort()
      : route.fulfill({ json: { status: 0, data: [{ lat, lon: 120e6 }] } }),
  )
  // Two rounds are needed to show that the failure in the first doesn't block the second. The ship
  // whose requests are aborted keeps its 10 from before, the other 13 take the new latitude.
  for (const latitude of [20, 21]) {
    lat = latitude * 1e6
    await choose(page, '全部')
    await expect.poll(latitudes).toEqual([10, ...Array(13).fill(latitude)])
  }
})

test('a ship is centred when its position arrives, even if its track has failed', async () => {
  const page = await startAs('manager')
  let respond = () => {}
  // Holds the position requests until respond() is called, so that the track is requested first.
  const trouble = new Promise<void>((resolve) => (respond = resolve))
  await page.route('**/GetSingleVesselShip', async (route) => {
    await trouble
    await route.fulfill({ json: { status: 0, data: [{ lat: -8e6, lon: 115e6 }] } })
  })
  let failTrack = () => {}
  // The request stays open until failTrack is called. Before it has arrived, that function does
  // nothing, which is why the test waits for the request.
  await page.route('**/getShipVesselTrack*', (route) => void (failTrack = () => route.abort()))
  await openMap(page)
  await choose(page, '东方启航')
  await page.getByRole('button', { name: '轨迹', exact: true }).click()
  const request = page.waitForRequest('**/getShipVesselTrack*')
  await page.getByRole('button', { name: '查询' }).click()
  await request
  respond()
  await page.locator('[alt="东方启航"]').waitFor()
  // The track fails after the marker has appeared. The position is known by then, and the failure
  // must not keep the map from moving to it.
  failTrack()
  await page.getByText('未能获取该时间段的轨迹').waitFor()
  await expect.poll(() => page.evaluate(() => Math.round(window.brantelSDK().map!.getCenter().lat))).toBe(-8)
})

test('nothing runs on the map after the user has left it, and no message about it appears on other screens', async () => {
  const page = await startAs('manager', animated)
  const errors: string[] = []
  page.on('pageerror', ({ message }) => errors.push(message))
  let respond = () => {}
  const trouble = new Promise<void>((resolve) => (respond = resolve))
  await page.route('**/GetSingleVesselShip', async (route) => {
    // The chosen ship is answered at once, while the requests of the others are held until the
    // user has left the map.
    if (!route.request().postData()!.includes('413214662')) await trouble
    await route.fulfill({ json: { status: 0, data: [] } })
  })
  await openMap(page)
  await choose(page, '东方启航')
  await page.getByText('暂无该船的当前位置').waitFor()
  await page.getByRole('button', { name: '船舶信息' }).click()
  await waitForScreen(page, '#/mapview/ship/detail')
  // The empty answers would now lead to the message about ships without a position. The pause
  // gives it time to appear where it shouldn't.
  respond()
  await page.waitForTimeout(500)
  expect(await page.getByText('无位置信息的船舶').count()).toBe(0)

  await page.goBack()
  // Without the route, the ships get positions again and the markers return.
  await page.unrouteAll()
  await choose(page, '全部')
  await page.locator('.leaflet-marker-icon').first().waitFor()
  await page.evaluate(() => {
    // The handler is attached before the zoom starts. Leaflet fires zoomanim when it animates a
    // zoom, so going back 20 ms later removes the map in the middle of that.
    window.brantelSDK().map!.once('zoomanim', () => setTimeout(() => history.back(), 20)).zoomIn()
  })
  await waitForScreen(page, '#/home')
  // Leaves time for callbacks of the interrupted zoom to fail, as their errors would come after
  // the change of screen.
  await page.waitForTimeout(500)
  expect(errors).toEqual([])
})

test('the back key closes the list of ships, while the back arrow leaves the map', async () => {
  const page = await startAs('manager')
  await openMap(page)
  const list = page.locator('.ship-picker')
  await page.locator('.van-dropdown-menu__title').click()
  await list.waitFor()
  await page.goBack()
  await list.waitFor({ state: 'hidden' })
  // The address must still be that of the map, which shows that the back key was spent on closing
  // the list.
  expect(screenOf(page)).toBe('#/mapview')
  await page.locator('.van-dropdown-menu__title').click()
  await list.waitFor()
  await page.locator('.van-nav-bar__left').click()
  await waitForScreen(page, '#/home')
})

test('the label of the chosen ship covers those of its neighbours', async () => {
  const page = await startAs('manager')
  await openMap(page)
  // The first ship is chosen again at the end, so an order that merely follows the first choice of
  // each ship would not pass.
  for (const name of ['海丰16', '北极光', '海丰16']) {
    await choose(page, name)
    const label = page.locator('.brantel-ship-label', { hasText: name })
    const isOnTop = () =>
      label.evaluate((label) => {
        const { x, y, width, height } = label.getBoundingClientRect()
        // Asks the browser for the topmost element at the middle of the label. A neighbour that
        // covers this point would be returned instead.
        return document.elementFromPoint(x + width / 2, y + height / 2) === label
      })
    await expect.poll(isOnTop).toBe(true)
  }
})

test('a tap on its label chooses a ship, which is still chosen after going back from its details', async () => {
  const page = await startAs('manager')
  await openMap(page)
  await page.locator('.brantel-ship-label', { hasText: '金沙江' }).tap()
  await page.getByText('413221993').waitFor()
  await page.getByRole('button', { name: '卫星' }).click()
  await page.getByRole('button', { name: '船舶信息' }).click()
  await waitForScreen(page, '#/mapview/ship/detail')
  await page.goBack()
  await page.getByText('413221993').waitFor()
  await page.locator('[aria-pressed=true]', { hasText: '卫星' }).waitFor()
  // If the map is opened from another screen, it shows the whole fleet again.
  await page.goBack()
  await waitForScreen(page, '#/home')
  await openMap(page)
  await page.getByText('全部船舶').waitFor()
})

test('marker, tiles and view are at the right place after each change of projection', async () => {
  const page = await startAs('manager')
  await openMap(page)
  await page.locator('.brantel-ship-label', { hasText: '金沙江' }).waitFor()
  // A fixed view without animation puts the ship on the screen and gives the tiles a known place
  // to be measured against.
  await page.evaluate(() => window.brantelSDK().map!.setView([29.9, 121.9], 13, { animate: false }))
  for (const [name, crs] of [['地图', 'EPSG:3857'], ['卫星', 'EPSG:3857'], ['海图', 'EPSG:3395']] as const) {
    await page.getByRole('button', { name, exact: true }).click()
    await page.locator('.leaflet-tile-loaded').first().waitFor()
    const shown = await page.evaluate(() => {
      const map = window.brantelSDK().map!
      const area = map.getContainer().getBoundingClientRect()
      const icon = document.querySelector('[alt="金沙江"]')!.getBoundingClientRect()
      const tile = document.querySelector<HTMLImageElement>('.leaflet-tile-loaded')!
      // The distance from the top of the map plus the upper edge of the view gives the position of
      // the tile in pixels of the whole world.
      const top = tile.getBoundingClientRect().y - area.y + map.getPixelBounds().min!.y
      // The row is in the address of the tile, either as a decimal y or as eight hexadecimal
      // digits after an R. A tile of row 10 must start at pixel 2560, and R0000000a gives the same
      // row.
      const row = /&y=(\d+)/.exec(tile.src)?.[1] ?? parseInt(/R(\w{8})/.exec(tile.src)![1]!, 16)
      return {
        crs: map.options.crs!.code,
        centre: map.getCenter(),
        ship: map.containerPointToLatLng([icon.x + icon.width / 2 - area.x, icon.y + icon.height / 2 - area.y]),
        tileIsOff: Math.abs(top - Number(row) * 256),
        corrected: Qv.util.GPSCorrect(29.898, 121.915),
      }
    })
    expect(shown.crs).toBe(crs)
    expect(shown.centre.lat).toBeCloseTo(29.9, 3)
    expect(shown.tileIsOff).toBeLessThan(1.5)
    // The sample ship moves a little at anchor, but far less than the two datums differ.
    const expected = name === '海图' ? { lat: 29.898, lng: 121.915 } : shown.corrected
    // Two digits allow a difference of just under 0.005° in latitude. The longitude has a tighter
    // limit, which is what tells the corrected position from the uncorrected one.
    expect(shown.ship.lat).toBeCloseTo(expected.lat, 2)
    expect(Math.abs(shown.ship.lng - expected.lng)).toBeLessThan(0.0015)
  }
})

test('a ship without an MMSI is reported as missing on the map, and no report is requested for it', async () => {
  const page = await startAs('manager')
  await page.route('**/getDynamicTrajectoryVesselList*', async (route) => {
    const response = await (await route.fetch()).json()
    // The test relies on the first ship of the response being the one that it chooses below.
    delete response.data[0].mmsiCode
    await route.fulfill({ json: response })
  })
  const requests: string[] = []
  page.on('request', (request) => request.url().includes('query/getShip') && requests.push(request.url()))
  await openMap(page)
  await page.getByText('无位置信息的船舶：1').waitFor()
  await choose(page, '远洋明珠')
  await page.locator('.ship-panel', { hasText: '远洋明珠' }).waitFor()
  // Choosing a ship with a number gives a wrong request for the other one time to show up. The
  // final list must then hold a single entry.
  await choose(page, '东方启航')
  await page.getByText('413214662').waitFor()
  expect(requests).toEqual([expect.stringContaining('413214662')])
})

test('the web map page receives the ships', async () => {
  const page = await startAs('manager')
  // The page served here writes the type and the number of the ships it receives into its body, so
  // a message of type all with 14 ships reads "all 14".
  await page.route('https://ships.example/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body><script>
        onmessage = ({ data }) => (document.body.textContent = data.type + ' ' + data.shipList.length)
      </script>`,
    }),
  )
  await openMapWith(page, `velmoraSettings.webMapUrl = 'https://ships.example'`)
  await page.frameLocator('iframe').getByText('all 14').waitFor()
  expect(await page.locator('iframe').getAttribute('src')).toBe('https://ships.example/#/ShipMapComponent?la=zh')
  await page.locator('.van-toast').waitFor({ state: 'hidden' })

  // Starts the built-in map although the web page is shown, and measures how far its zoom buttons
  // are from the right edge. The check allows half a pixel around 10.
  const [buttons, area] = await page.evaluate(() => {
    window.brantelSDK().init()
    return ['.leaflet-control-zoom', '#mapXY'].map((name) => document.querySelector(name)!.getBoundingClientRect().right)
  })
  expect(area! - buttons!).toBeCloseTo(10, 0)
})

test('the back arrow leaves the web map, even after a link was opened on its page', async () => {
  const page = await startAs('manager')
  await page.route('https://ships.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<a href="#/ship">a ship</a>' }),
  )
  await openMapWith(page, `velmoraSettings.webMapUrl = 'https://ships.example'`)
  // The link adds an entry to the history that frame and application share. A single step back
  // would just undo the link, yet the arrow has to leave the screen.
  await page.frameLocator('iframe').getByText('a ship').click()
  await page.locator('.van-nav-bar__left').click()
  await waitForScreen(page, '#/home')
})

test('if the ships fail to load, the user can retry; a map without settings says that it is unavailable', async () => {
  const page = await startAs('manager')
  simulateFaults([{ path: 'getDynamicTrajectoryVesselList', status: 500 }])
  await openMap(page)
  const failure = page.getByRole('button', { name: '重试' })
  await failure.waitFor()
  simulateFaults([])
  await failure.click()
  await page.locator('.brantel-ship-label').first().waitFor()
  // An empty object takes the place of the map settings, and the screen must show a message
  // instead of a map.
  await openMapWith(page, 'velmoraSettings.map = {}')
  await page.getByText('地图暂不可用').waitFor()
})
