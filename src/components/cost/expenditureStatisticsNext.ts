/*
 * Shows the subject levels of the expenditure, using its tree.
 */
import { h } from 'vue'
import SubjectLevels from './subjects/SubjectLevels.vue'
import { expenditureTree } from './subjects/trees'

export const expenditureStatisticsNext = () => h(SubjectLevels, { tree: expenditureTree })
