import { onBeforeRouteLeave, useRoute, useRouter } from 'vue-router'
import { t } from '@/lang'
import { markOutdated } from '@/router/keptScreens'
import { returnTo, stepBack } from '@/router/navigation'
import { deviceStore } from '@/utils/deviceStore'
import { alert } from '@/utils/dialogs'

/**
 * Returns a function that leaves a survey form: for the certificate list if it was opened there, else a step back. If
 * the certificate has been renewed, the user may come back to the old version, where he would miss the new survey.
 */
export function useBackFromSurvey(): (isRenewed?: boolean) => Promise<void> {
  const { isCertList } = useRoute().query
  const router = useRouter()
  onBeforeRouteLeave(() => {
    // Make the certificate reload and show its surveys tab.
    deviceStore.set('cert-detail-active', '1')
    markOutdated('CertDetail')
  })
  return async (isRenewed) => {
    await (isCertList ? returnTo(router, { name: 'CertList' }) : stepBack(router))
    if (isRenewed) void alert(t('showMessage.savedToRenewed'))
  }
}
