/*
 * Puts a small `window.Qv` in place whose `load` fetches the full library on demand.
 */
import { installDates } from './dates'
import type { Brantel } from './qv'

installDates()

/**
 * `currentScript` is set only while the script first runs, so `load` couldn't read it later.
 */
const address = new URL((document.currentScript as HTMLScriptElement).src)
let loading: Promise<void> | undefined

/** Loads `brantel-map.js` of the same version, which replaces `window.Qv` with the complete library. */
function load(): Promise<void> {
  loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = new URL(`brantel-map.js${address.search}`, address).href
    script.onload = () => resolve()
    script.onerror = () => {
      // Lets a later call try again.
      loading = undefined
      reject(new Error('The map could not be fetched.'))
    }
    document.head.append(script)
  })
  return loading
}

window.Qv = { load } as Brantel
