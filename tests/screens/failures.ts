/**
 * If a screen throws, the test that has mounted it fails with the screen's address. The screen is unmounted, because
 * Vue Test Utils would leave it in the document, where it could disturb later tests.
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

config.global.config.errorHandler = (error) => {
  if (failure) return
  failure = error as Error
  const path = location.hash.replace(/^#|\?.*/g, '')
  failure.message = `#${path} throws "${failure.message}"`
  failed.add(path)
}

afterEach(({ task }) => {
  unmountScreens()
  const error = failure
  failure = undefined
  // If the screen throws while it is mounted, the test has already failed with this error.
  if (error && !task.result?.errors?.some(({ message }) => message === error.message)) throw error
})
