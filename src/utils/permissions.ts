import { readRecord } from './deviceStore'

/** Whether the user's keys have arrived; until then nothing is left out for want of one. */
export const arePermissionsKnown = (): boolean => readRecord('rules') !== undefined

export const isHaveRule = (key: string): boolean =>
  readRecord<{ resourceIds?: string[] }>('rules')?.resourceIds?.includes(key) ?? false
