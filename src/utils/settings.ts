export interface MapSettings {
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

export const settings: Settings = {
  serverBaseUrl: safeAddress(given.serverBaseUrl) || '/pb/',
  companyWebUrls: safeAddresses({ ...given.companyWebUrls } as Record<string, string>),
  webMapUrl: safeAddress(given.webMapUrl),
  deputyManagerRoleId: given.deputyManagerRoleId ?? '',
  map: safeAddresses({
    baseTilesUrl: '',
    chartTilesUrl: '',
    errorTileUrl: '',
    shipDataUrl: '',
    shipDataKey: '',
    trackUrl: '',
    weatherUrl: '',
    ...given.map,
  }),
}

/** An https address, an http address on this machine, or a path on the page's own server; else nothing. */
function safeAddress(address: unknown): string {
  if (typeof address !== 'string' || !address) return ''
  if (/^\/(?!\/)/.test(address)) return address
  try {
    const { protocol, hostname } = new URL(address)
    const onThisMachine = /^(localhost|127(\.\d+){3}|\[::1\])$/.test(hostname)
    return protocol === 'https:' || (protocol === 'http:' && onThisMachine) ? address : ''
  } catch {
    return ''
  }
}

function safeAddresses<Group extends object>(group: Group): Group {
  return Object.fromEntries(
    Object.entries(group).map(([name, value]) => [name, name.endsWith('Key') ? value : safeAddress(value)]),
  ) as Group
}
