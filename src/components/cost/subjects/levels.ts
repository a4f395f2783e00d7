import { h } from 'vue'
import SubjectLevels from './SubjectLevels.vue'
import { budgetTree, expenditureTree } from './trees'

// What a subject is made of, in the budget of a month and in what was paid.

export const budgeSummarySecond = () => h(SubjectLevels, { tree: budgetTree })
export const expenditureStatisticsNext = () => h(SubjectLevels, { tree: expenditureTree })
