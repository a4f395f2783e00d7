/**
 * A screen that throws fails the test that has mounted it, under its address, and disturbs no later test. The test
 * library would lose such a screen and leave it in the document.
 */
import { config } from '@vue/test-utils'
import type { App } from 'vue'
import { afterEach } from 'vitest'

const mounted = new Set<App>()
config.global.plugins.push({
  install(app: App) {
    mounted.add(app)
    app.onUnmount(() => mounted.delete(app))
  },
})

export const unmountScreens = (): void => mounted.forEach((app) => app.unmount())

let failure: Error | undefined
const failed = new Set<string>()

/** Whether an earlier test has already failed because of the screen at this path. */
export const hasFailed = (path: string): boolean => failed.has(path)

config.global.config.errorHandler = (reason) => {
  if (failure) return
  failure = reason as Error
  const path = location.hash.replace(/^#|\?.*/g, '')
  failure.message = `#${path} throws "${failure.message}"`
  failed.add(path)
}

afterEach(({ task }) => {
  unmountScreens()
  const [found, message] = [failure, failure?.message]
  failure = undefined
  // If the screen throws while it is mounted, the test has already failed with this error.
  if (found && !task.result?.errors?.some((error) => error.message === message)) throw found
})
