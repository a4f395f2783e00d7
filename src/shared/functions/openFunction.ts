import type { Router } from 'vue-router'
import { t } from '@/lang'
import { openScreen } from '@/router/navigation'
import { toast } from '@/utils/dialogs'
import { groupIsHaveRule } from '@/utils/permissions'
import type { FunctionEntry } from './functions'
import { rulesList } from './permissionGroups'

const openToAll = ['notice', 'news']

/** Opens a function's first screen, for those who hold one of its keys. */
export function openFunction(router: Router, { ruleName, routerName, zhName, businessType }: FunctionEntry): void {
  if (openToAll.includes(ruleName)) {
    void openScreen(router, { name: routerName })
  } else if (groupIsHaveRule(ruleName, rulesList)) {
    void openScreen(router, { name: routerName, handOver: { title: zhName, businessType: businessType || undefined } })
  } else {
    toast(t('common.commonPermitNo'), 1000)
  }
}
