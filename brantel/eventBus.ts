type Fields = Record<string, unknown>
type Handler = (data: Fields) => void

const entries = new Map<string, { mark: unknown; handler: Handler; param?: Fields }[]>()

export const MAP_TYPE_CHANGE_KEY = 'MAP_TYPE_CHANGE_KEY'

export const EventBus = {
  addEvent(key: string, mark: unknown, handler: Handler, param: Fields = {}): true {
    entries.set(key, [...(entries.get(key) ?? []), { mark, handler, param }])
    return true
  },

  removeEvent(key: string, handler: Handler): void {
    const remaining = (entries.get(key) ?? []).filter((entry) => entry.handler !== handler)
    if (remaining.length) entries.set(key, remaining)
    else entries.delete(key)
  },

  /** Calls the handlers in the order in which they were added. Returns false if there are none. */
  fire(key: string, data: Fields = {}): boolean {
    const registered = entries.get(key)
    for (const { handler, param } of registered ?? []) {
      try {
        handler(Object.assign(data, param))
      } catch {
        // If a handler fails, the next ones must still be called.
      }
    }
    return !!registered
  },
}
