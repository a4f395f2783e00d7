import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { ownCompany } from '@/api/optionList'
import { enumsGetEnumsList } from '@/api/shared'
import { localized } from '@/lang'

const states = cachedCall<Data[]>(enumsGetEnumsList)
const name = localized('enumValue', 'enumEnValue')

/** What the company calls a seafarer's state: on board, on leave, and so on. */
export function seafarerState({ statusKey }: Data): unknown {
  if (!statusKey) return undefined
  const found = states({ ...ownCompany(), enumCode: 'SEAFARER_STATUS' })?.find(({ enumKey }) => enumKey === statusKey)
  return found && name(found)
}
