/**
 * An object store in one of the browser's IndexedDB databases, for values that local storage can't hold, such as
 * files. The returned function runs one request: `await recordsOf('uploads', 'files')((store) => store.get(id))`.
 */
export const recordsOf = (database: string, storeName: string) =>
  async function <Result>(request: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
    const opening = indexedDB.open(database, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(storeName)
    const connection = await resultOf(opening)
    try {
      return await resultOf(request(connection.transaction(storeName, 'readwrite').objectStore(storeName)))
    } finally {
      connection.close()
    }
  }

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
