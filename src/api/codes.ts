import { isCode } from '@/utils/isCode'
import { userInfo } from '@/utils/session'
import { cachedCall } from './cachedCall'
import { listOf, type Data } from './call'
import { parameterCompanyParameterTenant } from './shared'

/** Lists of codes for which each company has its own names. */
export type CodeList = 'APPL_TYPE' | 'OPEN_PARITY_WAY' | 'CURRENCY' | 'SETTLEMENT_FLAG' | 'INVOICE_FLAG'

const codeLists = cachedCall(parameterCompanyParameterTenant)

/** A company's list of codes; by default that of the user's company. Empty until it has loaded. */
const codesOf = (constCode: CodeList, compId?: string | null) =>
  listOf(codeLists({ compId: compId || userInfo().compId, constCode }))

/** The entry of a code in a company's list, with its names in `parameterValue` and `parameterValueEn`. */
export function codeRow(constCode: CodeList, code: unknown, compId?: string | null): Data | undefined {
  if (code === undefined || code === null || code === '') return undefined
  return codesOf(constCode, compId).find(({ parameterKey }) => isCode(parameterKey, String(code)))
}

/** Whether a company's list has entries. False until it has loaded. */
export const hasCodes = (constCode: CodeList, compId?: string | null): boolean => codesOf(constCode, compId).length > 0
