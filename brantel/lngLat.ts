export type LngLat = [lng: number, lat: number]

/** Parses a list of numbers in which each longitude is followed by its latitude. */
export function parseLngLats(text: string): LngLat[] {
  const numbers = text.trim().split(/[\s,]+/).map(Number)
  return numbers.flatMap((lng, index): LngLat[] => (index % 2 ? [] : [[lng, numbers[index + 1]!]]))
}
