/**
 * The records of a database of the browser, by their keys: there is what can't stand in the device store as a text.
 * It is open only while something is done with it.
 */
export const recordsOf = (database: string, list: string) =>
  async function <Answer>(act: (records: IDBObjectStore) => IDBRequest<Answer>): Promise<Answer> {
    const opening = indexedDB.open(database, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(list)
    const opened = await answer(opening)
    try {
      return await answer(act(opened.transaction(list, 'readwrite').objectStore(list)))
    } finally {
      opened.close()
    }
  }

function answer<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
