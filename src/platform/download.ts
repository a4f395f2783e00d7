/** A file from any server; fails when there is none. */
export async function fetchFile(address: string): Promise<Blob> {
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`The file server answered ${answer.status}.`)
  return answer.blob()
}

/**
 * Whether the page may read the file at an address: another server has to allow it. The phone's web view
 * fetches what is saved by itself, and needs no leave.
 */
export async function isReadable(address: string): Promise<boolean> {
  if (window.velmoraRuntime || new URL(address).origin === location.origin) return true
  const question = new AbortController()
  const allowed = await fetch(address, { signal: question.signal }).then(
    () => true,
    () => false,
  )
  // The answer's head has told; its content would come for nothing.
  question.abort()
  return allowed
}

/** Saves a file on the device under a name; content that is there already needn't be fetched again. */
export async function saveOnDevice(address: string, name: string, content?: Blob): Promise<void> {
  const link = document.createElement('a')
  link.href = address
  link.download = name
  // The phone's web view takes the address itself. A browser heeds the name only for what the page holds.
  if (!window.velmoraRuntime) {
    link.href = URL.createObjectURL(content ?? (await fetchFile(address)))
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
  }
  link.click()
}
