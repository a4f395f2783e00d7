/*
 * Defines the requests for navigational applications and supplies, and the two fixed status lists
 * for filtering them. Both lists are functions, so their texts are translated at each call. Supply
 * options carry codes and start with an entry for all statuses; application options use the
 * translated text as the value and have no such entry.
 */
import { t } from '@/lang'
import { reads } from './call'
import type { PickerOption } from './optionList'

export const navigationApplyPurGetPageBy = reads('/navigationApplyPur/query/getPageBy')
export const navigationApplyPurGetOneById = reads('/navigationApplyPur/query/getOneById')
export const navigationApplyPurGetOperateHis = reads('/navigationApplyPur/query/getOperateHis')
export const navigationApplyPurGetExamineHis = reads('/navigationApplyPur/query/getExamineHis')
export const navigationShipSupplyInfoGetPageBy = reads('/navigationShipSupplyInfo/query/getPageBy')
export const navigationShipSupplyInfoGetOneById = reads('/navigationShipSupplyInfo/query/getOneById')
export const navigationShipSupplyInfoGetOperateHis = reads('/navigationShipSupplyInfo/query/getOperateHis')

/**
 * The entries do not follow the order of their codes: 61 comes last, after 67. Sorting by value
 * would move it up.
 */
export const navigationSupplyStatusOptions = (): PickerOption[] => [
  { text: t('wb.common.allstatus'), value: '' },
  { text: t('navigational.supply.toStorage'), value: '60' },
  { text: t('navigational.supply.partToStorage'), value: '63' },
  { text: t('navigational.supply.allToStorage'), value: '67' },
  { text: t('navigational.supply.forcedClosure'), value: '61' },
]

/** The values are texts, because the server filters applications by the text of their status. */
export const navigationApplyStatusOptions = (): PickerOption[] =>
  [
    t('navigational.apply.allInStorage'),
    t('navigational.apply.passed'),
    t('navigational.apply.abandonment'),
    t('navigational.apply.return'),
    t('navigational.apply.examine'),
    t('navigational.apply.commit'),
    t('navigational.apply.partInStorage'),
  ].map((text) => ({ text, value: text }))
