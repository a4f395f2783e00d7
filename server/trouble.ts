/** What the tests can make of an answer: nothing, less than expected, something else, or a long wait. */
export interface Trouble {
  /** The path that is in trouble; without one, all are. */
  path?: string
  /** Milliseconds before the answer. */
  delay?: number
  /** An HTTP error instead of the answer. */
  status?: number
  /** The answer's data is null, lacks its lists, or isn't JSON; or the connection is cut. */
  answer?: 'null' | 'withoutLists' | 'garbage' | 'none'
}

let troubles: Trouble[] = []

export function setTroubles(wanted: Trouble[]): void {
  troubles = wanted
}

export const troubleOf = (path: string): Trouble | undefined =>
  troubles.find((trouble) => !trouble.path || path.includes(trouble.path))

export function withoutLists(data: unknown): unknown {
  if (Array.isArray(data) || typeof data !== 'object' || !data) return undefined
  return Object.fromEntries(Object.entries(data).filter(([, value]) => !Array.isArray(value)))
}
