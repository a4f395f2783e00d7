import {
  problemChecklistFindInfoById,
  problemChecklistFindPage,
  problemChecklistStatusOptions,
} from '@/api/inspection'
import { problemLines, problemTabs } from './problems'
import { reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Checklists of the problems found on a ship. */
export const listQuestions = reportList({
  title: 'insp.title.listQuestions',
  fetchPage: problemChecklistFindPage,
  sheet: byStatusAndDate(problemChecklistStatusOptions, ['inspectionDateStart', 'inspectionDateStartEnd']),
  lines: problemLines,
  opens: 'listQuestionsDetail',
})

export const listQuestionsDetail = reportDetail({
  title: 'insp.supply.questionDetailList',
  fetchRecord: problemChecklistFindInfoById,
  tabs: problemTabs({ description: 'defectDesc', type: 'problemTypeName', measures: 'measures' }),
})
