import { expect, test } from 'vitest'
import { open, startAs, usePhones } from './phone'

usePhones()

test('a PDF file is drawn on the screen', async () => {
  const page = await startAs('manager')
  await open(page, '#/public/file?appendixIds=F2')
  await page.getByText('Bill of lading.pdf').click()
  const holdsBlack = () =>
    page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height)
      return new Uint32Array(data.buffer).includes(0xff000000)
    })
  await expect.poll(holdsBlack).toBe(true)
})
