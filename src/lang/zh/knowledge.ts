/**
 * Chinese labels for a document's maker and date, repeated in `areas/repair.ts`.
 */
export default {
  makeAdult: '制单人',
  makeDate: '制单日期',
}
