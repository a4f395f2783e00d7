import { createPinia } from 'pinia'
import { createApp } from 'vue'
import 'vant/lib/index.css'
import './common/css/base.css'
import App from './App.vue'
// The login screen is part of this bundle. The router loads the others.
import './components/login/screens'
import { watchDevice } from './device'
import { setLanguage } from './lang'
import { registerOfflineWorker } from './platform/offline'
import { prefetchScreens, router, toLogin } from './router'
import { installDateFormat } from './utils/dateFormat'
import { detectInitialLanguage } from './utils/deviceLanguage'
import { deviceStore } from './utils/deviceStore'
import { onLoginRequired } from './utils/request'

/**
 * Don't use top-level `await` instead of this function. Lazy-loaded screens import from this entry module, and
 * `router.isReady()` waits for the first screen: the two would wait for each other.
 */
async function start(): Promise<void> {
  installDateFormat()
  await deviceStore.open()
  setLanguage(detectInitialLanguage())
  onLoginRequired(toLogin)

  const app = createApp(App)
  app.use(createPinia()).use(router)
  watchDevice()
  // Mount the application even if the first screen can't be opened. `router.onError` then tries again.
  await router.isReady().catch(() => {})
  app.mount('#app')
  setTimeout(() => prefetchScreens().then(registerOfflineWorker), 500)
}

void start()
