/*
 * Supplies the empty record and the checks for planning a survey. The labels are passed in, so
 * forms can word the same fields differently in their error messages.
 */
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import { required, wholeNumber, type Check } from '@/shared/forms/checks'

/** The labels of a planned survey's fields. */
export type PlanLabels = Record<
  'surveyItem' | 'surveyBody' | 'surveyDate' | 'windowPeriodFront' | 'windowPeriodBack',
  MessageKey
>

export const emptyPlan = (): Data => ({
  surveyItemId: '',
  surveyItem: '',
  surveyBodyId: '',
  surveyBody: '',
  surveyDate: '',
  windowPeriodFront: '',
  windowPeriodBack: '',
  remark: '',
})

/**
 * The item, agency and date are required, while the window periods are checked as whole numbers.
 * The remark has no check.
 */
export const planChecks = (labels: PlanLabels): readonly Check[] => [
  required('surveyItemId', labels.surveyItem),
  required('surveyBodyId', labels.surveyBody),
  required('surveyDate', labels.surveyDate),
  wholeNumber('windowPeriodFront', labels.windowPeriodFront),
  wholeNumber('windowPeriodBack', labels.windowPeriodBack),
]
