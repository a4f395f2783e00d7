import { deviceStore } from '@/utils/deviceStore'

/** Whether a newer version has been offered. Their numbers are compared, so 1.1.10 is newer than 1.1.9. */
export function hasAppUpdate(): boolean {
  const installed = deviceStore.get('appVersion')
  const offered = deviceStore.get('cancelInstallAppVersion')
  return installed !== null && offered !== null && offered.localeCompare(installed, 'en', { numeric: true }) > 0
}
