/*
 * Runs the benchmarks named on the command line, or all of them if none is named, and prints each
 * result as a table. They run one after another and share one server, one set of bare pages and
 * one browser. The bare pages need the server's URL for their proxy, so the server starts first.
 */
import { chromium } from 'playwright-core'
import { findBrowser } from '../scripts/install.js'
import { startServer } from '../server/server'
import { serveBarePages } from './bare'
import measureLogin from './login'
import measureMap from './map'
import measureMemory from './memory'
import measureOpening from './opening'
import measureScrolling from './scrolling'

const benchmarks = {
  login: measureLogin,
  opening: measureOpening,
  scrolling: measureScrolling,
  memory: measureMemory,
  map: measureMap,
}
const selected = process.argv.slice(2)
/**
 * Checking the names before anything starts ends a mistyped run at once.
 */
const unknown = selected.filter((name) => !(name in benchmarks))
const names = Object.keys(benchmarks).join(', ')
if (unknown.length) throw new Error(`Nothing measures ${unknown.join(', ')}; there are ${names}.`)

const server = await startServer()
const pages = await serveBarePages(server.url)
const browser = await chromium.launch({ executablePath: findBrowser() })
try {
  for (const [name, measure] of Object.entries(benchmarks)) {
    if (!selected.length || selected.includes(name)) console.table(await measure(browser, pages))
  }
} finally {
  await browser.close()
  await pages.stop()
  await server.stop()
}
