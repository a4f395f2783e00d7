import { listOf, type Data } from '@/api/call'
import { localized } from '@/lang'
import { user } from '@/utils/session'

/** The certificate only contains the ship's Chinese name, so the English one comes from the user's ships. */
export const shipName = ({ vesselId, vesselName }: Data) =>
  localized('vesselName')(listOf(user().vessels).find((ship) => String(ship.vesselId) === String(vesselId)) ?? { vesselName })
