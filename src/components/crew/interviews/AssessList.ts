/*
 * Configures the list of crew interviews and the detail with up to four tabs. The applicant's tab,
 * the department's opinion and the pass badge come from the interview module, which the résumé
 * screens use as well. The remaining two tabs belong to the first and the second interview and
 * appear only when the record names the users for them.
 */
import {
  crewInterviewInfoGetInfoById,
  crewInterviewInfoGetPageByCondition,
  enabledDutyOptions,
  interviewStatusOptions,
  outsourcingCompanyOptions,
  proposedVesselOptions,
} from '@/api/crew'
import { beside } from '@/shared/cells/lines'
import { dateOnly, firstOf, raw } from '@/shared/cells/values'
import { chips, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { cells } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { approvalCell } from '../crewRecord'
import { applicant, departmentOpinion, resultBadge } from './interview'

/**
 * Person and date on a card are both given to firstOf with the field of the second interview
 * before that of the first. The order has to stay the same in both cells, or a card could show one
 * interviewer beside the date of the other interview.
 */
export const AssessList = recordList({
  title: 'crewManage.assessInfo.crewInterview',
  fetchPage: crewInterviewInfoGetPageByCondition,
  // A function, because the company depends on the session: it is read when the query is built,
  // not when the module loads. A plain object would keep the company found at import.
  query: () => ({ companyId: userInfo().compId, total: 0, order: '', orderColumn: '' }),
  filters: [
    search('crewManage.assessInfo.interviewPlaceHolder'),
    reportQueue('statusFlagArr'),
    menu('intendedShipIdArr', proposedVesselOptions),
    chips('status', 'zs.common.stateOfTheInterview', interviewStatusOptions),
    chips('ownedOutCompId', 'route.outSourceCompany', outsourcingCompanyOptions),
    chips('dutyId', 'crewManage.assessInfo.applyPosition', enabledDutyOptions),
  ],
  card: {
    badge: resultBadge,
    title: raw('seafarerName'),
    colon: '：',
    lines: [
      ['route.outSourceCompany', 'ownedOutCompName'],
      beside(['crewManage.assessInfo.applyPosition', 'dutyName'], ['crew.crewLibrary.sendShip', 'intendedShipName']),
      beside(
        ['crew.crewLibrary.interviewPerson', firstOf('secondInterviewer', 'firstInterviewer')],
        ['crew.crewLibrary.interviewDate', firstOf('interviewDatesSecond', 'interviewDatesFirst')],
      ),
    ],
    status: approvalCell,
  },
  opens: 'AssessDetail',
})

/** Each interviewer names the next one, and the tab of an interview is shown as soon as its interviewer is named. */
export const AssessDetail = recordDetail({
  title: 'crewManage.assessInfo.crewInterviewDetail',
  fetchRecord: crewInterviewInfoGetInfoById,
  tabs: [
    applicant([['crewManage.assessInfo.submitTime', dateOnly('createDate')]]),
    departmentOpinion,
    {
      title: 'crewManage.assessInfo.supervisorOpinion',
      // An id that is undefined, null or empty hides this tab.
      shown: ({ firstUserId }) => !!firstUserId,
      sections: [
        cells([
          ['crew.crewLibrary.interviewMan', 'firstInterviewer'],
          ['crew.crewLibrary.interviewDate', 'interviewDatesFirst'],
          ['crewManage.assessInfo.juniorInterviewer', 'secondUserName'],
          ['crewManage.assessInfo.opinionContent', 'supervisorSuggestion'],
        ]),
      ],
    },
    {
      title: 'crewManage.assessInfo.managerOpinion',
      // Needs both ids: with firstUserId '8' and an empty secondUserId, the supervisor's tab is
      // shown and this one is not. A second id without a first doesn't show it either.
      shown: ({ firstUserId, secondUserId }) => !!firstUserId && !!secondUserId,
      sections: [
        cells([
          ['crew.crewLibrary.interviewMan', 'secondInterviewer'],
          ['crew.crewLibrary.interviewDate', 'interviewDatesSecond'],
          ['crewManage.assessInfo.opinionContent', 'managerOpinion'],
        ]),
      ],
    },
  ],
})
