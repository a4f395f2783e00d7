/*
 * Decides whether a certificate expires, and shows either its end date or a text instead.
 */
import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'

/**
 * Number() makes 1 and '1' equal here; a missing value becomes NaN and counts as expiring.
 */
export const neverExpires = ({ usefulLife }: Data): boolean => Number(usefulLife) === 1

export const expiryCell: Cell = [
  'zs.common.maturityDate',
  (certificate) => (neverExpires(certificate) ? t('zs.common.neverExpires') : (certificate.endDate ?? '')),
]
