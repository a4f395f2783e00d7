import type { Data } from '@/api/call'

/** A number with the unit that the record names for it. */
export const inUnits =
  (field: string, unit = 'periodUnit', gap = '') =>
  (record: Data) =>
    (record[field] ?? '') === '' ? undefined : `${record[field]}${record[unit] ? `${gap}${record[unit]}` : ''}`

/** The same, where 0 counts as no number. */
export const inUnitsUnlessZero =
  (...shown: Parameters<typeof inUnits>) =>
  (record: Data) =>
    Number(record[shown[0]]) ? inUnits(...shown)(record) : undefined
