/**
 * The texts that the browser stores for all pages, or for one. If it refuses a text, because its store is full or
 * forbidden, the text is kept in this page's memory, so that the user can still log in and work.
 */
export function browserStorage(kind: 'localStorage' | 'sessionStorage') {
  const memory = new Map<string, string>()

  /** Where the store is forbidden, reading the property `localStorage` itself throws. */
  function attempt<Result>(act: (storage: Storage) => Result): Result | undefined {
    try {
      return act(globalThis[kind])
    } catch {
      return undefined
    }
  }

  function remove(key: string): void {
    memory.delete(key)
    attempt((storage) => storage.removeItem(key))
  }

  /** Tells whether the browser has stored the text. If not, it keeps the former one. */
  function replace(key: string, text: string): boolean {
    const isStored = !!attempt((storage) => {
      storage.setItem(key, text)
      return true
    })
    if (isStored) memory.delete(key)
    return isStored
  }

  return {
    get: (key: string): string | null => attempt((storage) => storage.getItem(key)) ?? memory.get(key) ?? null,
    remove,
    replace,
    set(key: string, text: string): void {
      if (replace(key, text)) return
      // A full store would go on answering with the former text.
      remove(key)
      memory.set(key, text)
    },
  }
}
