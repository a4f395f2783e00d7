import { oilNameOptions } from '@/api/energy'
import { optionsOf } from '@/shared/lists/filters'
import { userInfo } from '@/utils/session'

/** The oils of the ship that is chosen in the filters, or of all ships. */
export const shipOils = optionsOf('vesselId', (vesselId) => oilNameOptions(userInfo().compId, vesselId))
