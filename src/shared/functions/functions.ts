import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { FunMenuEntry } from '@/store/app'
import type { IconName } from './icons'

export interface FunctionEntry extends FunMenuEntry {
  icon: IconName
  routerName: RouteName
}

interface FunctionRow {
  ruleName: string
  title: MessageKey
  icon: IconName
  opens: RouteName
  businessType: string
}

const mainServices: readonly FunctionRow[] = [
  { ruleName: 'certificateManagement', title: 'funs.funCBZS', icon: 'certificate', opens: 'CertList', businessType: 'CERTIFICATE' },
  { ruleName: 'maintenanceManagement', title: 'funs.funWXBY', icon: 'wrench', opens: 'maintenance', businessType: 'MAINTAIN' },
  { ruleName: 'procurement', title: 'funs.funCGGL', icon: 'cart', opens: 'NavigationBar', businessType: 'PURCHASE' },
  { ruleName: 'spairManager', title: 'funs.funBJGL', icon: 'gear', opens: 'SparesMenu', businessType: 'SPAREPART' },
  { ruleName: 'financeManagement', title: 'funs.funWLGL', icon: 'box', opens: 'MaterialMenu', businessType: 'MATERIEL' },
  { ruleName: 'navigational', title: 'funs.funHHZL', icon: 'chart', opens: 'navigationalHome', businessType: 'NAVIGATION' },
  { ruleName: 'crewManagement', title: 'funs.funCYGL', icon: 'crew', opens: 'CrewHome', businessType: 'CREW' },
  { ruleName: 'repairManagement', title: 'route.shipRepairManagement', icon: 'dock', opens: 'repairHome', businessType: 'REPAIR' },
  { ruleName: 'ismManager', title: 'funs.funTXGL', icon: 'book', opens: 'systemHome', businessType: 'ISM' },
  { ruleName: 'otherManager', title: 'funs.funQTBB', icon: 'forms', opens: 'systemOther', businessType: 'ISM' },
  { ruleName: 'shipInspection', title: 'funs.funAQJC', icon: 'shield', opens: 'inspectionHome', businessType: 'SHIP' },
  { ruleName: 'defectTreatment', title: 'funs.funQXCL', icon: 'warning', opens: 'defectHome', businessType: 'SHIP1' },
  { ruleName: 'businessManagement', title: 'funs.funHXGL', icon: 'compass', opens: 'navigationMenu', businessType: 'MONITOR' },
  { ruleName: 'operationManagement', title: 'funs.funZYGL', icon: 'log', opens: 'jobMenu', businessType: 'MONITOR' },
  { ruleName: 'securityCosts', title: 'funs.funAQFY', icon: 'coin', opens: 'costMenu', businessType: 'MONITOR3' },
  { ruleName: 'oilManagement', title: 'funs.funYLGL', icon: 'drop', opens: 'oilMenu', businessType: 'OIL' },
  { ruleName: 'energyManagement', title: 'funs.funNXGL', icon: 'energy', opens: 'energyConsumptionManagementMenu', businessType: 'OIL1' },
  { ruleName: 'serviceManagement', title: 'funs.operationManagement', icon: 'ship', opens: 'operationMenu', businessType: 'OPERATION' },
]

const otherServices: readonly FunctionRow[] = [
  { ruleName: 'notice', title: 'route.informationTransfer', icon: 'megaphone', opens: 'noticeHome', businessType: 'CIRCULAR' },
  { ruleName: 'news', title: 'funs.funXW', icon: 'news', opens: 'newsList', businessType: 'none' },
  { ruleName: 'cloudDisk', title: 'funs.funZLGL', icon: 'cloud', opens: 'CloudDiskList', businessType: 'none' },
  { ruleName: 'serviceProvider', title: 'funs.funFWS', icon: 'shop', opens: 'serviceProviderList', businessType: 'SERVICER' },
]

/** Translates the titles already here, because the device stores the title that the user has tapped. */
const entriesOf = (rows: readonly FunctionRow[]): FunctionEntry[] =>
  rows.map(({ ruleName, title, icon, opens, businessType }) => ({
    ruleName,
    zhName: t(title),
    icon,
    routerName: opens,
    isShow: 1,
    businessType,
  }))

/** The function menu, group by group, in the current language. */
export const functionMenu = (): { title: MessageKey; entries: FunctionEntry[] }[] => [
  { title: 'funs.funAllServe', entries: entriesOf(mainServices) },
  { title: 'funs.funOtherServe', entries: entriesOf(otherServices) },
]

/** The icon of a business area in the function menu. */
export function iconOfArea(businessType: string): IconName {
  // Ship inspections have no entry in the menu.
  const area = businessType === 'INS' ? 'SHIP' : businessType
  return [...mainServices, ...otherServices].find((row) => row.businessType === area)?.icon ?? 'forms'
}

/** Fill up the home screen until the user has opened four functions. */
const defaultShortcuts: readonly (readonly [ruleName: string, title: MessageKey])[] = [
  ['maintenanceManagement', 'route.maintenance'],
  ['spairManager', 'route.spareParts'],
  ['crewManagement', 'shipInformation.Crew'],
]

/**
 * The four shortcuts of the home screen. `mostUsed` are the stored entries of the functions that the user opens most.
 * Only their `ruleName` and title are used, because an older version may have stored another screen or icon.
 */
export function shortcuts(mostUsed: readonly FunMenuEntry[]): FunctionEntry[] {
  const all = entriesOf([...mainServices, ...otherServices])
  const entriesWith = (ruleName: string) => all.filter((entry) => entry.ruleName === ruleName)
  return [
    ...mostUsed.flatMap(({ ruleName, zhName }) => entriesWith(ruleName).map((entry) => ({ ...entry, zhName }))),
    ...defaultShortcuts.flatMap(([ruleName, title]) =>
      entriesWith(ruleName).map((entry) => ({ ...entry, zhName: t(title), businessType: '' })),
    ),
  ].slice(0, 4)
}
