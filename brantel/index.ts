import { installDates } from './dates'
import type { Brantel } from './qv'

installDates()

const address = new URL((document.currentScript as HTMLScriptElement).src)
let loading: Promise<void> | undefined

/** Fetches the map part of the same version from beside this script; it puts the complete `Qv` in the place of this one. */
function load(): Promise<void> {
  loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = new URL(`brantel-map.js${address.search}`, address).href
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
