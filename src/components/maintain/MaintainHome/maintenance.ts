/*
 * Builds the maintenance menu in a single call. In the first four rows the title key and the
 * second string match the title and export name of a list in this program, down to the spelling
 * `maintenanceReprot`.
 */
import { menu } from '@/shared/menus/menu'

export const maintenance = menu({
  title: 'route.maintenance',
  cells: [
    ['route.maintenancePlanList', 'maintenancePlan', 'MaintainWorkOrderPlan-View', { icon: 'log' }],
    ['route.maintenanceReportList', 'maintenanceReprot', 'MaintainWorkOrderReport-View', { icon: 'forms' }],
    ['route.historicalReportList', 'maintenanceHistory', 'MaintainWorkOrderHistory-View', { icon: 'book' }],
    ['route.inspectionReport', 'checkReport', 'CheckedReport-View', { icon: 'shield' }],
    ['route.equipmentTimer', 'maintenanceTimer', 'DeviceTimerInfo-Review', { icon: 'gear' }],
  ],
})
