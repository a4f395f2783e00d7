import { computed, shallowReactive, watch } from 'vue'

/**
 * The rows that the user has ticked. One that leaves the list leaves the selection too: nothing out of sight can be
 * moved or deleted.
 */
export function useSelection<Row>(rows: () => readonly Row[], keyOf: (row: Row) => unknown = (row) => row) {
  const ticked = shallowReactive(new Set<unknown>())
  watch(
    () => rows().map(keyOf),
    (keys) => ticked.forEach((key) => keys.includes(key) || ticked.delete(key)),
  )
  return {
    rows: computed(() => rows().filter((row) => ticked.has(keyOf(row)))),
    has: (row: Row) => ticked.has(keyOf(row)),
    toggle: (row: Row) => void (ticked.delete(keyOf(row)) || ticked.add(keyOf(row))),
    clear: () => ticked.clear(),
  }
}
