import { browserStorage } from '@/platform/browserStorage'
import { openVault, type Vault } from '@/platform/vault'

/**
 * The records in the browser's local storage. Passwords and tokens are never stored unencrypted: each is removed from
 * its record, encrypted, and stored under a key of its own. Decryption is asynchronous, so `open` decrypts all secrets
 * before the application is mounted. After that, `get` is synchronous.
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

/** How to remove the secret from a record and put it back. */
interface SecretPart {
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

/** A decrypted secret with the stored texts it belongs to. If another page changes these, the secret is outdated. */
interface KnownSecret {
  secret: string
  storedTexts: string
}

const secrets = new Map<DeviceKey, KnownSecret>()
const readStoredTexts = (key: DeviceKey) => JSON.stringify([storage.get(key), storage.get(encryptedKey(key))])
let vault: Promise<Vault | undefined> | undefined

export const deviceStore = {
  /**
   * Decrypts the secrets that are new to this page: at the start all of them, later those that another page has
   * stored. Over http, browsers have no encryption, so each page keeps its secrets in memory only.
   */
  async open(): Promise<void> {
    vault ??= openVault()
    for (const [key, part] of Object.entries(secretParts) as [DeviceKey, SecretPart][]) {
      const texts = readStoredTexts(key)
      if (secrets.get(key)?.storedTexts === texts) continue
      secrets.delete(key)
      const stored = storage.get(key)
      if (!stored) continue
      const [rest, unencryptedSecret] = splitSafely(part, stored)
      // The record still contains its secret, for instance from an older version. `set` encrypts it.
      if (unencryptedSecret) deviceStore.set(key, stored)
      if (unencryptedSecret || !rest) continue
      const encrypted = storage.get(encryptedKey(key))
      // Wait for the vault only if there is something to decrypt, to start faster.
      const secret = encrypted && (await (await vault)?.decrypt(encrypted))
      if (secret && readStoredTexts(key) === texts) secrets.set(key, { secret, storedTexts: texts })
    }
  },

  get(key: DeviceKey): string | null {
    const stored = storage.get(key)
    const known = secrets.get(key)
    return stored && known?.secret && known.storedTexts === readStoredTexts(key)
      ? secretParts[key]!.join(stored, known.secret)
      : stored
  },

  set(key: DeviceKey, text: string): void {
    const part = secretParts[key]
    if (!part) return storage.set(key, text)
    const [rest, secret] = splitSafely(part, text)
    storage.remove(encryptedKey(key))
    storage.set(key, rest)
    const known = { secret, storedTexts: readStoredTexts(key) }
    secrets.set(key, known)
    if (secret) void storeSecret(key, known)
  },

  /**
   * Like `set`, for a record without a secret. If the browser's storage is full, the old record stays, and the result
   * is false.
   */
  replace: (key: DeviceKey, text: string): boolean => storage.replace(key, text),

  remove(key: DeviceKey): void {
    deviceStore.removeSecret(key)
    storage.remove(key)
  },

  /** Removes only the secret of a record. */
  removeSecret(key: DeviceKey): void {
    secrets.delete(key)
    storage.remove(encryptedKey(key))
  },

  /** Removes the secrets from this page's memory, but not from the storage. `open` reads them again. */
  forgetSecrets: (): void => secrets.clear(),
}

async function storeSecret(key: DeviceKey, known: KnownSecret): Promise<void> {
  const encrypted = await (await vault)?.encrypt(known.secret)
  // Meanwhile, this page or another one may have stored a newer record.
  if (!encrypted || secrets.get(key) !== known || readStoredTexts(key) !== known.storedTexts) return
  storage.set(encryptedKey(key), encrypted)
  known.storedTexts = readStoredTexts(key)
}

/**
 * Reads a JSON record. Undefined if it is missing or invalid. Null entries are removed from lists, because callers
 * read the fields of every entry.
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

/** If a record is invalid, nothing of it is kept, because any part of it could be the secret. */
function splitSafely(part: SecretPart, record: string): [string, string] {
  try {
    return part.split(record)
  } catch {
    return ['', '']
  }
}
