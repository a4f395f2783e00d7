export { default as Task } from './Task.vue'
