/*
 * Holds filters that maintenance lists share, so that the field names and labels stay the same
 * between them. `manager`, `workWay` and `level` are functions because lists start them
 * differently: one passes its own `initial`, another passes nothing and leaves `start` undefined.
 */
import {
  deviceLevelOptions,
  maintainShipOptions,
  maintainShipOptionsWithoutAll,
  shipRoleOptions,
  workWayOptions,
} from '@/api/maintain'
import { chips, dateRange, departments, firstShip, type Fields } from '@/shared/lists/filters'

export const shipMenu = firstShip(maintainShipOptions)
export const oneShip = firstShip(maintainShipOptionsWithoutAll)

interface Start {
  initial: Fields
}

export const department = departments('wb.plan.deptName')
export const manager = (start?: Start) => chips('deviceManagerId', 'wb.plan.deviceManager', shipRoleOptions, start)
export const workWay = (start?: Start) => chips('workWayKey', 'wb.plan.workWay', workWayOptions, start)
export const level = (start?: Start) =>
  chips('deviceLevelFlag', 'bj.deviceManagement.deviceLevelFlag', deviceLevelOptions, start)

/**
 * The two times stretch the range from the first second of a day to the last, and each begins with
 * the space that parts it from a date.
 */
export const plannedFor = dateRange('startDate', 'endDate', 'wb.plan.planDate', { times: [' 00:00:00', ' 23:59:59'] })
