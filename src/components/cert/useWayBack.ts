import { onBeforeRouteLeave, useRoute, useRouter } from 'vue-router'
import { markOutdated } from '@/router/keptScreens'
import { returnTo, stepBack } from '@/router/navigation'
import { deviceStore } from '@/utils/deviceStore'

/** The way out of a survey's form: to the list if it was opened there, else one step back. */
export function useWayBack(): () => Promise<void> {
  const { isCertList } = useRoute().query
  const router = useRouter()
  onBeforeRouteLeave(() => {
    // The certificate that is opened next shows its surveys first, as they are then.
    deviceStore.set('cert-detail-active', '1')
    markOutdated('CertDetail')
  })
  return () => (isCertList ? returnTo(router, { name: 'CertList' }) : stepBack(router))
}
