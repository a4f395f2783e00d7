/*
 * Checks how files are displayed and downloaded. The PDF test looks at the pixels of the canvas
 * after each change of size, and the HTML test makes sure that a file from the application's own
 * host is saved instead of shown.
 */
import { expect, test } from 'vitest'
import { open, startAs, usePhones } from './phone'

usePhones()

test('a PDF page is sharp when it opens, after a tap enlarges it, and after a pinch makes it smaller', async () => {
  const page = await startAs('manager')
  await open(page, '#/public/file?appendixIds=F2')
  await page.getByText('Bill of lading.pdf').click()
  const canvas = page.locator('canvas')
  /** The width of the page on the screen, and whether its text is drawn with at least twice as many pixels. */
  const drawn = () =>
    canvas.evaluate((area: HTMLCanvasElement) => {
      // A canvas without a size would make getImageData throw, so at least one pixel is read.
      const { data } = area.getContext('2d')!.getImageData(0, 0, area.width || 1, area.height || 1)
      // Each pixel is read as one number with the alpha value in its highest byte, so this is
      // opaque black. An empty canvas has none and does not pass as sharp.
      const holdsBlack = new Uint32Array(data.buffer).includes(0xff000000)
      return [area.clientWidth, holdsBlack && area.width >= 2 * area.clientWidth]
    })
  await expect.poll(drawn).toEqual([390, true])

  // Tap the middle of the title, which has to stay under the finger.
  await page.touchscreen.tap(100, 120)
  await expect.poll(drawn).toEqual([780, true])
  // The tap at 100 hits a point 100 from the page's left edge. At double width it lies 200 from
  // the edge, so the edge has to move to -100.
  expect((await canvas.boundingBox())!.x).toBeCloseTo(-100, 0)

  // Playwright's touchscreen only taps, so the pinch is sent through Chromium's own protocol.
  const touches = await page.context().newCDPSession(page)
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((x, id) => ({ x, y: 400, id })) })
  await fingers('touchStart', 100, 300)
  // The distance between the fingers shrinks from 200 to 120 and then to 100. Half the distance
  // gives half the width, 390 instead of 780.
  await fingers('touchMove', 140, 260)
  await fingers('touchMove', 150, 250)
  await fingers('touchEnd')
  await expect.poll(drawn).toEqual([390, true])
})

test('an HTML file on the host of the application is downloaded, and its script never runs', async () => {
  const page = await startAs('manager')
  const script = '<script>document.cookie = "ran=1"</script>'
  await page.route(/files\/plan.html/, (route) => route.fulfill({ contentType: 'text/html', body: script }))
  const file = '/files/plan.html'
  // The article leads to the same file in two ways, through its website address and through a link
  // in its content. The loop tries both.
  const article = { id: '1', title: 'Plan', websiteUrl: new URL(file, page.url()).href, content: `<a href="${file}">plan</a>` }
  await page.route(/annoInfo/, (route) => route.fulfill({ json: { code: '200', data: article } }))
  for (const link of ['阅读原文', 'plan']) {
    await open(page, '#/news/newsShow?id=1')
    await page.getByText(link, { exact: true }).click()
    // Starts to wait before the click, because the event could otherwise be over before anyone
    // listens.
    const download = page.waitForEvent('download')
    await page.getByRole('button', { name: '下载' }).click()
    expect((await download).suggestedFilename()).toBe('plan.html')
  }
  // If the script had run on this host, its cookie would be visible here.
  expect(await page.evaluate(() => document.cookie)).not.toContain('ran')
})
