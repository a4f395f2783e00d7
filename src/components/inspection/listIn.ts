import type { Data } from '@/api/call'

/** The items of a record, which may come as the text of a list; any other text holds none. */
export function listIn(items: unknown): Data[] {
  if (typeof items !== 'string') return Array.isArray(items) ? items : []
  try {
    return listIn(JSON.parse(items))
  } catch {
    return []
  }
}
