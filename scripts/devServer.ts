import { fileURLToPath } from 'node:url'
import { tsImport } from 'tsx/esm/api'
import { createBuilder, createServer } from 'vite'
import { accountList } from '../server/accounts'
import type { Running } from '../server/server'
import { writeLists } from './writtenLists.js'
import { textsInPlace } from './textsInPlace'

// Otherwise the build of the map library would make all of this a release.
process.env.NODE_ENV = 'development'

/** Starts the stand-in server as its files are now. */
async function startStandIn(before?: Running): Promise<Running> {
  const { startServer } = await tsImport('../server/server.ts', import.meta.url)
  await before?.stop()
  return startServer(before && Number(new URL(before.url).port))
}

let standIn = await startStandIn()

// The map library is a script of its own; the stand-in server serves what is built of it.
const library = await createBuilder({ configFile: 'brantel/vite.config.ts', logLevel: 'warn', build: { watch: {} } })
await library.buildApp()

const fromStandIn = ['/pb/', '/files/', '/map/', '/static/', '/settings.js']
const server = await createServer({
  plugins: [textsInPlace()],
  server: {
    port: Number(process.env.PORT) || 5173,
    host: process.argv.includes('--host'),
    proxy: Object.fromEntries(fromStandIn.map((path) => [path, standIn.url.slice(0, -1)])),
  },
})

server.watcher.on('all', writeLists)

const samples = fileURLToPath(new URL('../server/', import.meta.url))
let restarting = Promise.resolve()
server.watcher.on('all', (_, file) => {
  if (!file.startsWith(samples)) return
  restarting = restarting.then(showSamples).catch(console.error)
})

async function showSamples(): Promise<void> {
  standIn = await startStandIn(standIn)
  server.ws.send({ type: 'full-reload' })
}

await server.listen()
server.printUrls()
console.log(`\n${accountList}`)
