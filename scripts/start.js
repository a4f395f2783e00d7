// Builds the application and serves it together with the stand-in server.
import { build } from './commands.js'
import { installPackages, runTypeScript } from './install.js'

await installPackages()
const failure = await build()
if (failure) process.exit(failure)
await runTypeScript('../server/index.ts')
