import type { Directive } from 'vue'
import { arePermissionsKnown, isHaveRule } from '@/utils/permissions'

/** Removes an element if the user doesn't have its permission key. */
export const hasPermission: Directive<HTMLElement, string> = {
  mounted: removeIfForbidden,
  updated: removeIfForbidden,
}

function removeIfForbidden(element: HTMLElement, { value }: { value: string }): void {
  if (arePermissionsKnown() && !isHaveRule(value)) element.remove()
}
