// Measures how long users wait, on a processor slowed down to a quarter. Arguments select some of the measurements.
import { build } from './commands.js'
import { installBrowser, installPackages, runTypeScript } from './install.js'

await installPackages()
if (!(await installBrowser())) process.exit(1)
const failure = await build()
if (failure) process.exit(failure)
await runTypeScript('../bench/index.ts')
