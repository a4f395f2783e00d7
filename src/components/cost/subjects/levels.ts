import { h } from 'vue'
import SubjectLevels from './SubjectLevels.vue'
import { budgetTree, expenditureTree } from './trees'

// The parts of a subject, in a month's budget and in the expenditure.

export const budgeSummarySecond = () => h(SubjectLevels, { tree: budgetTree })
export const expenditureStatisticsNext = () => h(SubjectLevels, { tree: expenditureTree })
