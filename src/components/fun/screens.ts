export { default as Fun } from './Fun.vue'
