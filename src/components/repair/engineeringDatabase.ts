/*
 * Describes a searchable list of the documents of finished repairs, with filters for the ship and
 * the kind of repair.
 */
import { repairVoyageRepairCompleteInfoGetRepairProjectDataList } from '@/api/repair'
import { t } from '@/lang'
import { chips, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { shipMenu } from './filters'

/**
 * A function, so the labels are translated when the options are asked for and not at import. The
 * value 0 is a real choice, so a check for truthiness would mistake it for no choice.
 */
const kindsOfRepair = () => [
  { text: t('rp.temporaryRepair.temporaryRepair'), value: 0 },
  { text: t('rp.planRepair.planRepair'), value: 1 },
]

/** The documents of finished repairs. */
export const engineeringDatabase = recordList({
  title: 'rp.planRepair.engineeringDatabase',
  fetchPage: repairVoyageRepairCompleteInfoGetRepairProjectDataList,
  filters: [
    search('rp.planRepair.engineeringDatabasePlaceHolder'),
    shipMenu,
    chips('repairTypeId', 'rp.planRepair.repairType', kindsOfRepair),
  ],
  card: {
    title: 'appendixName',
    lines: [
      ['rp.planRepair.repairType', 'repairType'],
      ['rp.temporaryRepair.completionNo', 'completeNo'],
    ],
  },
})
