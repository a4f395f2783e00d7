import type { Data } from '@/api/call'
import { toNumber } from '@/utils/numbers'

/** A number followed by its unit, which is in another field of the record. */
export const inUnits =
  (field: string, unit = 'periodUnit', gap = '') =>
  (record: Data) =>
    (record[field] ?? '') === '' ? undefined : `${record[field]}${record[unit] ? `${gap}${record[unit]}` : ''}`

/** Like `inUnits`, but 0 counts as missing. */
export const inUnitsUnlessZero =
  (...args: Parameters<typeof inUnits>) =>
  (record: Data) =>
    toNumber(record[args[0]]) ? inUnits(...args)(record) : undefined
