/**
 * Lets the browser keep the application's files, as the phone's runtime does: from the next start on it needs
 * no connection. Browsers allow it over https and from this machine; elsewhere nothing happens.
 */
export function registerOfflineWorker(): void {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('offline.js').catch(() => {})
}

/** The map library's address ends with the version of the page. */
const versionOf = (page: Document) => page.querySelector<HTMLScriptElement>('script[src*="brantel.js?"]')?.src

/** The version that a reload would start, if that is another one than this page's. Fails without a connection. */
export async function nextVersion(): Promise<string | undefined> {
  await fetchUpdate()
  // The browser may have an old start page in its cache, and a reload could start that one again.
  const answer = await fetch(location.href, { cache: 'reload' })
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html')
  const version = versionOf(page)
  if (!version || version === versionOf(document)) return
  // While a release is being copied, its start page may be there before its main script.
  const main = await fetch(page.querySelector<HTMLScriptElement>('script[type=module]')!.src)
  return main.ok && /script/.test(main.headers.get('content-type')!) ? version : undefined
}

/** If a worker answers for the server, it has to get the new version first. */
async function fetchUpdate(): Promise<void> {
  const registration = await navigator.serviceWorker?.getRegistration()
  await registration?.update()
  const worker = registration?.installing
  if (!worker) return
  await new Promise<void>((resolve) => {
    worker.onstatechange = () => /activated|redundant/.test(worker.state) && resolve()
  })
}
