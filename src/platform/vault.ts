import { idbStore } from './database'

/** Encrypts texts with a key that is stored in the browser's database and can't be exported. */
export interface Vault {
  encrypt(text: string): Promise<string>
  /** Undefined if the text was encrypted with another key. */
  decrypt(encrypted: string): Promise<string | undefined>
}

const ivLength = 12

/** Undefined if the browser has no encryption, as on pages loaded over http. */
export async function openVault(): Promise<Vault | undefined> {
  if (!globalThis.crypto?.subtle || !globalThis.indexedDB) return undefined
  try {
    const key = await storedKey()
    return {
      async encrypt(text) {
        const iv = crypto.getRandomValues(new Uint8Array(ivLength))
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
        return btoa(String.fromCharCode(...iv, ...new Uint8Array(data)))
      },
      async decrypt(encrypted) {
        try {
          const bytes = Uint8Array.from(atob(encrypted), (letter) => letter.charCodeAt(0))
          const iv = bytes.subarray(0, ivLength)
          const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, bytes.subarray(ivLength))
          return new TextDecoder().decode(data)
        } catch {
          return undefined
        }
      },
    }
  } catch {
    return undefined
  }
}

const keys = idbStore<CryptoKey>('velmora', 'keys')

async function storedKey(): Promise<CryptoKey> {
  const stored = await keys.get('device')
  if (stored) return stored
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  await keys.put('device', key)
  return key
}
