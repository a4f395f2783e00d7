import 'vant/lib/index.css'
import { createApp, h } from 'vue'
import { createRouter, createWebHashHistory, RouterView } from 'vue-router'
import '../../../src/common/css/base.css'
import './reports.css'
import ReportList from './ReportList.vue'
import ReportMenu from './ReportMenu.vue'
import ReportPage from './ReportPage.vue'

// The report screens as they would be written for an application that has no others.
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
