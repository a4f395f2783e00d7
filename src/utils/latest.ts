/**
 * Tells whether a response belongs to the latest request, because responses may arrive in any order:
 *
 *   const requests = latestOnly()
 *   …
 *   const isLatest = requests.start()
 *   const response = await …
 *   if (!isLatest()) return
 */
export function latestOnly() {
  let latest = 0
  return {
    start() {
      const id = ++latest
      return () => id === latest
    },
    /** Makes the pending request outdated without starting another one. */
    cancel: () => void latest++,
  }
}
