/**
 * The Chinese word for a year.
 */
export default {
  common: {
    year: '年',
  },
}
