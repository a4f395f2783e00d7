import { reads, readsLatest, writes } from './call'

// Notices to a department

export const noticeGetTypeList = reads('/notice/query/getTypeList')
export const noticeGetPage = reads('/notice/query/getPage')
export const noticeGetDetail = reads('/notice/query/getDetail')
export const noticeGetLatest = readsLatest('/notice/query/getDetail')
export const noticeSetReceived = writes('/notice/api/setReceived')
export const noticeSubmit = writes('/notice/api/submit')
/** Replaces the notice's feedback files by the given list. */
export const noticeBindFeedbackFile = writes('/notice/api/bindFeedbackFile')

// Regulatory items; a decision on one goes through its own workflow call

export const superviseNoticeGetPage = reads('/superviseNotice/query/getPage')
export const superviseNoticeGetDetail = reads('/superviseNotice/query/getDetail')

// Statistics

export const noticeStatisticsGetInfoSources = reads('/noticeStatistics/query/getInfoSources')
export const noticeStatisticsGetPage = reads('/noticeStatistics/query/getPage')
