const units = ['KB', 'MB', 'GB', 'TB']

/** The bytes that a text such as 1.5MB stands for. */
export function sizeTextToBytes(text: string): number {
  if (text.length <= 1) return 0
  const power = units.indexOf(text.slice(-2)) + 1
  return power ? Number(text.slice(0, -2)) * 1024 ** power : Number(text.slice(0, -1))
}

/** A random id for a file that has none yet. */
export function createUuid(): string {
  // randomUUID is missing where the page came over plain http.
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  bytes[6] = (bytes[6]! & 0x0f) | 0x40
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5')
}
