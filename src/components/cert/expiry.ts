import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'

export const neverExpires = ({ usefulLife }: Data): boolean => Number(usefulLife) === 1

/** The day on which a certificate expires, unless it never does. */
export const expiry: Cell = [
  'zs.common.maturityDate',
  (certificate) => (neverExpires(certificate) ? t('zs.common.neverExpires') : (certificate.endDate ?? '')),
]
