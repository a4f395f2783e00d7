import { recordsOf } from './database'

/** Encrypts texts with a key that never leaves the browser's database and can't be exported from it. */
export interface Vault {
  encrypt(text: string): Promise<string>
  /** Nothing when the text was encrypted with another key. */
  decrypt(encrypted: string): Promise<string | undefined>
}

const ivLength = 12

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

const keys = recordsOf('velmora', 'keys')

async function storedKey(): Promise<CryptoKey> {
  const found = await keys<CryptoKey | undefined>((records) => records.get('device'))
  if (found) return found
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  await keys((records) => records.put(fresh, 'device'))
  return fresh
}
