import type { Directive } from 'vue'
import { arePermissionsKnown, isHaveRule } from '@/utils/permissions'

/** Takes an element away from a user who lacks its key. */
export const hasPermission: Directive<HTMLElement, string> = {
  mounted: removeUnlessHeld,
  updated: removeUnlessHeld,
}

function removeUnlessHeld(element: HTMLElement, { value }: { value: string }): void {
  if (arePermissionsKnown() && !isHaveRule(value)) element.remove()
}
