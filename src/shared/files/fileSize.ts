const units = ['KB', 'MB', 'GB', 'TB']

/** Converts a text such as "1.5MB" to bytes. A number has no unit, so the size stays unknown (NaN). */
export function sizeTextToBytes(text: unknown): number {
  if (typeof text !== 'string') return NaN
  if (text.length <= 1) return 0
  const power = units.indexOf(text.slice(-2)) + 1
  return power ? Number(text.slice(0, -2)) * 1024 ** power : Number(text.slice(0, -1))
}
