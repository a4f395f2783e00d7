/*
 * Offers two entries, for résumés and for interviews, each with the permission key it needs.
 */
import { menu } from '@/shared/menus/menu'

export const AssessMenu = menu({
  title: 'route.interviewManagement',
  cells: [
    { title: 'crewManage.assessInfo.crewResume', opens: 'crewResume', key: 'InterviewResume-Review' },
    { title: 'crewManage.assessInfo.crewInterview', opens: 'AssessList', key: 'InterviewManagement-Review' },
  ],
})
