/** Fetches a file from any server. Fails if the server doesn't have the file. */
export async function fetchFile(address: string): Promise<Blob> {
  const response = await fetch(address)
  if (!response.ok) throw new Error(`The file server answered ${response.status}.`)
  return response.blob()
}

/**
 * Whether the page can fetch a file. Another server has to allow it with CORS headers. The phone's web view downloads
 * files itself, and needs no permission.
 */
export async function canFetch(address: string): Promise<boolean> {
  if (window.velmoraRuntime || new URL(address).origin === location.origin) return true
  const controller = new AbortController()
  const allowed = await fetch(address, { signal: controller.signal }).then(
    () => true,
    () => false,
  )
  // The headers were enough. Don't download the content.
  controller.abort()
  return allowed
}

/** Saves a file on the device. Pass its content if it has been fetched already. */
export async function saveOnDevice(address: string, name: string, content?: Blob): Promise<void> {
  const link = document.createElement('a')
  link.href = address
  link.download = name
  // The phone's web view downloads the address itself. A browser ignores `download` for a file on another server.
  if (!window.velmoraRuntime) {
    link.href = URL.createObjectURL(content ?? (await fetchFile(address)))
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
  }
  link.click()
}
