/*
 * Defines the calls for announcements and a list of news types built from system parameters.
 */
import { localized } from '@/lang'
import { reads } from './call'
import { optionList } from './optionList'
import { parameterCompanyQuerySystemParameter } from './shared'

export const announcementIssuePage = reads('/announcementIssue/query/page')
export const announcementIssueAnnoInfo = reads('/announcementIssue/query/annoInfo')

/**
 * Unlike in the parameter lists for maintenance, the value is parameterId, not parameterKey.
 */
export const newsTypeOptions = optionList(parameterCompanyQuerySystemParameter, {
  text: localized('parameterValue'),
  value: 'parameterId',
  first: 'app.newsListSearchAll',
  params: () => ({ constCode: 'NEWS_TYPE' }),
})
