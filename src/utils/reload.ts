import { nextVersion } from '@/platform/offline'
import { isMessageShown, whenMessagesClosed } from './dialogs'
import { onlineStatus } from './session'
import { hasUnfinishedWork, whenFinished } from './unfinished'

/** Reloads the page as soon as nothing is being typed, sent or read. */
export async function reloadWhenFinished(): Promise<void> {
  while (hasUnfinishedWork() || isMessageShown()) await Promise.all([whenFinished(), whenMessagesClosed()])
  // Reload only if the device is still online; offline, the reload could end on the browser's error page.
  if (onlineStatus()) location.reload()
}

let isChecking = false

/**
 * For a file of the application that can't be loaded. After a release, the server no longer has the files of the version
 * before, so an open page has to start again with the new version. Without a new version or a connection, nothing happens.
 */
export async function reloadIfReplaced(): Promise<void> {
  if (isChecking) return
  isChecking = true
  try {
    const version = await nextVersion()
    const mark = `reloaded for ${version}`
    // If the reload brings the old version again, another one would do the same. If the browser can't store the mark, the
    // error prevents the reload.
    if (!version || sessionStorage.getItem(mark)) return
    sessionStorage.setItem(mark, 'true')
    await reloadWhenFinished()
  } catch {
    // The next file that can't be loaded leads to another check.
  } finally {
    // On a poor connection many files fail one after the other, and a check for each would make it worse.
    setTimeout(() => (isChecking = false), 30_000)
  }
}
