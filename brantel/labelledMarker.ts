import type { LeafletEvent } from 'leaflet'
import { RotatedMarker } from './rotatedMarker'

/** A marker whose label opens only if `labelIsOpen` is set. Leaflet would open every label when its marker is added. */
export class LabelledMarker extends RotatedMarker {
  labelIsOpen = false

  /** If the user is dragging the map, Leaflet calls this again afterwards. `labelIsOpen` may have changed by then. */
  _openTooltip(event: LeafletEvent): void {
    if (event.type !== 'add' || this.labelIsOpen) super._openTooltip(event)
  }

  showLabel(isOpen: boolean): void {
    this.labelIsOpen = isOpen
    if (isOpen) this.openTooltip()
    else this.closeTooltip()
  }
}
