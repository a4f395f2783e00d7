import L, { type Point, type TooltipOptions } from 'leaflet'

/**
 * A permanent tooltip to the right of its marker or above it. CSS alone positions it: Leaflet would measure each
 * tooltip, so that the browser would have to compute the page layout again for every ship.
 */
export class Label extends L.Tooltip {
  constructor(content: string, options: TooltipOptions) {
    super({ ...options, permanent: true })
    this.setContent(content)
  }

  _setPosition(position: Point): void {
    const { x, y } = position.add(L.point(this.options.offset!))
    const alignment = this.options.direction === 'top' ? '-50%, -100%' : '0, -50%'
    this.getElement()!.style.transform = `translate(${x}px, ${y}px) translate(${alignment})`
  }
}
