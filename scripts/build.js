// Builds the application and its map library into dist/.
import { build } from './commands.js'
import { installPackages } from './install.js'

await installPackages()
const failure = await build()
if (failure) process.exit(failure)
console.log('The application is in dist/.')
