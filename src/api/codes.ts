import { isCode } from '@/utils/isCode'
import { userInfo } from '@/utils/session'
import { cachedCall } from './cachedCall'
import { listOf, type Data } from './call'
import { parameterCompanyParameterTenant } from './shared'

/** Lists of codes for which each company has its own names. */
export type CodeList = 'APPL_TYPE' | 'OPEN_PARITY_WAY' | 'CURRENCY' | 'SETTLEMENT_FLAG' | 'INVOICE_FLAG'

const codeLists = cachedCall(async (query) => ({ data: listOf((await parameterCompanyParameterTenant(query)).data) }))

/**
 * A company's list of codes, or that of the user's company if the server answers that the company has none. Empty until
 * it has loaded.
 */
function codesOf(constCode: CodeList, compId?: string | null): Data[] {
  const ofUser = { compId: userInfo().compId, constCode }
  const codes = codeLists({ compId: compId || ofUser.compId, constCode })
  return (codes?.length === 0 ? codeLists(ofUser) : codes) ?? []
}

/** The entry of a code in a company's list, with its names in `parameterValue` and `parameterValueEn`. */
export function codeRow(constCode: CodeList, code: unknown, compId?: string | null): Data | undefined {
  if (code === undefined || code === null || code === '') return undefined
  return codesOf(constCode, compId).find(({ parameterKey }) => isCode(parameterKey, String(code)))
}

/** Whether a company's list has entries. False until it has loaded. */
export const hasCodes = (constCode: CodeList, compId?: string | null): boolean => codesOf(constCode, compId).length > 0
