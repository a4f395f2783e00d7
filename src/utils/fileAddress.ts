import { deviceStore } from './deviceStore'

const systemFileUrl = (): string => deviceStore.get('systemFileUrl') ?? ''

/** Where an attachment is fetched: the file server's address, directly followed by the stored path unless that begins with it. */
export function storedFileUrl(appendixPath: unknown): string {
  const path = String(appendixPath ?? '')
  return path.startsWith(systemFileUrl()) ? path : systemFileUrl() + path
}

/** The address of a stored path; a full address stays as it is. */
export function fullFileUrl(storedPath: unknown): string {
  const path = String(storedPath ?? '')
  return path.includes('http') ? path : `${systemFileUrl()}/${path}`
}

/** The name that a file has on its server, as people write it, without what follows a question mark. */
export function lastPartOf(address = ''): string {
  const path = address.replace(/\?.*$/, '')
  const lastIn = (text: string) => text.split('/').pop()!
  try {
    return lastIn(decodeURIComponent(path))
  } catch {
    // A percent sign may be just that.
    return lastIn(path)
  }
}

const folderOf = (path: string): string => path.replace(/\/?(index\.html)?$/, '')

/** Whether it starts this application, on one of its screens for instance: what stands behind a # names them. */
const leadsHome = ({ host, hash, pathname }: URL): boolean =>
  host === location.host && (!!hash || folderOf(pathname) === folderOf(location.pathname))

/**
 * The address if a browser may open it: a web address, and nothing that could run as a script or open a screen
 * of this application, where a single tap may approve something.
 */
export function openableAddress(address: unknown): string | undefined {
  if (!address) return undefined
  try {
    const url = new URL(String(address), location.href)
    return ['http:', 'https:'].includes(url.protocol) && !leadsHome(url) ? url.href : undefined
  } catch {
    return undefined
  }
}
