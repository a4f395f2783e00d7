import { browserStorage } from '@/platform/browserStorage'
import { openVault, type Vault } from '@/platform/vault'

/**
 * The device's own records, kept in the browser's local storage as texts under their names.
 * Passwords and tokens never stand there in clear: they are cut out of their record, encrypted,
 * and kept beside it. `open` reads them back before the application is mounted, so that
 * every later read answers at once.
 */
export type DeviceKey =
  | 'userInfo'
  | 'sessionId'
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

const storage = browserStorage('localStorage')
const encryptedKey = (key: DeviceKey) => `${key}.secret`

/** A secret, and the stored texts that it belongs to: another page may have replaced them since. */
interface KnownSecret {
  secret: string
  storedTexts: string
}

const secrets = new Map<DeviceKey, KnownSecret>()
const storedTexts = (key: DeviceKey) => JSON.stringify([storage.get(key), storage.get(encryptedKey(key))])
let vault: Promise<Vault | undefined> | undefined

export const deviceStore = {
  /**
   * Reads the secrets that this page doesn't know yet: all of them when it starts, later those that another page has
   * written. Without encryption (plain http to another machine) secrets live in the memory of their page only.
   */
  async open(): Promise<void> {
    vault ??= openVault()
    for (const [key, part] of Object.entries(secretParts) as [DeviceKey, SecretPart][]) {
      const texts = storedTexts(key)
      if (secrets.get(key)?.storedTexts === texts) continue
      secrets.delete(key)
      const stored = storage.get(key)
      const [rest, foundInClear] = splitSafely(part, stored ?? '')
      if (foundInClear) deviceStore.set(key, stored!)
      if (foundInClear || !rest) continue
      const encrypted = storage.get(encryptedKey(key))
      // Only who has something to decrypt waits for the key.
      const secret = encrypted && (await (await vault)?.decrypt(encrypted))
      if (secret && storedTexts(key) === texts) secrets.set(key, { secret, storedTexts: texts })
    }
  },

  get(key: DeviceKey): string | null {
    const stored = storage.get(key)
    const known = secrets.get(key)
    return stored && known?.secret && known.storedTexts === storedTexts(key)
      ? secretParts[key]!.join(stored, known.secret)
      : stored
  },

  set(key: DeviceKey, text: string): void {
    const part = secretParts[key]
    if (!part) return storage.set(key, text)
    const [rest, secret] = splitSafely(part, text)
    storage.remove(encryptedKey(key))
    storage.set(key, rest)
    const known = { secret, storedTexts: storedTexts(key) }
    secrets.set(key, known)
    if (secret) void keep(key, known)
  },

  /** For a record without a secret: if the browser has no room for the text, then it keeps the former one. */
  replace: (key: DeviceKey, text: string): boolean => storage.replace(key, text),

  remove(key: DeviceKey): void {
    deviceStore.removeSecret(key)
    storage.remove(key)
  },

  /** The record stays, without its secret. */
  removeSecret(key: DeviceKey): void {
    secrets.delete(key)
    storage.remove(encryptedKey(key))
  },

  /** Forgets the secrets in this page alone. What is stored stays; `open` reads it again. */
  forgetSecrets: (): void => secrets.clear(),
}

async function keep(key: DeviceKey, known: KnownSecret): Promise<void> {
  const encrypted = await (await vault)?.encrypt(known.secret)
  // A later write, in this page or another one, may have overtaken this one.
  if (!encrypted || secrets.get(key) !== known || storedTexts(key) !== known.storedTexts) return
  storage.set(encryptedKey(key), encrypted)
  known.storedTexts = storedTexts(key)
}

/**
 * A JSON record, or nothing when it is absent or can't be read. A stored list comes without entries that are null,
 * because a single one would stop each screen that reads the fields of all entries.
 */
export function readRecord<T>(key: DeviceKey): T | undefined {
  try {
    const record = JSON.parse(deviceStore.get(key) || 'null') ?? undefined
    return Array.isArray(record) ? (record.filter((entry) => entry !== null) as T) : record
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
