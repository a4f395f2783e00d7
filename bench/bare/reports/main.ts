import 'vant/lib/index.css'
import { createApp, h } from 'vue'
import { createRouter, createWebHashHistory, RouterView } from 'vue-router'
import '../../../src/common/css/base.css'
import './reports.css'
import ReportList from './ReportList.vue'
import ReportMenu from './ReportMenu.vue'
import ReportPage from './ReportPage.vue'

// The dynamic reports as somebody would write them who has only these three screens to write.
const router = createRouter({
  history: createWebHashHistory(),
  routes: [
    { path: '/', component: ReportMenu },
    { path: '/list', component: ReportList },
    { path: '/report', component: ReportPage },
  ],
})

createApp(() => h(RouterView))
  .use(router)
  .mount('#app')
