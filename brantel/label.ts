import L, { type Point, type TooltipOptions } from 'leaflet'

/**
 * A label that stays open, to the right of its marker or above it. It is placed by style alone:
 * the platform measures each of its own, and a fleet of them would lay the page out anew for every ship.
 */
export class Label extends L.Tooltip {
  constructor(content: string, options: TooltipOptions) {
    super({ ...options, permanent: true })
    this.setContent(content)
  }

  _setPosition(place: Point): void {
    const { x, y } = place.add(L.point(this.options.offset!))
    const own = this.options.direction === 'top' ? '-50%, -100%' : '0, -50%'
    this.getElement()!.style.transform = `translate(${x}px, ${y}px) translate(${own})`
  }
}
