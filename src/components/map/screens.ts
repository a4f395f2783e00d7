import { defineAsyncComponent } from 'vue'
import MapPlaceholder from './MapPlaceholder.vue'

/** The map library's larger part comes with the screen: from then on `Qv` is complete and answers at once. */
export const Mapview = defineAsyncComponent({
  loader: async () => (await Promise.all([import('./Mapview.vue'), Qv.load()]))[0],
  loadingComponent: MapPlaceholder,
  errorComponent: MapPlaceholder,
})
export { default as ShipDetail } from './ShipDetail.vue'
