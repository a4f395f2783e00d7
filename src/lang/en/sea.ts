/*
 * Supplies English titles for safety costs, ballast water and passage plans, plus search hints.
 * hint1 and hint2 have the same wording but are separate keys, so changing one leaves the other as
 * it was.
 */
import type zh from '../zh/sea'
import type { EnglishOf } from '../keys'

export default {
  hint2: 'Ship or author',
  Remarks: 'Remarks',
  applUserNameNo: 'Number or name',
  budgetSummary: 'Safety budget summary',
  changeNotice: 'Ballast exchange notices',
  costApplication: 'Safety cost applications',
  departmentalBudget: 'Department safety budgets',
  hint1: 'Ship or author',
  operationRecord: 'Ballast water records',
  sailPlan: 'Passage plan',
  securityCostStatistics: 'Safety cost statistics',
} satisfies EnglishOf<typeof zh>
