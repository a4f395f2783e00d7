import type { TileErrorEvent, TileLayer } from 'leaflet'

const [firstPause, longestPause] = [5000, 60_000]

/**
 * Requests failed tiles again while they are on the map. The pauses become longer, because a tile may also be missing
 * on the server.
 */
export function retryFailedTiles<Layer extends TileLayer>(layer: Layer): Layer {
  const pauses = new WeakMap<HTMLElement, number>()
  const waiting = new WeakSet<HTMLElement>()
  return layer.on('tileerror', ({ tile, coords }: TileErrorEvent) => {
    // If the image for failed tiles can't be loaded either, Leaflet reports the same tile twice.
    if (waiting.has(tile)) return
    waiting.add(tile)
    const pause = pauses.get(tile) ?? firstPause
    pauses.set(tile, Math.min(2 * pause, longestPause))
    const url = layer.getTileUrl(coords)
    setTimeout(() => {
      waiting.delete(tile)
      if (tile.isConnected) tile.src = url
    }, pause)
  })
}
