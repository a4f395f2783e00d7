import type { Data } from '@/api/call'
import { t } from '@/lang'
import { isCode } from '@/utils/isCode'

/** Marks a form that should have been filled in by now. */
export const overdueBadge = ({ statusFlag }: Data) =>
  isCode(statusFlag, '1001') ? { text: t('crewManage.crewCert.statusAfter'), color: '#FC6666' } : undefined
