import { onActivated, onDeactivated } from 'vue'

/** Calls `show` each time the screen is shown; the first time during setup, so that requests start early. */
export function onShown(show: () => void): void {
  let shown = true
  show()
  onActivated(() => {
    if (!shown) show()
    shown = true
  })
  onDeactivated(() => (shown = false))
}
