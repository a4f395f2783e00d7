import { build } from '../scripts/commands.js'

/** The browser tests look at what is shipped: the built application. */
export async function setup(): Promise<void> {
  if (await build()) throw new Error('The application could not be built.')
}
