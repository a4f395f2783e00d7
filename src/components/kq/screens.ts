export { default as KQWebPage } from './KQWebPage.vue'
