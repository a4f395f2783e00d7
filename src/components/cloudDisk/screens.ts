export { default as CloudDiskImg } from './CloudDiskImg.vue'
export { default as CloudDiskList } from './CloudDiskList.vue'
export { default as CloudDiskMove } from './CloudDiskMove.vue'
export { default as CloudDiskTransmission } from './CloudDiskTransmission.vue'
