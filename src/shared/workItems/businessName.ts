/*
 * Translates the code of a business area into its title by way of a fixed table of message keys.
 */
import { t, type MessageKey } from '@/lang'

/**
 * Holds keys instead of texts, so each call translates anew. The lookup is exact: 'crew' isn't
 * 'CREW' and gets 'task.unknown'. The key type includes undefined so that a missing code needs no
 * check of its own.
 */
const titles = new Map<string | undefined, MessageKey>([
  ['NEWS', 'funs.funXW'],
  ['CLOUDDISK', 'funs.funQYYP'],
  ['CREW', 'funs.funCYGL'],
  ['CERTIFICATE', 'funs.funCBZS'],
  ['CIRCULAR', 'funs.funTZTH'],
  ['ISM', 'funs.funTXGL'],
  ['MAINTAIN', 'funs.funWHBY'],
  ['SPAREPART', 'funs.funBJGL'],
  ['MATERIEL', 'funs.funWLGL'],
  ['PURCHASE', 'funs.funCGGL'],
  ['SERVICER', 'funs.funFWS'],
  ['OPERATION', 'funs.operationManagement'],
  ['NAVIGATION', 'funs.funHHZL'],
  ['FINANCE', 'funs.funFYGL'],
  ['MANAGE', 'funs.funJYGL'],
  ['INS', 'funs.funCBJC'],
  ['SHIPINSPECTION', 'funs.funCBJC'],
  ['MONITOR', 'funs.funHXGL'],
  ['MONITOR3', 'funs.funAQFY'],
  ['REPAIR', 'funs.funXCGL'],
  ['OA', 'funs.funOAGL'],
  ['OIL', 'funs.funYLGL'],
  ['OIL1', 'funs.funNXGL'],
  ['SHIP', 'funs.funAQJC'],
  ['SHIP1', 'funs.funQXCL'],
])

/** The title of the business area of a task or message. */
export const businessNameWithType = (code?: string): string => t(titles.get(code) ?? 'task.unknown')
