/** A fault of the server that tests can simulate. */
export interface SimulatedFault {
  /** A part of the path. Without it, all calls are affected. */
  path?: string
  /** Milliseconds before the response. */
  delay?: number
  /** An HTTP status, sent instead of the response. */
  status?: number
  /** The data is null, lacks its lists or has empty rows in them; or the response isn't JSON; or there is none. */
  response?: 'null' | 'withoutLists' | 'emptyRows' | 'garbage' | 'none'
}

let faults: SimulatedFault[] = []

export function simulateFaults(simulated: SimulatedFault[]): void {
  faults = simulated
}

export const faultFor = (path: string): SimulatedFault | undefined =>
  faults.find((fault) => !fault.path || path.includes(fault.path))

export function withoutLists(data: unknown): unknown {
  if (Array.isArray(data) || typeof data !== 'object' || !data) return undefined
  return Object.fromEntries(Object.entries(data).filter(([, value]) => !Array.isArray(value)))
}

/** Adds a null row at the start of each list of records, and a row with null fields at the end. */
export function withEmptyRows(data: unknown): unknown {
  if (typeof data !== 'object' || !data) return data
  if (!Array.isArray(data)) return Object.fromEntries(Object.entries(data).map(([name, value]) => [name, withEmptyRows(value)]))
  if (typeof data[0] !== 'object') return data
  return [null, ...data.map(withEmptyRows), Object.fromEntries(Object.keys(data[0]).map((name) => [name, null]))]
}
