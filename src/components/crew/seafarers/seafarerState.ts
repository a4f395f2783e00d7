import { askedOnce } from '@/api/askedOnce'
import type { Data } from '@/api/call'
import { bilingual, ownCompany } from '@/api/optionList'
import { enumsGetEnumsList } from '@/api/shared'

const states = askedOnce<Data[]>(enumsGetEnumsList)
const name = bilingual('enumValue', 'enumEnValue')

/** What the company calls a seafarer's state: on board, on leave, and so on. */
export function seafarerState({ statusKey }: Data): unknown {
  if (!statusKey) return undefined
  const found = states({ ...ownCompany(), enumCode: 'SEAFARER_STATUS' })?.find(({ enumKey }) => enumKey === statusKey)
  return found && name(found)
}
