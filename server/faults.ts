/** What the tests can make of an answer: nothing, less than expected, something else, or a long wait. */
export interface SimulatedFault {
  /** The path that is in trouble; without one, all are. */
  path?: string
  /** Milliseconds before the answer. */
  delay?: number
  /** An HTTP error instead of the answer. */
  status?: number
  /** The answer's data is null, lacks its lists, has empty rows in them, or isn't JSON; or the connection is cut. */
  response?: 'null' | 'withoutLists' | 'emptyRows' | 'garbage' | 'none'
}

let faults: SimulatedFault[] = []

export function simulateFaults(wanted: SimulatedFault[]): void {
  faults = wanted
}

export const faultFor = (path: string): SimulatedFault | undefined =>
  faults.find((trouble) => !trouble.path || path.includes(trouble.path))

export function withoutLists(data: unknown): unknown {
  if (Array.isArray(data) || typeof data !== 'object' || !data) return undefined
  return Object.fromEntries(Object.entries(data).filter(([, value]) => !Array.isArray(value)))
}

/** Each list of records begins with a row that is null and ends with one whose fields are. */
export function withEmptyRows(data: unknown): unknown {
  if (typeof data !== 'object' || !data) return data
  if (!Array.isArray(data)) return Object.fromEntries(Object.entries(data).map(([name, value]) => [name, withEmptyRows(value)]))
  if (typeof data[0] !== 'object') return data
  return [null, ...data.map(withEmptyRows), Object.fromEntries(Object.keys(data[0]).map((name) => [name, null]))]
}
