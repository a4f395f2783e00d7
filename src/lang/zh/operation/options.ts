/**
 * Chinese texts for choosing a period, ports and a loading type. `allYear` is also in
 * `operation.ts`.
 */
export default {
  allMonth: '全部月份',
  allYear: '全部年份',
  LoadingUnloadingType: '装卸类型',
  loadingPort: '装港',
  PortDischarge: '卸港',
}
