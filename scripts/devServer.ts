import { fileURLToPath } from 'node:url'
import { tsImport } from 'tsx/esm/api'
import { createBuilder, createServer } from 'vite'
import { accountList } from '../server/accounts'
import type { RunningServer } from '../server/server'
import { writeLists } from './writtenLists.js'
import { textsInPlace } from './textsInPlace'

// Otherwise the build of the map library would set NODE_ENV to "production" for this whole process.
process.env.NODE_ENV = 'development'

/** Starts the stand-in server with its latest source files, in place of the previous one. */
async function startStandIn(previous?: RunningServer): Promise<RunningServer> {
  const { startServer } = await tsImport('../server/server.ts', import.meta.url)
  await previous?.stop()
  return startServer(previous && Number(new URL(previous.url).port))
}

let standIn = await startStandIn()

// The map library has a build of its own. The stand-in server serves the result.
const library = await createBuilder({ configFile: 'brantel/vite.config.ts', logLevel: 'warn', build: { watch: {} } })
await library.buildApp()

const proxiedPaths = ['/pb/', '/files/', '/map/', '/static/', '/settings.js']
const server = await createServer({
  plugins: [textsInPlace()],
  server: {
    port: Number(process.env.PORT) || 5173,
    host: process.argv.includes('--host'),
    // If the target were a string, Vite would replace the Host header, from which the stand-in server builds the addresses
    // of files.
    proxy: Object.fromEntries(proxiedPaths.map((path) => [path, { target: standIn.url.slice(0, -1) }])),
  },
})

server.watcher.on('all', writeLists)

const serverFolder = fileURLToPath(new URL('../server/', import.meta.url))
let restarting = Promise.resolve()
server.watcher.on('all', (_, file) => {
  if (!file.startsWith(serverFolder)) return
  restarting = restarting.then(restartStandIn).catch(console.error)
})

async function restartStandIn(): Promise<void> {
  standIn = await startStandIn(standIn)
  server.ws.send({ type: 'full-reload' })
}

await server.listen()
server.printUrls()
console.log(`\n${accountList}`)
