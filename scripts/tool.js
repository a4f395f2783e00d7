// Runs one of the development tools with the arguments that follow its name.
import { run, tools } from './commands.js'
import { installPackages } from './install.js'

await installPackages()
const [name, ...args] = process.argv.slice(2)
process.exit(await run(process.execPath, [...tools[name], ...args]))
