import { nextVersion } from '@/platform/offline'
import { isMessageShown, whenMessagesClosed } from './dialogs'
import { onlineStatus } from './session'
import { hasUnfinishedWork, whenFinished } from './unfinished'

/** Reloads the page once there is no unsaved input, no pending write or transfer, and no open message. */
export async function reloadWhenFinished(): Promise<void> {
  while (hasUnfinishedWork() || isMessageShown()) await Promise.all([whenFinished(), whenMessagesClosed()])
  // Reload only if the device is still online; offline, the reload could end on the browser's error page.
  if (onlineStatus()) location.reload()
}

let isChecking = false

/**
 * Reloads the page if a file can't be loaded because of a release: the server then no longer has the files of the old
 * version. Without a new version or a connection, nothing happens.
 */
export async function reloadIfReplaced(): Promise<void> {
  if (isChecking) return
  isChecking = true
  try {
    const version = await nextVersion()
    const mark = `reloaded for ${version}`
    // Reload only once for each version, because a cache could bring the old page again and again. If the browser
    // can't store the mark, `setItem` throws, and there is no reload.
    if (!version || sessionStorage.getItem(mark)) return
    sessionStorage.setItem(mark, 'true')
    await reloadWhenFinished()
  } catch {
    // The next file that can't be loaded starts another check.
  } finally {
    // On a poor connection many files fail in a row, and a check for each would slow the connection further.
    setTimeout(() => (isChecking = false), 30_000)
  }
}
