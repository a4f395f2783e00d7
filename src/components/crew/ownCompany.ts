import type { PickerOption } from '@/api/optionList'
import { userInfo } from '@/utils/session'

/** Options that a company sets for itself, for the user's own. */
export const ofOwnCompany = (options: (compId: string) => PickerOption[]) => () => options(userInfo().compId ?? '')
