/**
 * The phone's native functions. On the phone, its runtime provides them as `window.velmoraRuntime`. In a browser,
 * `browser` replaces them as far as possible.
 */
interface PhoneRuntime {
  quit(): void
  setWebViewHeight(height: number): void
  /** Calls the handler at each press of the hardware back key. The swipe-back gesture stays off. */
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
  toast: showToast,
  // `async`, because over http `navigator.clipboard` is undefined: the call then rejects instead of throwing.
  copyText: async (text) => navigator.clipboard.writeText(text),
}

export const phone = new Proxy(browser, {
  get: (_, name: keyof PhoneRuntime) => {
    const runtime = window.velmoraRuntime
    return runtime?.[name]?.bind(runtime) ?? browser[name]
  },
})

function showToast(text: string): void {
  const toast = document.createElement('div')
  toast.className = 'phone-toast'
  toast.setAttribute('role', 'status')
  toast.textContent = text
  document.body.append(toast)
  setTimeout(() => toast.remove(), 1000)
}
