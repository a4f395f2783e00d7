/**
 * Local or session storage that never throws. If the browser can't store a text, because its storage is full or
 * blocked, this page keeps the text in memory, so that the user can still log in and work.
 */
export function browserStorage(kind: 'localStorage' | 'sessionStorage') {
  const memory = new Map<string, string>()

  /** If storage is blocked, even reading the property `localStorage` throws. */
  function attempt<Result>(operation: (storage: Storage) => Result): Result | undefined {
    try {
      return operation(globalThis[kind])
    } catch {
      return undefined
    }
  }

  function remove(key: string): void {
    memory.delete(key)
    attempt((storage) => storage.removeItem(key))
  }

  /** Returns whether the browser has stored the text. If not, the old text stays. */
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
      // Full storage still holds the old text, which `get` would return.
      remove(key)
      memory.set(key, text)
    },
  }
}
