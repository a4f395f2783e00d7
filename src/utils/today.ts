import { ref } from 'vue'

const currentDate = () => new Date().toDateString()
const date = ref(currentDate())

/** The current date and time. Components, computed values and watchers that use it update when the date changes. */
export function today(): Date {
  void date.value
  return new Date()
}

/** Uses events instead of a timer, because phones stop the timers of a hidden page. */
export function watchDate(): void {
  const update = () => void (date.value = currentDate())
  // A page that stays visible past midnight updates at the next tap, before the tapped button handles it.
  for (const event of ['visibilitychange', 'focus', 'click']) window.addEventListener(event, update, true)
}
