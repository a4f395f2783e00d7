export { default as generalNoData } from '@/shared/frame/NoDataAvailable.vue'
