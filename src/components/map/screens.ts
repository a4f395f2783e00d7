import { defineAsyncComponent } from 'vue'
import MapPlaceholder from './MapPlaceholder.vue'

/** Most of the map library loads with this screen. Before that, `Qv` has only the function `load()`. */
export const Mapview = defineAsyncComponent({
  loader: async () => (await Promise.all([import('./Mapview.vue'), Qv.load()]))[0],
  loadingComponent: MapPlaceholder,
  errorComponent: MapPlaceholder,
})
export { default as ShipDetail } from './ShipDetail.vue'
