type Fields = Record<string, unknown>
type Handler = (data: Fields) => void

const entries = new Map<string, { mark: unknown; handler: Handler; param?: Fields }[]>()

export const MAP_TYPE_CHANGE_KEY = 'MAP_TYPE_CHANGE_KEY'

/** The library's one event bus. */
export const EventBus = {
  addEvent(key: string, mark: unknown, handler: Handler, param: Fields = {}): true {
    entries.set(key, [...(entries.get(key) ?? []), { mark, handler, param }])
    return true
  },

  removeEvent(key: string, handler: Handler): void {
    const left = (entries.get(key) ?? []).filter((entry) => entry.handler !== handler)
    if (left.length) entries.set(key, left)
    else entries.delete(key)
  },

  /** Runs the handlers in the order in which they came; false when there is none. */
  fire(key: string, data: Fields = {}): boolean {
    const called = entries.get(key)
    for (const { handler, param } of called ?? []) {
      try {
        handler(Object.assign(data, param))
      } catch {
        // One that fails must not keep the others from hearing of it.
      }
    }
    return !!called
  },
}
