export type Place = [lng: number, lat: number]

/** Places written one after the other, each as its longitude and its latitude. */
export function places(text: string): Place[] {
  const numbers = text.trim().split(/[\s,]+/).map(Number)
  return numbers.flatMap((lng, index): Place[] => (index % 2 ? [] : [[lng, numbers[index + 1]!]]))
}
