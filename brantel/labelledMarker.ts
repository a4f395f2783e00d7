import type { LeafletEvent } from 'leaflet'
import { RotatedMarker } from './rotatedMarker'

/** A marker whose label is open only when told so; the platform opens each that comes onto a map. */
export class LabelledMarker extends RotatedMarker {
  labelIsOpen = false

  /** While the map is being dragged, the platform puts this off: what counts is how things stand then. */
  _openTooltip(event: LeafletEvent): void {
    if (event.type !== 'add' || this.labelIsOpen) super._openTooltip(event)
  }

  showLabel(isOpen: boolean): void {
    this.labelIsOpen = isOpen
    if (isOpen) this.openTooltip()
    else this.closeTooltip()
  }
}
