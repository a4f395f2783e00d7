import { chromium } from 'playwright-core'
import { findBrowser } from '../scripts/install.js'
import { startServer } from '../server/server'
import { serveBarePages } from './bare'
import measureLogin from './login'
import measureMap from './map'
import measureMemory from './memory'
import measureOpening from './opening'
import measureScrolling from './scrolling'

const server = await startServer()
const pages = await serveBarePages(server.url)
const browser = await chromium.launch({ executablePath: findBrowser() })
const subjects = [measureLogin, measureOpening, measureScrolling, measureMemory, measureMap]
try {
  for (const measure of subjects) console.table(await measure(browser, pages))
} finally {
  await browser.close()
  await pages.stop()
  await server.stop()
}
