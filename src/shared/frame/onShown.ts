import { onActivated, onDeactivated } from 'vue'

/** Calls `show` each time the screen is shown. The first time is during setup, so that requests start before rendering. */
export function onShown(show: () => void): void {
  let shown = true
  show()
  onActivated(() => {
    if (!shown) show()
    shown = true
  })
  onDeactivated(() => (shown = false))
}
