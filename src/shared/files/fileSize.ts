const units = ['KB', 'MB', 'GB', 'TB']

/** The bytes that a text such as 1.5MB stands for. */
export function sizeTextToBytes(text: string): number {
  if (text.length <= 1) return 0
  const power = units.indexOf(text.slice(-2)) + 1
  return power ? Number(text.slice(0, -2)) * 1024 ** power : Number(text.slice(0, -1))
}
