import { chromium } from 'playwright-core'
import { findBrowser } from '../scripts/install.js'
import { startServer } from '../server/server'
import measureLogin from './login'
import measureMap from './map'

const server = await startServer()
const browser = await chromium.launch({ executablePath: findBrowser() })
try {
  for (const measure of [measureLogin, measureMap]) console.table(await measure(browser, server.url))
} finally {
  await browser.close()
  await server.stop()
}
