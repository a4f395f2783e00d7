import L from 'leaflet'

/** A marker whose icon can be rotated around its anchor. */
export class RotatedMarker extends L.Marker {
  setRotationAngle(degrees: number): this {
    this.options.rotationAngle = degrees
    return this.update()
  }

  _initIcon(): void {
    super._initIcon()
    const { iconAnchor } = this.options.icon!.options
    if (!iconAnchor) return
    const { x, y } = L.point(iconAnchor)
    this._icon!.style.transformOrigin = `${x}px ${y}px`
  }

  _setPos(position: L.Point): void {
    super._setPos(position)
    if (!this._icon) return
    const { x, y } = position
    const { rotationAngle = 0 } = this.options
    // Leaflet uses `translate3d`, which gives every icon a compositing layer of its own and slows the map down.
    this._icon.style.transform = `translate(${x}px, ${y}px) rotate(${rotationAngle}deg)`
  }
}
