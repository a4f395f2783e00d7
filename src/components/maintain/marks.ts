/*
 * Builds the small icons that cards show for overdue, due and unrepeated work.
 */
import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Mark } from '@/shared/cells/card'

/**
 * Marks are built by functions, so `t` runs at each call and the meaning follows the current
 * language. The list of timers uses this one too.
 */
export const warning = (): Mark => ({ icon: 'clock', color: 'var(--van-orange)', meaning: t('wb.common.warn') })
const overdue = (): Mark => ({ icon: 'warning', color: 'var(--refused)', meaning: t('zs.common.overdueType') })
const noPeriod = (): Mark => ({ icon: 'stop', color: 'var(--van-text-color-3)', meaning: t('wb.plan.noPeriod') })

/** Marks work that is overdue or due soon. */
export function urgency({ orderType }: Data): Mark[] {
  if (orderType === 'delay') return [overdue()]
  return orderType === 'warn' ? [warning()] : []
}

/** Marks work that isn't repeated. */
export const onceOnly = ({ maintainPeriod }: Data): Mark[] => ((maintainPeriod ?? '') === '' ? [noPeriod()] : [])
