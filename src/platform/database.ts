/**
 * An object store in one of the browser's IndexedDB databases, for values that local storage can't hold, such as files.
 */
export function idbStore<Value>(database: string, name: string) {
  // Opens a connection for this one request and closes it afterwards. The request can be created
  // only once the database is open, so callers pass a function.
  async function run<Result>(request: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
    // The version stays 1, so the store is created only together with the database. A second store
    // name for an existing database would therefore not be found.
    const opening = indexedDB.open(database, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(name)
    const connection = await resultOf(opening)
    try {
      // `await` keeps the connection open until the result is there. Reads use `readwrite` too, so
      // operations on the same store run one after another.
      return await resultOf(request(connection.transaction(name, 'readwrite').objectStore(name)))
    } finally {
      // Also after a failure, because a connection left open would block deleting or upgrading the
      // database.
      connection.close()
    }
  }

  // The store has no key path, so `put` passes the key separately, after the value. It replaces an
  // existing value; `get` gives undefined for a missing key.
  return {
    get: (key: string): Promise<Value | undefined> => run((store) => store.get(key)),
    put: (key: string, value: Value): Promise<unknown> => run((store) => store.put(value, key)),
    delete: (key: string): Promise<unknown> => run((store) => store.delete(key)),
  }
}

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
