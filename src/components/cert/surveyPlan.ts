import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import { required, wholeNumber, type Check } from '@/shared/forms/checks'

/** What the rows of a survey that is still to come are called. */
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

export const planChecks = (labels: PlanLabels): readonly Check[] => [
  required('surveyItemId', labels.surveyItem),
  required('surveyBodyId', labels.surveyBody),
  required('surveyDate', labels.surveyDate),
  wholeNumber('windowPeriodFront', labels.windowPeriodFront),
  wholeNumber('windowPeriodBack', labels.windowPeriodBack),
]
