/**
 * Builds the application's settings once, at load, from the values on `window` and the defaults.
 * Addresses pass through a check that replaces a refused one by its default and warns in the
 * console. Afterwards, names that no setting has are reported too.
 */
interface MapSettings {
  baseTilesUrl: string
  chartTilesUrl: string
  errorTileUrl: string
  shipDataUrl: string
  shipDataKey: string
  trackUrl: string
  weatherUrl: string
}

export interface Settings {
  serverBaseUrl: string
  companyWebUrls: Record<string, string>
  webMapUrl: string
  deputyManagerRoleId: string
  map: MapSettings
}

declare global {
  interface Window {
    /** Set by settings.js, which is next to the start page. */
    velmoraSettings?: { [Name in keyof Settings]?: Partial<Settings[Name]> }
  }
}

const configured = window.velmoraSettings ?? {}

/**
 * Serves twice: as the defaults under the configured map values, and as the list of names that
 * `warnOfUnknown` accepts in that group.
 */
const noMap: MapSettings = {
  baseTilesUrl: '',
  chartTilesUrl: '',
  errorTileUrl: '',
  shipDataUrl: '',
  shipDataKey: '',
  trackUrl: '',
  weatherUrl: '',
}

export const settings: Settings = {
  serverBaseUrl: safeAddress('serverBaseUrl', configured.serverBaseUrl, '/pb/'),
  companyWebUrls: safeAddresses({ ...configured.companyWebUrls } as Record<string, string>),
  webMapUrl: safeAddress('webMapUrl', configured.webMapUrl),
  deputyManagerRoleId: configured.deputyManagerRoleId ?? '',
  map: safeAddresses({ ...noMap, ...configured.map }),
}

warnOfUnknown(configured, settings)
warnOfUnknown(configured.map ?? {}, noMap, 'map.')

/** Otherwise, nobody would notice a misspelt setting. */
function warnOfUnknown(configured: object, known: object, group = ''): void {
  const names = Object.keys(known).join(', ')
  for (const name of Object.keys(configured)) {
    if (!(name in known)) console.warn(`settings.js: there is no setting "${group}${name}". The names are: ${names}.`)
  }
}

/** Returns the address if it is safe, else the default, with a warning in the console. */
function safeAddress(name: string, address: unknown, defaultAddress = ''): string {
  // An empty or missing address counts as not configured, so it gives no warning.
  if (!address) return defaultAddress
  if (typeof address === 'string' && isSafe(address)) return address
  const rule = 'An address starts with https://, with http:// for a server on this very machine, or with / for a path on this page\'s own.'
  console.warn(`settings.js: ${name} can't be "${address}", so ${defaultAddress ? `"${defaultAddress}"` : 'none'} is used. ${rule}`)
  return defaultAddress
}

function isSafe(address: string): boolean {
  // "/pb/" passes here. "//ships.example.com/pb/" doesn't, because two slashes start a host name;
  // `new URL` then throws on it for lack of a base, and the result is false.
  if (/^\/(?!\/)/.test(address)) return true
  try {
    const { protocol, hostname } = new URL(address)
    // The pattern has to match the whole host name, so "127.0.0.1.example.com" isn't local.
    // `hostname` keeps the brackets of an IPv6 address.
    const isLocal = /^(localhost|127(\.\d+){3}|\[::1\])$/.test(hostname)
    return protocol === 'https:' || (protocol === 'http:' && isLocal)
  } catch {
    return false
  }
}

function safeAddresses<Group extends object>(group: Group): Group {
  // `shipDataKey` isn't an address, so it is kept unchanged. A refused address in a group becomes
  // an empty text.
  return Object.fromEntries(
    Object.entries(group).map(([name, value]) => [name, name.endsWith('Key') ? value : safeAddress(name, value)]),
  ) as Group
}
