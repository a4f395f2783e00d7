import { deviceStore } from '@/utils/deviceStore'

/** Whether a later version than the installed one has been offered; versions compare as texts. */
export function hasAppUpdate(): boolean {
  const installed = deviceStore.get('appVersion')
  const offered = deviceStore.get('cancelInstallAppVersion')
  return installed !== null && offered !== null && offered > installed
}
