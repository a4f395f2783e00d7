/**
 * Chinese labels for a repair requisition; `repairDate` reads simply as "date".
 */
export default {
  requisition: {
    checkPerson: '审核人',
    checkDate: '审核日期',
    repairDate: '日期',
  },
}
