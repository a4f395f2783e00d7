import { phone } from '@/platform/bridge'
import { useAppStore, type FunMenuEntry } from '@/store/app'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import { reloadIfReplaced, reloadWhenFinished } from '@/utils/reload'
import { leaveEndedSession } from '@/utils/request'
import { watchDate } from '@/utils/today'
import { hasUnfinishedWork } from '@/utils/unfinished'

/** What the application does about its page: the connection, the keyboard, being hidden. */
export function watchDevice(): void {
  keepClickCounts()
  followOtherPages()
  keepHeightWhileTyping()
  tapByKey()
  watchDate()
  window.addEventListener('beforeunload', askBeforeLoss)
  // The build tool reports each file that an import can't load.
  window.addEventListener('vite:preloadError', reloadIfReplaced)
  // The connection may have come or gone while the page was closed.
  writeRecord('isOnline', navigator.onLine)
  window.addEventListener('offline', () => writeRecord('isOnline', false))
  window.addEventListener('online', () => {
    writeRecord('isOnline', true)
    // Every screen starts afresh with the connection.
    void reloadWhenFinished()
  })
}

/** A pull at the top of a page is enough to load it afresh. */
function askBeforeLoss(event: BeforeUnloadEvent): void {
  if (hasUnfinishedWork()) event.preventDefault()
}

/** Other pages change the stored records. A page that was asleep or in the browser's history has heard of nothing. */
function followOtherPages(): void {
  async function follow(): Promise<void> {
    await leaveEndedSession()
    await deviceStore.open()
  }
  window.addEventListener('storage', follow)
  window.addEventListener('pageshow', follow)
  // A page that is being reloaded is hidden first. It has to keep its session, for the new one to say what has happened.
  document.addEventListener('visibilitychange', () => document.hidden || follow())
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

/** Cards, and the cells, tabs and menus of the interface kit, take the focus: the keys do there what a finger does. */
function tapByKey(): void {
  window.addEventListener('keydown', ({ key, target }) => {
    const focused = target as HTMLElement
    if (key === 'Enter' && focused.matches('[role][tabindex]:not([role=dialog], [role=tabpanel])')) focused.click()
    if (!focused.matches('[role=tab], [role=menuitem]')) return
    // Only the chosen one is reached otherwise.
    const next = /Right|Down/.test(key) ? focused.nextElementSibling : /Left|Up/.test(key) ? focused.previousElementSibling : null
    ;(next as HTMLElement | null)?.focus()
  })
}

/** The keyboard shrinks the web view; the phone is asked to give it back its height. */
function keepHeightWhileTyping(): void {
  const startHeight = window.innerHeight
  const isTyping = () => !!document.activeElement?.matches('input, textarea')
  window.addEventListener('resize', () => {
    if (window.innerHeight < startHeight && isTyping()) phone.setWebViewHeight(startHeight)
  })
}
