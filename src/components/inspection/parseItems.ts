import type { Data } from '@/api/call'

/** The items of a report. The server may send them as JSON text; any other text counts as no items. */
export function parseItems(items: unknown): Data[] {
  if (typeof items !== 'string') return Array.isArray(items) ? items : []
  try {
    return parseItems(JSON.parse(items))
  } catch {
    return []
  }
}
