export { newsList } from './newsList'
export { default as newsShow } from './newsShow.vue'
