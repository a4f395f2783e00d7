import { oilNameOptions } from '@/api/energy'
import { optionsOf } from '@/shared/lists/filters'
import { userInfo } from '@/utils/session'

/** The oils of the chosen ship, or of all. */
export const shipOils = optionsOf('vesselId', (vesselId) => oilNameOptions(userInfo().compId, vesselId))
