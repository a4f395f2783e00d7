import { nextTick, ref, type Ref } from 'vue'

const maxZoom = 3

const distanceOf = ([a, b]: TouchList) => Math.hypot(a!.clientX - b!.clientX, a!.clientY - b!.clientY)

/** Zooms pages inside their scroll container. A tap doubles or resets their size, a pinch sets any size. */
export function useZoom(pages: Readonly<Ref<HTMLElement | null>>) {
  /** The width of a page, as a multiple of the screen's. */
  const zoom = ref(1)
  let pinchStart = { distance: 0, zoom: 1 }

  /** Scrolls too, so that the point at x and y stays where it is. */
  async function zoomTo(size: number, x: number, y: number): Promise<void> {
    const { left, top } = pages.value!.getBoundingClientRect()
    const before = zoom.value
    zoom.value = Math.min(Math.max(size, 1), maxZoom)
    await nextTick()
    const growth = zoom.value / before - 1
    pages.value!.parentElement!.scrollBy((x - left) * growth, (y - top) * growth)
  }

  const listeners = {
    click: ({ clientX, clientY }: MouseEvent) => void zoomTo(zoom.value > 1 ? 1 : 2, clientX, clientY),
    touchstart({ touches }: TouchEvent) {
      if (touches.length === 2) pinchStart = { distance: distanceOf(touches), zoom: zoom.value }
    },
    touchmove(event: TouchEvent) {
      const { touches } = event
      if (touches.length !== 2) return
      // Otherwise the browser also scrolls the pages.
      event.preventDefault()
      const [a, b] = touches
      const x = (a!.clientX + b!.clientX) / 2
      const y = (a!.clientY + b!.clientY) / 2
      void zoomTo((pinchStart.zoom * distanceOf(touches)) / pinchStart.distance, x, y)
    },
  }
  return { zoom, listeners }
}
