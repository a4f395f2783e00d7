/**
 * What the application asks of the phone it runs on. Inside the phone's runtime `window.velmoraRuntime`
 * answers; in a browser each request is met as well as a browser can, and has no effect where it can't.
 */
interface PhoneRuntime {
  quit(): void
  setWebViewHeight(height: number): void
  /** Calls the handler on every press of the hardware back key; the swipe-back gesture stays off. */
  onBackKey(handler: () => void): void
  toast(text: string): void
  copyText(text: string): void | Promise<void>
}

declare global {
  interface Window {
    velmoraRuntime?: Partial<PhoneRuntime>
  }
}

const browser: PhoneRuntime = {
  quit: () => window.close(),
  setWebViewHeight: () => {},
  onBackKey: () => {},
  toast: showBriefly,
  // A browser lends its clipboard only to a page that came over https.
  copyText: async (text) => navigator.clipboard.writeText(text),
}

export const phone = new Proxy(browser, {
  get: (_, request: keyof PhoneRuntime) => {
    const runtime = window.velmoraRuntime
    return runtime?.[request]?.bind(runtime) ?? browser[request]
  },
})

function showBriefly(text: string): void {
  const note = document.createElement('div')
  note.className = 'phone-toast'
  note.setAttribute('role', 'status')
  note.textContent = text
  document.body.append(note)
  setTimeout(() => note.remove(), 1000)
}
