import { userInfo } from '@/utils/session'
import { cachedCall } from './cachedCall'
import type { Data } from './call'
import { parameterCompanyParameterTenant } from './shared'

/** Lists of codes for which each company has its own names. */
export type CodeList = 'APPL_TYPE' | 'OPEN_PARITY_WAY' | 'CURRENCY' | 'SETTLEMENT_FLAG' | 'INVOICE_FLAG'

const codeLists = cachedCall<Data[]>(parameterCompanyParameterTenant)

/**
 * The entry of a code in a company's list, with its names in `parameterValue` and `parameterValueEn`. Without
 * `compId`, the list is that of the user's company.
 */
export function codeRow(constCode: CodeList, code: unknown, compId?: string | null): Data | undefined {
  if (code === undefined || code === null || code === '') return undefined
  return codeLists({ compId: compId || userInfo().compId, constCode })?.find(({ parameterKey }) => String(parameterKey) === String(code))
}

/** Whether the list of the user's company has entries. False until the list has loaded. */
export const hasCodes = (constCode: CodeList): boolean => !!codeLists({ compId: userInfo().compId, constCode })?.length
