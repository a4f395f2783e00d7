import { onBeforeRouteLeave, useRoute, useRouter } from 'vue-router'
import { markOutdated } from '@/router/keptScreens'
import { returnTo, stepBack } from '@/router/navigation'
import { deviceStore } from '@/utils/deviceStore'

/** Returns a function that leaves a survey form: for the certificate list if it was opened there, else a step back. */
export function useBackFromSurvey(): () => Promise<void> {
  const { isCertList } = useRoute().query
  const router = useRouter()
  onBeforeRouteLeave(() => {
    // Make the certificate reload and show its surveys tab.
    deviceStore.set('cert-detail-active', '1')
    markOutdated('CertDetail')
  })
  return () => (isCertList ? returnTo(router, { name: 'CertList' }) : stepBack(router))
}
