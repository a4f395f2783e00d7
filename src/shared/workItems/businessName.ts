import { t, type MessageKey } from '@/lang'

const titles = new Map<string | undefined, MessageKey>([
  ['NEWS', 'funs.news'],
  ['CLOUDDISK', 'funs.cloudDisk'],
  ['CREW', 'funs.crew'],
  ['CERTIFICATE', 'funs.certificates'],
  ['CIRCULAR', 'funs.notices'],
  ['ISM', 'funs.safetyManagement'],
  ['MAINTAIN', 'funs.maintenance'],
  ['SPAREPART', 'funs.spareParts'],
  ['MATERIEL', 'funs.materials'],
  ['PURCHASE', 'funs.purchasing'],
  ['SERVICER', 'funs.serviceProviders'],
  ['OPERATION', 'funs.operationManagement'],
  ['NAVIGATION', 'funs.charts'],
  ['FINANCE', 'funs.costs'],
  ['MANAGE', 'funs.commercialOperations'],
  ['INS', 'funs.shipInspections'],
  ['SHIPINSPECTION', 'funs.shipInspections'],
  ['MONITOR', 'funs.passagePlanning'],
  ['MONITOR3', 'funs.safetyCosts'],
  ['REPAIR', 'funs.shipRepairs'],
  ['OA', 'funs.office'],
  ['OIL', 'funs.bunkers'],
  ['OIL1', 'funs.energy'],
  ['SHIP', 'funs.safetyInspections'],
  ['SHIP1', 'funs.defects'],
])

/** The title of the business area that a task or a message belongs to. */
export const businessNameWithType = (code?: string): string => t(titles.get(code) ?? 'word.other')
