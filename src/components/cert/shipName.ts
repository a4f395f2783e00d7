import { listOf, type Data } from '@/api/call'
import { localized } from '@/lang'
import { user } from '@/utils/session'

/** The certificate only contains the ship's Chinese name, so the English one comes from the user's ships. */
export function shipName({ vesselId, vesselName }: Data) {
  const ship = listOf(user().vessels).find((ship) => String(ship.vesselId) === String(vesselId))
  return localized('vesselName')(ship ?? { vesselName })
}
