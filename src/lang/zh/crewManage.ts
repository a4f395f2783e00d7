/**
 * Chinese labels for crew records and lists. `statusAfter` means expired, and `finishedText` marks
 * a list's end.
 */
export default {
  option: {
    allStatus: '全部状态',
  },
  bankNo: {
    accountTitle: '账户名称',
  },
  crewCert: {
    statusAfter: '过期',
  },
  common: {
    basicInfo: '基本信息',
    file: '附件',
    status: '状态',
  },
  message: {
    finishedText: '没有更多了',
  },
}
