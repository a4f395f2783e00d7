import { deviceStore } from './deviceStore'

/**
 * The address of a stored file: the file server's address and the file's path, unless the path is a full address
 * already. There is exactly one slash between them, because some file servers don't find a path with two.
 */
export function fullFileUrl(storedPath: unknown): string {
  const path = String(storedPath ?? '')
  const server = deviceStore.get('systemFileUrl') ?? ''
  if (path.startsWith(server) || /^https?:/i.test(path)) return path
  return `${server.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`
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
