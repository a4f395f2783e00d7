export { default as Home } from './Home.vue'
export { default as Message } from './Message.vue'
