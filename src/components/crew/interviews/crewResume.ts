/*
 * Configures the list of résumés and their detail. The list has a paging call of its own, but the
 * detail fetches through the same call as the interview detail, so both read the same fields and
 * can share the applicant's tab, the department's opinion and the badge. Here applicant is called
 * without further cells, so the result follows directly after the company.
 */
import {
  applyPositionOptions,
  crewInterviewInfoGetInfoById,
  crewInterviewResumeInfoGetPageByCondition,
  outsourcingCompanyOptions,
  resumeResultOptions,
  resumeStatusOptions,
} from '@/api/crew'
import { beside } from '@/shared/cells/lines'
import { chips, menu, search, statuses } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { approvalCell } from '../crewRecord'
import { applicant, departmentOpinion, resultBadge } from './interview'

/**
 * The query is a plain object because nothing in it depends on the session, unlike that of the
 * interview list, which carries the user's company. The name is lower-case like its detail's, and
 * menus open the list by exactly this text.
 */
export const crewResume = recordList({
  title: 'crewManage.assessInfo.crewResume',
  fetchPage: crewInterviewResumeInfoGetPageByCondition,
  query: { total: 0, order: '', orderColumn: '' },
  filters: [
    search('crewManage.library.placeHolder'),
    reportQueue('statusFlagArr'),
    menu('dutyId', applyPositionOptions, { initial: () => undefined }),
    statuses(resumeStatusOptions, 'status'),
    chips('ownedOutCompId', 'route.outSourceCompany', outsourcingCompanyOptions),
    chips('interviewResults', 'crewManage.interviewInfo.status', resumeResultOptions, { initial: {} }),
  ],
  card: {
    badge: resultBadge,
    title: 'seafarerName',
    colon: '：',
    lines: [
      ['route.outSourceCompany', 'ownedOutCompName'],
      beside(['crewManage.assessInfo.applyPosition', 'dutyName'], ['cw.payee.contactNumber', 'phone']),
      beside(['crewManage.library.birthday', 'birthdayDate'], ['crewManage.interviewInfo.status', 'interviewResults']),
    ],
    status: approvalCell,
  },
  opens: 'crewResumeDetail',
})

/** The server stores a résumé in the record of its interview. */
export const crewResumeDetail = recordDetail({
  title: 'crewManage.assessInfo.crewResumeDetail',
  fetchRecord: crewInterviewInfoGetInfoById,
  tabs: [applicant(), departmentOpinion],
})
