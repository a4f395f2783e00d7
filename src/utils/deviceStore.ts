import { openVault, type Vault } from '@/platform/vault'

/**
 * The device's own records, kept in the browser's local storage as texts under their names.
 * Passwords and tokens never stand there in clear: they are cut out of their record, encrypted,
 * and kept beside it. `open` reads them back once, before the application is mounted, so that
 * every later read answers at once.
 */
export type DeviceKey =
  | 'userInfo'
  | 'user'
  | 'rules'
  | 'loginInfo'
  | 'userInfoStr'
  | 'systemFileUrl'
  | 'lan'
  | 'isOnline'
  | 'store'
  | 'ossAccessConfig'
  | 'appVersion'
  | 'cancelInstallAppVersion'
  | 'uploadTasks'
  | 'downloadTasks'
  | 'uploadHistorys'
  | 'downloadHistorys'
  | 'cert-detail-active'
  | 'purchaseStatics'
  | 'CloudDiskDownload_Tab'

interface SecretPart {
  /** The record without its secret, and the secret. */
  split(record: string): [rest: string, secret: string]
  join(rest: string, secret: string): string
}

const secretField = (name: string): SecretPart => ({
  split(record) {
    const fields = JSON.parse(record)
    const secret = String(fields[name] ?? '')
    return [secret ? JSON.stringify({ ...fields, [name]: '' }) : record, secret]
  },
  join: (rest, secret) => JSON.stringify({ ...JSON.parse(rest), [name]: secret }),
})

const secretEnding = (mark: string): SecretPart => ({
  split(record) {
    const start = record.lastIndexOf(mark)
    return start < 0 ? [record, ''] : [record.slice(0, start + mark.length), record.slice(start + mark.length)]
  },
  join: (rest, secret) => rest + secret,
})

const secretParts: { [key in DeviceKey]?: SecretPart } = {
  userInfo: secretField('token'),
  loginInfo: secretField('password'),
  userInfoStr: secretEnding('&pwd='),
}

const encryptedKey = (key: DeviceKey) => `${key}.secret`
const secrets = new Map<DeviceKey, string>()
let vault: Promise<Vault | undefined> | undefined

export const deviceStore = {
  /** Reads the secrets back. Without encryption (plain http to another machine) they live in memory only. */
  async open(): Promise<void> {
    vault = openVault()
    for (const [key, part] of Object.entries(secretParts) as [DeviceKey, SecretPart][]) {
      secrets.delete(key)
      const stored = localStorage.getItem(key)
      if (!stored) continue
      const foundInClear = splitSafely(part, stored)[1]
      if (foundInClear) {
        deviceStore.set(key, stored)
        continue
      }
      const encrypted = localStorage.getItem(encryptedKey(key))
      // Only who has something to decrypt waits for the key.
      const secret = encrypted && (await (await vault)?.decrypt(encrypted))
      if (secret) secrets.set(key, secret)
    }
  },

  get(key: DeviceKey): string | null {
    const stored = localStorage.getItem(key)
    const secret = secrets.get(key)
    return stored && secret ? secretParts[key]!.join(stored, secret) : stored
  },

  set(key: DeviceKey, text: string): void {
    const part = secretParts[key]
    if (!part) return localStorage.setItem(key, text)
    const [rest, secret] = splitSafely(part, text)
    localStorage.setItem(key, rest)
    localStorage.removeItem(encryptedKey(key))
    secrets.set(key, secret)
    if (secret) void keep(key, secret)
  },

  remove(key: DeviceKey): void {
    secrets.delete(key)
    localStorage.removeItem(key)
    localStorage.removeItem(encryptedKey(key))
  },
}

async function keep(key: DeviceKey, secret: string): Promise<void> {
  const encrypted = await (await vault)?.encrypt(secret)
  // A later write may have overtaken this one.
  if (encrypted && secrets.get(key) === secret) localStorage.setItem(encryptedKey(key), encrypted)
}

/** A JSON record, or nothing when it is absent or can't be read. */
export function readRecord<T>(key: DeviceKey): T | undefined {
  try {
    return JSON.parse(deviceStore.get(key) || 'null') ?? undefined
  } catch {
    return undefined
  }
}

export function writeRecord(key: DeviceKey, record: unknown): void {
  deviceStore.set(key, JSON.stringify(record))
}

/** A record that can't be read is dropped whole: nobody knows which part of it is the secret. */
function splitSafely(part: SecretPart, record: string): [string, string] {
  try {
    return part.split(record)
  } catch {
    return ['', '']
  }
}
