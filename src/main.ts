import { createPinia } from 'pinia'
import { createApp } from 'vue'
import 'vant/lib/index.css'
import './common/css/base.css'
import App from './App.vue'
// The first screen comes with the start-up; the router fetches the others.
import './components/login/screens'
import { watchDevice } from './device'
import { detectInitialLanguage, setLanguage } from './lang'
import { registerOfflineWorker } from './platform/offline'
import { prefetchScreens, router, toLogin } from './router'
import { installDateFormat } from './utils/dateFormat'
import { deviceStore } from './utils/deviceStore'
import { connectRequests } from './utils/request'

/** A function, since screens import from this bundle: they would wait forever for a module that waits for them. */
async function start(): Promise<void> {
  installDateFormat()
  await deviceStore.open()
  setLanguage(detectInitialLanguage())
  connectRequests(toLogin)

  const app = createApp(App)
  app.use(createPinia()).use(router)
  watchDevice()
  // A first screen that is refused or can't be fetched still needs the application around it.
  await router.isReady().catch(() => {})
  app.mount('#app')
  setTimeout(() => prefetchScreens().then(registerOfflineWorker), 500)
}

void start()
