import { deviceStore } from '@/utils/deviceStore'

/** Whether a newer version has been offered. Versions are compared as texts, so 1.1.10 counts as older than 1.1.9. */
export function hasAppUpdate(): boolean {
  const installed = deviceStore.get('appVersion')
  const offered = deviceStore.get('cancelInstallAppVersion')
  return installed !== null && offered !== null && offered > installed
}
