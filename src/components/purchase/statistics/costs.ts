/*
 * Formats a row's purchaseCost as money, with yuan as the unit.
 */
import type { Data } from '@/api/call'
import { t } from '@/lang'
import { money } from '@/shared/cells/values'

export const costInYuan = (row: Data): string => money('purchaseCost', () => t('common.yuan'))(row)
