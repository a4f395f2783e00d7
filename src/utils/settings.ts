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
    /** Written by settings.js beside the start page. */
    velmoraSettings?: { [Name in keyof Settings]?: Partial<Settings[Name]> }
  }
}

const given = window.velmoraSettings ?? {}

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
  serverBaseUrl: safeAddress('serverBaseUrl', given.serverBaseUrl, '/pb/'),
  companyWebUrls: safeAddresses({ ...given.companyWebUrls } as Record<string, string>),
  webMapUrl: safeAddress('webMapUrl', given.webMapUrl),
  deputyManagerRoleId: given.deputyManagerRoleId ?? '',
  map: safeAddresses({ ...noMap, ...given.map }),
}

warnOfUnknown(given, settings)
warnOfUnknown(given.map ?? {}, noMap, 'map.')

/** A misspelt setting would otherwise be ignored without a word. */
function warnOfUnknown(given: object, known: object, group = ''): void {
  const names = Object.keys(known).join(', ')
  for (const name of Object.keys(given)) {
    if (!(name in known)) console.warn(`settings.js: there is no setting "${group}${name}". The names are: ${names}.`)
  }
}

/** The address if it is safe to use; of another one the console says so. */
function safeAddress(name: string, address: unknown, otherwise = ''): string {
  if (!address) return otherwise
  if (typeof address === 'string' && isSafe(address)) return address
  const rule = 'An address starts with https://, with http:// for a server on this very machine, or with / for a path on this page\'s own.'
  console.warn(`settings.js: ${name} can't be "${address}", so ${otherwise ? `"${otherwise}"` : 'none'} is used. ${rule}`)
  return otherwise
}

function isSafe(address: string): boolean {
  if (/^\/(?!\/)/.test(address)) return true
  try {
    const { protocol, hostname } = new URL(address)
    const onThisMachine = /^(localhost|127(\.\d+){3}|\[::1\])$/.test(hostname)
    return protocol === 'https:' || (protocol === 'http:' && onThisMachine)
  } catch {
    return false
  }
}

function safeAddresses<Group extends object>(group: Group): Group {
  return Object.fromEntries(
    Object.entries(group).map(([name, value]) => [name, name.endsWith('Key') ? value : safeAddress(name, value)]),
  ) as Group
}
