/*
 * Supplies shared English training labels; FileName reads 'Template', not a file's name.
 */
import type zh from '../zh/trainingManagement'
import type { EnglishOf } from '../keys'

export default {
  Completion: 'Completion',
  FileName: 'Template',
  PreparationDate: 'Date prepared',
  WorkPlan: 'Work plan',
} satisfies EnglishOf<typeof zh>
