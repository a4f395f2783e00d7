import { installDates } from './dates'
import type { Brantel } from './qv'

installDates()

const address = (document.currentScript as HTMLScriptElement).src
let loading: Promise<void> | undefined

/** Fetches the map part from beside this script; it puts the complete `Qv` in the place of this one. */
function load(): Promise<void> {
  loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = new URL('brantel-map.js', address).href
    script.onload = () => resolve()
    script.onerror = () => {
      loading = undefined
      reject(new Error('The map could not be fetched.'))
    }
    document.head.append(script)
  })
  return loading
}

window.Qv = { load } as Brantel
