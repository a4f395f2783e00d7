import { cost, isGiven, isWholeNumber, required, says, wholeNumber, type Check } from '@/shared/forms/checks'
import { neverExpires } from './expiry'

/** The register holds a 0 where nothing was given; nobody could save a form that takes it for an entry. */
export const emptyForZero = (value: unknown): unknown => (Number(value) === 0 ? '' : value)

/** A name that fills several lines on the phone is still one line. */
export const inOneLine = (name: string): string => name && String(name).split(/\s*\n\s*/).filter(Boolean).join(' ')

const ifItExpires = ([fails, text]: Check): Check => [(record) => !neverExpires(record) && fails(record), text]

/** What every certificate must fulfil, in the order of the form. */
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
  [({ amount }) => isGiven(amount) && !(isWholeNumber(amount) && Number(amount) > 0), says('common.count', 'common.gtZero')],
]

export const renewalChecks: readonly Check[] = [
  ...certificateChecks,
  ...cost('replacementCost', 'zs.common.replacementCost'),
]
