import { deviceStore } from '@/utils/deviceStore'

const systemFileUrl = (): string => deviceStore.get('systemFileUrl') ?? ''

/** Where an attachment is fetched: the file server's address, directly followed by the stored path. */
export const attachmentUrl = (appendixPath: string): string => systemFileUrl() + appendixPath

/** The address of a stored path; a full address stays as it is. */
export const fullFileUrl = (path: string | null): string =>
  path?.includes('http') ? path : `${systemFileUrl()}/${path ?? ''}`

/** The name that a file has on its server, without what follows a question mark. */
export const lastPartOf = (address = ''): string => address.replace(/\?.*$/, '').split('/').pop()!

/** The address if a browser may open it: a web address, and nothing that could run as a script. */
export function openableAddress(address: unknown): string | undefined {
  if (!address) return undefined
  try {
    const url = new URL(String(address), location.href)
    return ['http:', 'https:'].includes(url.protocol) ? url.href : undefined
  } catch {
    return undefined
  }
}
