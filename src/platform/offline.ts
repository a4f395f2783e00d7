/**
 * Lets the browser keep the application's files, as the phone's runtime does: from the next start on it needs
 * no connection. Browsers allow it over https and from this machine; elsewhere nothing happens.
 */
export function keepOnDevice(): void {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('offline.js').catch(() => {})
}
