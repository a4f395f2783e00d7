/*
 * Offers two entries, which open disembarkation evaluations and periodic examinations by screen
 * name.
 */
import { menu } from '@/shared/menus/menu'

export const EvaluationHome = menu({
  title: 'crewManage.title.evaluationManage',
  cells: [
    { title: 'crewManage.title.disembark', opens: 'DisembarkList' },
    { title: 'crewManage.title.quarterlyExamination', opens: 'ExaminationList' },
  ],
})
