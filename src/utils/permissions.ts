import type { Directive } from 'vue'
import { readRecord } from './deviceStore'

/** Whether the user's keys have arrived; until then nothing is left out for want of one. */
export const arePermissionsKnown = (): boolean => readRecord('rules') !== undefined

export const isHaveRule = (key: string): boolean =>
  readRecord<{ resourceIds?: string[] }>('rules')?.resourceIds?.includes(key) ?? false

/** Takes an element away from a user who lacks its key. */
export const hasPermission: Directive<HTMLElement, string> = {
  mounted: removeUnlessHeld,
  updated: removeUnlessHeld,
}

function removeUnlessHeld(element: HTMLElement, { value }: { value: string }): void {
  if (arePermissionsKnown() && !isHaveRule(value)) element.remove()
}
