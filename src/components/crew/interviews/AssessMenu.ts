import { menu } from '@/shared/menus/menu'

export const AssessMenu = menu({
  title: 'route.interviewManagement',
  cells: [
    ['crewManage.assessInfo.crewResume', 'crewResume', 'InterviewResume-Review'],
    ['crewManage.assessInfo.crewInterview', 'AssessList', 'InterviewManagement-Review'],
  ],
})
