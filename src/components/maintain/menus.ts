/*
 * Defines the menu of the maintenance section, whose entries each name the screen they open. The
 * value 'maintenanceReprot' matches the export in maintenanceReport.ts letter by letter, so a new
 * name has to be changed in both.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

export const maintenance = menuScreen({
  title: 'route.maintenance',
  cells: [
    { title: 'route.maintenancePlanList', opens: 'maintenancePlan', key: 'MaintainWorkOrderPlan-View', icon: 'log' },
    { title: 'route.maintenanceReportList', opens: 'maintenanceReprot', key: 'MaintainWorkOrderReport-View', icon: 'forms' },
    { title: 'route.historicalReportList', opens: 'maintenanceHistory', key: 'MaintainWorkOrderHistory-View', icon: 'book' },
    { title: 'route.inspectionReport', opens: 'checkReport', key: 'CheckedReport-View', icon: 'shield' },
    { title: 'route.equipmentTimer', opens: 'maintenanceTimer', key: 'DeviceTimerInfo-Review', icon: 'gear' },
  ],
})
