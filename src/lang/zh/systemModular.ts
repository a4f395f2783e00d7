/**
 * The Chinese label for a creation date.
 */
export default {
  systemFunction: {
    createdDate: '创建日期',
  },
}
