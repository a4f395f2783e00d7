import { readRecord } from './deviceStore'

/** Whether the user's permissions have loaded. Until then, callers hide nothing. */
export const arePermissionsKnown = (): boolean => readRecord('rules') !== undefined

/** Whether the user has the permission with this key. */
export const isHaveRule = (key: string): boolean =>
  readRecord<{ resourceIds?: string[] }>('rules')?.resourceIds?.includes(key) ?? false
