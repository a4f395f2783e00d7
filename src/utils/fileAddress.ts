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
export function fileNameOf(address = ''): string {
  const path = address.replace(/\?.*$/, '')
  const lastIn = (text: string) => text.split('/').pop()!
  try {
    return lastIn(decodeURIComponent(path))
  } catch {
    // A percent sign may be just that.
    return lastIn(path)
  }
}

const isOnOwnHost = ({ host }: URL): boolean => host === location.host

const folderOf = (path: string): string => path.replace(/\/?(index\.html)?$/, '')

/** Whether it starts this application, on one of its screens for instance: what stands behind a # names them. */
const leadsHome = (url: URL): boolean =>
  isOnOwnHost(url) && (!!url.hash || folderOf(url.pathname) === folderOf(location.pathname))

/**
 * The address if a browser may open it: a web address, and nothing that could run as a script or open a screen
 * of this application.
 */
export function openableAddress(address: unknown): string | undefined {
  if (!address) return undefined
  try {
    const url = new URL(String(address), location.href)
    if (!['http:', 'https:'].includes(url.protocol) || leadsHome(url)) return undefined
    // The page could not fetch a file of its own host over the other protocol. The file viewer would then offer a link
    // that opens the file as a page, whose scripts could read a session that was begun over that protocol.
    if (isOnOwnHost(url)) url.protocol = location.protocol
    return url.href
  } catch {
    return undefined
  }
}

/**
 * Where a link in an article leads. A file on the application's own host opens in the file viewer: as a page, its
 * scripts could read the session.
 */
export function linkAddress(address: unknown): string | undefined {
  const url = openableAddress(address)
  if (!url || !isOnOwnHost(new URL(url))) return url
  return `#/public/fileshow?${new URLSearchParams({ url, title: fileNameOf(url) })}`
}
