import { cachedCall } from '@/api/cachedCall'
import { listOf, type Data } from '@/api/call'
import { companyParams } from '@/api/optionList'
import { enumsGetEnumsList } from '@/api/shared'
import { localized } from '@/lang'

const states = cachedCall(enumsGetEnumsList)
const name = localized('enumValue', 'enumEnValue')

/** A seafarer's status, such as on board or on leave, in the company's own words. */
export function seafarerState({ statusKey }: Data): unknown {
  if (!statusKey) return undefined
  const state = listOf(states({ ...companyParams(), enumCode: 'SEAFARER_STATUS' })).find(({ enumKey }) => enumKey === statusKey)
  return state && name(state)
}
