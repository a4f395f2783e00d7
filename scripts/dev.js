// Serves the sources with hot reloading, against the stand-in server.
import { installPackages, runTypeScript } from './install.js'

await installPackages()
await runTypeScript('./devServer.ts')
