import { phone } from '@/platform/bridge'
import { useAppStore, type FunMenuEntry } from '@/store/app'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import { reloadIfReplaced, reloadWhenFinished } from '@/utils/reload'
import { leaveIfEndedElsewhere } from '@/utils/request'
import { watchDate } from '@/utils/today'
import { hasUnfinishedWork, startWork } from '@/utils/unfinished'

/** Reacts to events of the browser: connection, keyboard, hidden page, changes in other pages. */
export function watchDevice(): void {
  keepClickCounts()
  followOtherPages()
  keepHeightWhileTyping()
  tapByKey()
  watchFileChoosers()
  watchDate()
  window.addEventListener('beforeunload', confirmUnload)
  // Vite sends this event if an import can't load its file.
  window.addEventListener('vite:preloadError', reloadIfReplaced)
  // The stored value is from the last visit.
  writeRecord('isOnline', navigator.onLine)
  window.addEventListener('offline', () => writeRecord('isOnline', false))
  window.addEventListener('online', () => {
    writeRecord('isOnline', true)
    // After a time offline, every screen may show old data.
    void reloadWhenFinished()
  })
}

/** Asks before the user loses unfinished work, for instance when a pull at the top of the page reloads it. */
function confirmUnload(event: BeforeUnloadEvent): void {
  if (hasUnfinishedWork()) event.preventDefault()
}

/**
 * Another page may change the session. A page in the background may miss the `storage` event, so check again later.
 */
function followOtherPages(): void {
  async function update(): Promise<void> {
    await leaveIfEndedElsewhere()
    await deviceStore.open()
  }
  window.addEventListener('storage', update)
  window.addEventListener('pageshow', update)
  // Not while the page is hidden, as it is before a reload: the message that the session has ended would be lost.
  document.addEventListener('visibilitychange', () => document.hidden || update())
}

function keepClickCounts(): void {
  const app = useAppStore()
  const saved = readRecord<FunMenuEntry[]>('store')
  if (Array.isArray(saved)) app.funClickCount = saved
  window.addEventListener('pagehide', () => writeRecord('store', app.funClickCount))
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) writeRecord('store', app.funClickCount)
  })
}

/** Cards and Vant's cells, tabs and menus can have the focus, but react only to clicks. This makes the keys work. */
function tapByKey(): void {
  window.addEventListener('keydown', ({ key, target }) => {
    const focused = target as HTMLElement
    if (key === 'Enter' && focused.matches('[role][tabindex]:not([role=dialog], [role=tabpanel])')) focused.click()
    if (!focused.matches('[role=tab], [role=menuitem]')) return
    // The Tab key reaches only the selected tab.
    const next = /Right|Down/.test(key) ? focused.nextElementSibling : /Left|Up/.test(key) ? focused.previousElementSibling : null
    ;(next as HTMLElement | null)?.focus()
  })
}

/** An open file chooser counts as unfinished work, because a reload of the page would discard the chosen file. */
function watchFileChoosers(): void {
  let end = () => {}
  window.addEventListener('click', ({ target }) => {
    if ((target as HTMLInputElement).type === 'file') end = startWork()
  })
  // End the work a moment later, when the form has the file and counts as unsaved itself.
  for (const event of ['change', 'cancel']) window.addEventListener(event, () => setTimeout(end))
  // Chrome 111 and 112 don't report that the user has cancelled the choice.
  window.addEventListener('pointerdown', () => end())
}

/** The on-screen keyboard shrinks the web view. This restores its height. */
function keepHeightWhileTyping(): void {
  const startHeight = window.innerHeight
  const isTyping = () => !!document.activeElement?.matches('input, textarea')
  window.addEventListener('resize', () => {
    if (window.innerHeight < startHeight && isTyping()) phone.setWebViewHeight(startHeight)
  })
}
