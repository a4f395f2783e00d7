import { ref } from 'vue'

const currentDate = () => new Date().toDateString()
const date = ref(currentDate())

/** The present date and time. What is drawn, computed or watched with it is renewed when the date changes. */
export function today(): Date {
  void date.value
  return new Date()
}

/** Waits for events instead of a timer, because a phone stops the timers of a page that isn't looked at. */
export function watchDate(): void {
  const update = () => void (date.value = currentDate())
  // A page that stays in sight past midnight is renewed at the next tap, before the tapped button reacts.
  for (const event of ['visibilitychange', 'focus', 'click']) window.addEventListener(event, update, true)
}
