import { reads } from './call'

export const announcementIssuePage = reads('/announcementIssue/query/page')
export const announcementIssueQueryHomePage = reads('/announcementIssue/query/queryHomePage')
export const announcementIssueAnnoInfo = reads('/announcementIssue/query/annoInfo')
