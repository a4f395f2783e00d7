/**
 * The Chinese label for an associated number; `areas/spares.ts` has another `delivery` label.
 */
export default {
  delivery: {
    associatedNumber: '关联单号',
  },
}
