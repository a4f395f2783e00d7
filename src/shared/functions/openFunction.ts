import type { Router } from 'vue-router'
import { t } from '@/lang'
import { openScreen } from '@/router/navigation'
import { toast } from '@/utils/dialogs'
import { isHaveRule } from '@/utils/permissions'
import type { FunctionEntry } from './functions'

/** For functions that open a list: the permission keys, of which one is enough. Menus check their own keys. */
const keysOfLists: Record<string, string[]> = {
  certificateManagement: ['CertificateManage-Review', 'CertificateManagement-Review', 'CertificateManage-All'],
  cloudDisk: ['DataManager-Review'],
  serviceProvider: ['ServicerMerchant-View'],
}

export async function openFunction(router: Router, { ruleName, routerName, zhName, businessType }: FunctionEntry): Promise<void> {
  const isAllowed = keysOfLists[ruleName]?.some(isHaveRule) ?? true
  if (!isAllowed) return toast(t('common.commonPermitNo'), 1000)
  await openScreen(router, { name: routerName, handOver: { title: zhName, businessType: businessType || undefined } })
}
