// Measures what users wait for, at a quarter of this machine's speed: all, or the subjects that are named.
import { build } from './commands.js'
import { installBrowser, installPackages, runTypeScript } from './install.js'

await installPackages()
if (!(await installBrowser())) process.exit(1)
const failure = await build()
if (failure) process.exit(failure)
await runTypeScript('../bench/index.ts')
