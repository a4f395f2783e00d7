export default {
  message03: '航次开始时间',
  EndVoyageTime: '航次结束时间',
}
