import { t } from '@/lang'
import type { Mark } from '@/shared/cells/card'
import { childCards, heading, when } from '@/shared/records/sections'

const shop = (): Mark => ({ icon: 'shop-o', color: 'var(--van-primary-color)', meaning: t('rp.repairUnit') })

/** The names of those who carry out a repair. */
export const repairers = (field: string) => [
  heading('rp.repairUnit'),
  ...when((record) => record[field]?.length, [childCards(field, { mark: shop, title: 'repairer' })]),
]
