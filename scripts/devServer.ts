import { createBuilder, createServer } from 'vite'
import { startServer } from '../server/server'

const standIn = await startServer()

// The map library is a script of its own; the stand-in server serves what is built of it.
const library = await createBuilder({ configFile: 'brantel/vite.config.ts', logLevel: 'warn', build: { watch: {} } })
await library.buildApp()

const fromStandIn = ['/pb/', '/files/', '/map/', '/static/', '/settings.js']
const server = await createServer({
  server: {
    port: Number(process.env.PORT) || 5173,
    proxy: Object.fromEntries(fromStandIn.map((path) => [path, standIn.url.slice(0, -1)])),
  },
})
await server.listen()
server.printUrls()
