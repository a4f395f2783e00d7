import { oilBunkeringApplyPage, oilBunkeringApplyStatusOptions, oilNameOptions } from '@/api/energy'
import { purchaseShipOptions } from '@/api/shared'
import { chips, dateRange, menu, optionsOf, search, workQueue } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { firstOf } from '@/shared/records/values'
import { userInfo } from '@/utils/session'

/** The oils of the chosen ship, or of all. */
const oils = optionsOf('vesselId', (vesselId) => oilNameOptions(userInfo().compId, vesselId))

/** What fuel the ships ask for. */
export const applOil = recordList({
  title: 'energy.applyOil',
  page: oilBunkeringApplyPage,
  query: { orderColunm: '', order: '' },
  filters: [
    search('energy.message01'),
    workQueue('statusType'),
    menu('vesselId', purchaseShipOptions),
    chips('oilNameId', 'energy.NameBrandOil', oils),
    chips('statusFlag', 'common.status', oilBunkeringApplyStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'oilNameAndMark',
    lines: [
      ['cw.cost.bill', 'billNo'],
      [
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['insp.own.voyage', 'voyageNumber'],
      ],
      [
        ['cg.applydetails.applUserName', 'applicant'],
        ['cg.applydetails.applOperateDate', 'applyDate'],
      ],
    ],
    status: firstOf('approveStatus', 'statusName'),
  },
  opens: 'applOilDetail',
})
