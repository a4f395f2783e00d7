import type { IconOptions } from 'leaflet'
import atRest from './pictures/at-rest.png?inline'
import moving from './pictures/moving.png?inline'
import { reportedSpeed } from './reportedSpeed'
import type { ShipPosition } from './shipData'

export const movingShip: IconOptions = {
  iconUrl: moving,
  iconSize: [32, 32],
  iconAnchor: [16, 16],
  popupAnchor: [0, 0],
  shadowSize: [0, 0],
  shadowAnchor: [0, 0],
}

export const shipAtRest: IconOptions = { iconUrl: atRest, iconSize: [26, 26], iconAnchor: [13, 13], shadowSize: [0, 0] }

/** Above 3 knots a ship is moving, whatever status it reports. Between 0.3 and 3 knots its status decides. */
export function isMoving({ speed, nav_status: status }: ShipPosition): boolean {
  const knots = reportedSpeed(speed)
  return knots > 3 || (knots > 0.3 && (!status || String(status) === '1'))
}
