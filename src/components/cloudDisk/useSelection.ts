import { computed, shallowReactive, watch } from 'vue'

/** The selected rows of a list. A row that leaves the list is deselected, so that no action applies to a hidden row. */
export function useSelection<Row>(rows: () => readonly Row[], keyOf: (row: Row) => unknown = (row) => row) {
  const selectedKeys = shallowReactive(new Set<unknown>())
  watch(
    () => rows().map(keyOf),
    (keys) => selectedKeys.forEach((key) => keys.includes(key) || selectedKeys.delete(key)),
  )
  return {
    rows: computed(() => rows().filter((row) => selectedKeys.has(keyOf(row)))),
    has: (row: Row) => selectedKeys.has(keyOf(row)),
    toggle: (row: Row) => void (selectedKeys.delete(keyOf(row)) || selectedKeys.add(keyOf(row))),
    clear: () => selectedKeys.clear(),
  }
}
