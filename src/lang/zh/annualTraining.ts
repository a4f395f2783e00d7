/**
 * The Chinese label for the year of a training plan.
 */
export default {
  year: '年度',
}
