/**
 * Registers the service worker that stores the application's files on the device, so that the application starts
 * without a connection. Browsers support service workers only over https and on localhost.
 */
export function registerOfflineWorker(): void {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('offline.js').catch(() => {})
}

/** The build appends the version to the address of the map library. */
const versionOf = (page: Document) => page.querySelector<HTMLScriptElement>('script[src*="brantel.js?"]')?.src

/** The version that a reload would start, or undefined if this page has it already. Fails without a connection. */
export async function nextVersion(): Promise<string | undefined> {
  await updateWorker()
  // `cache: 'reload'` replaces the start page in the browser's cache. Otherwise a reload could start the old page
  // again.
  const response = await fetch(location.href, { cache: 'reload' })
  const page = new DOMParser().parseFromString(await response.text(), 'text/html')
  const version = versionOf(page)
  if (!version || version === versionOf(document)) return
  // While a release is being copied to the server, its start page may be there before its main script.
  const main = await fetch(page.querySelector<HTMLScriptElement>('script[type=module]')!.src)
  return main.ok && /script/.test(main.headers.get('content-type')!) ? version : undefined
}

/** A service worker serves the new version only after it has installed all files of it. */
async function updateWorker(): Promise<void> {
  const registration = await navigator.serviceWorker?.getRegistration()
  await registration?.update()
  const worker = registration?.installing
  if (!worker) return
  await new Promise<void>((resolve) => {
    worker.onstatechange = () => /activated|redundant/.test(worker.state) && resolve()
  })
}
