// Runs a development tool: its name is the first argument, the others are passed on.
import { run, tools } from './commands.js'
import { installPackages } from './install.js'

await installPackages()
const [name, ...args] = process.argv.slice(2)
process.exit(await run(process.execPath, [...tools[name], ...args]))
