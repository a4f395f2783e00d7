/**
 * Of several questions that may be answered in any order, only the latest one's answer counts:
 *
 *   const isLatest = requests.start()
 *   const answer = await …
 *   if (!isLatest()) return
 */
export function latestOnly() {
  let asked = 0
  return {
    start() {
      const own = ++asked
      return () => own === asked
    },
    /** Forgets the question under way. */
    cancel: () => void asked++,
  }
}
