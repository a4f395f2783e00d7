import { userInfo } from '@/utils/session'
import { cachedCall } from './cachedCall'
import type { Data } from './call'
import { parameterCompanyParameterTenant } from './shared'

/** The lists in which each company names its own codes. */
export type CodeList = 'APPL_TYPE' | 'OPEN_PARITY_WAY' | 'CURRENCY' | 'SETTLEMENT_FLAG' | 'INVOICE_FLAG'

const codeLists = cachedCall<Data[]>(parameterCompanyParameterTenant)

/**
 * What a company's list says about a code, be that a number or a text: `parameterValue` and `parameterValueEn`. A record
 * that doesn't say whose it is, is the user's company's.
 */
export function codeRow(constCode: CodeList, code: unknown, compId?: string | null): Data | undefined {
  if (code === undefined || code === null || code === '') return undefined
  return codeLists({ compId: compId || userInfo().compId, constCode })?.find(({ parameterKey }) => String(parameterKey) === String(code))
}

/** Whether the user's company has named any codes of a list, as far as is known. */
export const hasCodes = (constCode: CodeList): boolean => !!codeLists({ compId: userInfo().compId, constCode })?.length
