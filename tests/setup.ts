import { build } from '../scripts/commands.js'
import { installBrowser } from '../scripts/install.js'

/** The browser tests run the built application, because that is what users get. */
export async function setup(): Promise<void> {
  if (!(await installBrowser())) throw new Error('There is no browser to test in.')
  if (await build()) throw new Error('The application could not be built.')
}
