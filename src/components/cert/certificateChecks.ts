import { cost, isFilled, isWholeNumber, required, errorText, wholeNumber, type Check } from '@/shared/forms/checks'
import { neverExpires } from './expiry'

/** The server stores an empty number as 0. The form has to show such a 0 as empty, because its checks refuse a 0. */
export const emptyForZero = (value: unknown): unknown => (Number(value) === 0 ? '' : value)

/** Removes line breaks: the field for a name can show several lines, but the name itself is one line. */
export const inOneLine = (name: string): string => name && String(name).split(/\s*\n\s*/).filter(Boolean).join(' ')

const ifItExpires = ([fails, text]: Check): Check => [(record) => !neverExpires(record) && fails(record), text]

/** The checks of all certificate forms, in the order of the fields. */
export const certificateChecks: readonly Check[] = [
  required('crtName', 'zs.common.chineseName'),
  required('vesselId', 'zs.common.shipName'),
  required('crtTypeId', 'zs.common.crtType'),
  required('issueDeptId', 'zs.common.issuingAgency'),
  required('startDate', 'zs.common.issuingDate'),
  ifItExpires(required('endDate', 'zs.common.maturityDate')),
  ifItExpires(required('windowPeriodFront', 'zs.common.windowPeriodBefore')),
  wholeNumber('windowPeriodFront', 'zs.common.windowPeriodBefore'),
  wholeNumber('windowPeriodBack', 'zs.common.windowPeriodAfter'),
  [({ amount }) => isFilled(amount) && !(isWholeNumber(amount) && Number(amount) > 0), errorText('common.count', 'common.gtZero')],
]

export const renewalChecks: readonly Check[] = [
  ...certificateChecks,
  ...cost('replacementCost', 'zs.common.replacementCost'),
]
