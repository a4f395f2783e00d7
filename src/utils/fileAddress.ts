import { deviceStore } from './deviceStore'

const systemFileUrl = (): string => deviceStore.get('systemFileUrl') ?? ''

/** The address of an attachment: the file server's address and the stored path, which may already include it. */
export function storedFileUrl(appendixPath: unknown): string {
  const path = String(appendixPath ?? '')
  return path.startsWith(systemFileUrl()) ? path : systemFileUrl() + path
}

/** Like `storedFileUrl`, but adds a slash, and leaves any full address as it is. */
export function fullFileUrl(storedPath: unknown): string {
  const path = String(storedPath ?? '')
  return path.includes('http') ? path : `${systemFileUrl()}/${path}`
}

/** The decoded file name at the end of an address, without the query. */
export function fileNameOf(address = ''): string {
  const path = address.replace(/\?.*$/, '')
  const lastPart = (text: string) => text.split('/').pop()!
  try {
    return lastPart(decodeURIComponent(path))
  } catch {
    // `decodeURIComponent` fails if the name has a plain percent sign.
    return lastPart(path)
  }
}

const isOnOwnHost = ({ host }: URL): boolean => host === location.host

const folderOf = (path: string): string => path.replace(/\/?(index\.html)?$/, '')

/** Whether the address opens this application. Its screens have addresses with a #. */
const opensApplication = (url: URL): boolean =>
  isOnOwnHost(url) && (!!url.hash || folderOf(url.pathname) === folderOf(location.pathname))

/**
 * The full address if it is safe to open, else undefined. Only http and https addresses are safe, because others could
 * run scripts. Addresses of this application aren't, because a link could open any screen.
 */
export function openableAddress(address: unknown): string | undefined {
  if (!address) return undefined
  try {
    const url = new URL(String(address), location.href)
    if (!['http:', 'https:'].includes(url.protocol) || opensApplication(url)) return undefined
    // The file viewer can't fetch a file of this host over the other protocol (http or https). It would then offer a link
    // that opens the file as a page, whose scripts could read a session started over that protocol.
    if (isOnOwnHost(url)) url.protocol = location.protocol
    return url.href
  } catch {
    return undefined
  }
}

/**
 * The address for a link in an article. A file on the application's own host opens in the file viewer, because as a
 * page of its own, its scripts could read the session.
 */
export function linkAddress(address: unknown): string | undefined {
  const url = openableAddress(address)
  if (!url || !isOnOwnHost(new URL(url))) return url
  return `#/public/fileshow?${new URLSearchParams({ url, title: fileNameOf(url) })}`
}
