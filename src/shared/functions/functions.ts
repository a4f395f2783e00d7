import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { FunMenuEntry } from '@/store/app'
import type { IconName } from './icons'

export interface FunctionEntry extends FunMenuEntry {
  icon: IconName
  routerName: RouteName
}

type FunctionRow = readonly [
  ruleName: string,
  title: MessageKey,
  icon: IconName,
  opens: RouteName,
  businessType: string,
]

const mainServices: readonly FunctionRow[] = [
  ['certificateManagement', 'funs.funCBZS', 'certificate', 'CertList', 'CERTIFICATE'],
  ['maintenanceManagement', 'funs.funWXBY', 'wrench', 'maintenance', 'MAINTAIN'],
  ['procurement', 'funs.funCGGL', 'cart', 'NavigationBar', 'PURCHASE'],
  ['spairManager', 'funs.funBJGL', 'gear', 'SparesMenu', 'SPAREPART'],
  ['financeManagement', 'funs.funWLGL', 'box', 'MaterialMenu', 'MATERIEL'],
  ['navigational', 'funs.funHHZL', 'chart', 'navigationalHome', 'NAVIGATION'],
  ['crewManagement', 'funs.funCYGL', 'crew', 'CrewHome', 'CREW'],
  ['repairManagement', 'route.shipRepairManagement', 'dock', 'repairHome', 'REPAIR'],
  ['ismManager', 'funs.funTXGL', 'book', 'systemHome', 'ISM'],
  ['otherManager', 'funs.funQTBB', 'forms', 'systemOther', 'ISM'],
  ['shipInspection', 'funs.funAQJC', 'shield', 'inspectionHome', 'SHIP'],
  ['defectTreatment', 'funs.funQXCL', 'warning', 'defectHome', 'SHIP1'],
  ['businessManagement', 'funs.funHXGL', 'compass', 'navigationMenu', 'MONITOR'],
  ['operationManagement', 'funs.funZYGL', 'log', 'jobMenu', 'MONITOR'],
  ['securityCosts', 'funs.funAQFY', 'coin', 'costMenu', 'MONITOR3'],
  ['oilManagement', 'funs.funYLGL', 'drop', 'oilMenu', 'OIL'],
  ['energyManagement', 'funs.funNXGL', 'energy', 'energyConsumptionManagementMenu', 'OIL1'],
  ['serviceManagement', 'funs.operationManagement', 'ship', 'operationMenu', 'OPERATION'],
]

const otherServices: readonly FunctionRow[] = [
  ['notice', 'route.informationTransfer', 'megaphone', 'noticeHome', 'CIRCULAR'],
  ['news', 'funs.funXW', 'news', 'newsList', 'none'],
  ['cloudDisk', 'funs.funZLGL', 'cloud', 'CloudDiskList', 'none'],
  ['serviceProvider', 'funs.funFWS', 'shop', 'serviceProviderList', 'SERVICER'],
]

/** Their titles are written out: a tapped entry is kept as it was read. */
const entriesOf = (rows: readonly FunctionRow[]): FunctionEntry[] =>
  rows.map(([ruleName, title, icon, routerName, businessType]) => ({
    ruleName,
    zhName: t(title),
    icon,
    routerName,
    isShow: 1,
    businessType,
  }))

/** The function menu, group by group, in the current language. */
export const functionMenu = (): { title: MessageKey; entries: FunctionEntry[] }[] => [
  { title: 'funs.funAllServe', entries: entriesOf(mainServices) },
  { title: 'funs.funOtherServe', entries: entriesOf(otherServices) },
]

/** The picture of a business area, as the function menu has it. */
export function iconOfArea(businessType: string): IconName {
  // Ship inspections have no entry of their own.
  const area = businessType === 'INS' ? 'SHIP' : businessType
  return [...mainServices, ...otherServices].find((row) => row[4] === area)?.[2] ?? 'forms'
}

/** Offered on the home screen for as long as there are too few counted entries. */
const usualShortcuts: readonly (readonly [ruleName: string, title: MessageKey])[] = [
  ['maintenanceManagement', 'route.maintenance'],
  ['spairManager', 'route.spareParts'],
  ['crewManagement', 'shipInformation.Crew'],
]

/**
 * The four functions that the home screen offers: the most tapped ones first. A counted entry is found
 * again by its group's name; its screen and picture are today's, its title is the one that was tapped.
 */
export function shortcuts(counted: readonly FunMenuEntry[]): FunctionEntry[] {
  const all = entriesOf([...mainServices, ...otherServices])
  const named = (ruleName: string) => all.filter((entry) => entry.ruleName === ruleName)
  return [
    ...counted.flatMap(({ ruleName, zhName }) => named(ruleName).map((entry) => ({ ...entry, zhName }))),
    ...usualShortcuts.flatMap(([ruleName, title]) =>
      named(ruleName).map((entry) => ({ ...entry, zhName: t(title), businessType: '' })),
    ),
  ].slice(0, 4)
}
