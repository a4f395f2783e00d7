import { onActivated, onDeactivated } from 'vue'

/**
 * Runs at once, and again each time the kept screen around a component comes back. What it asks of the server
 * is on its way while the screen is drawn.
 */
export function onShown(show: () => void): void {
  let shown = true
  show()
  onActivated(() => {
    if (!shown) show()
    shown = true
  })
  onDeactivated(() => (shown = false))
}
