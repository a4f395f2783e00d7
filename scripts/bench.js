// Measures how long users wait, with the processor slowed down to a quarter. Arguments choose some of the
// measurements.
import { build } from './commands.js'
import { installBrowser, installPackages, runTypeScript } from './install.js'

await installPackages()
if (!(await installBrowser())) process.exit(1)
const failure = await build()
if (failure) process.exit(failure)
await runTypeScript('../bench/index.ts')
