import { ref } from 'vue'

const currentDate = () => new Date().toDateString()
const date = ref(currentDate())

/** The present date and time. What is drawn, computed or watched with it is renewed when the date changes. */
export function today(): Date {
  void date.value
  return new Date()
}

/** A timer would not do, because a phone stops the timers of a page that isn't looked at. */
export function watchDate(): void {
  const update = () => void (date.value = currentDate())
  // A page that stays in sight past midnight hears of it at the next tap, before what was tapped does.
  for (const event of ['visibilitychange', 'focus', 'click']) window.addEventListener(event, update, true)
}
