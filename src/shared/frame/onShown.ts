import { onActivated, onDeactivated, onMounted } from 'vue'

/** Runs each time the screen around a component is shown, the first time included. */
export function onShown(show: () => void): void {
  let shown = false
  const showOnce = () => {
    if (shown) return
    shown = true
    show()
  }
  onMounted(showOnce)
  onActivated(showOnce)
  onDeactivated(() => (shown = false))
}
