import { menu } from '@/shared/menus/menu'

export const EvaluationHome = menu({
  title: 'crewManage.title.evaluationManage',
  cells: [
    ['crewManage.title.disembark', 'DisembarkList'],
    ['crewManage.title.quarterlyExamination', 'ExaminationList'],
  ],
})
