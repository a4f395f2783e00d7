/*
 * Defines the list of supplies and the detail screen behind it. The list leads to
 * `navigationalSupplyDetail` by its route name, and `transform` flattens the fetched answer so
 * that the basic fields and the groups of lines sit in one object. The quantity still to come is
 * derived for each line by `notYetSupplied`. The screen has no approval buttons, and its history
 * source offers only operations, found by the history id.
 */
import type { Data } from '@/api/call'
import {
  navigationShipSupplyInfoGetOneById,
  navigationShipSupplyInfoGetPageBy,
  navigationSupplyStatusOptions,
} from '@/api/navigational'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, lineGroups, remark } from '@/shared/records/sections'
import { sum, toNumber } from '@/utils/numbers'
import { deptId } from '@/utils/session'
import { shipSupplyHistory } from './histories'

export const navigationalSupplyList = recordList({
  title: 'navigational.supply.supplyTitle',
  fetchPage: navigationShipSupplyInfoGetPageBy,
  // A function, so `deptId()` runs when a query is needed and not when the module is imported, at
  // which time the session may still lack a user.
  query: () => ({ deptId: deptId(), queryType: '', orderColunm: '', order: '', purchaseTypeKey: '' }),
  filters: [
    search('navigational.supply.placeHolder'),
    menu('vesselId', shipOptions),
    menu('queryStatusFlag', navigationSupplyStatusOptions),
    dateRange('startDate', 'endDate', 'navigational.supply.supplyTime'),
  ],
  card: {
    title: ['navigational.supply.supplyContent', 'shipSupplyContent'],
    colon: '：',
    lines: [
      ['navigational.supply.shipName', 'vesselName'],
      ['navigational.supply.supplyNo', 'applNo'],
      beside(['navigational.supply.applyPeople', 'applUserName'], ['navigational.supply.supplyDate', 'shipSupplyDate']),
      ['navigational.supply.acceptor', 'accepter'],
    ],
    status: ['navigational.supply.status', localized('status')],
  },
  opens: 'navigationalSupplyDetail',
})

/**
 * Subtracts the supplied quantity from the one recorded as not supplied: 10 and 4 give 6. The
 * second is converted to a number because it is negated before the sum. Equal quantities give 0,
 * which `||` turns into undefined, so the cell gets no value instead of a zero. A larger supply
 * gives a negative number, as 4 and 6 give -2.
 */
const notYetSupplied = ({ shipNotSupplyNum, shipSupplyNum }: Data) =>
  sum([shipNotSupplyNum, -toNumber(shipSupplyNum)]) || undefined

/** The charts and publications that were brought on board, and where they are kept. */
export const navigationalSupplyDetail = recordDetail({
  title: 'navigational.supply.supplyDetail',
  fetchRecord: navigationShipSupplyInfoGetOneById,
  // Only these two parts of the answer are kept. `applyDetailInfos` comes after the spread, so the
  // groups win over a field of that name within `applyInfo`. Each group keeps its lines under
  // `shipSupplyDetails`, the name the second tab gives as `lines`. A missing `applyInfo` spreads
  // to nothing and leaves the basic fields without values.
  transform: ({ applyInfo, applyDetailInfos }) => ({ ...applyInfo, applyDetailInfos }),
  histories: shipSupplyHistory,
  approvalButtons: noButtons,
  tabs: [
    basicsTab(
      [
        ['bj.ship.inStoreNo', 'applNo'],
        ['navigational.supply.ship', 'vesselName'],
        ['navigational.supply.dept', 'deptName'],
        ['navigational.supply.applyPeople', 'applUserName'],
        ['navigational.supply.supplyDate', 'shipSupplyDate'],
        ['navigational.supply.supplyPlace', 'shipSupplyPlace'],
        ['navigational.supply.acceptor', 'accepter'],
        ['navigational.supply.supplier', 'supplier'],
      ],
      {
        title: 'common.basicInfo',
        status: localized('status'),
        after: [remark('remark', 'navigational.supply.remarks'), filesCell('appendixId', 'oil.common.file')],
      },
    ),
    {
      title: 'navigational.supply.supplyDetailed',
      sections: [
        lineGroups({
          groups: 'applyDetailInfos',
          heading: { title: ['cg.materialPurchase.maTypeName', 'typeName'] },
          lines: 'shipSupplyDetails',
          card: {
            title: 'chartName',
            colon: ': ',
            lines: [
              beside(
                ['navigational.supply.imgNum', 'chartNumber'],
                ['navigational.supply.unit', 'measurementUnitValue'],
              ),
              beside(
                ['navigational.supply.shipEdition', 'publishVersion'],
                ['navigational.supply.verificationNum', 'verificationNum'],
              ),
              beside(
                ['navigational.supply.latestVersion', 'newVersion'],
                ['navigational.supply.purchaseNum', 'purchaseNum'],
              ),
              beside(
                ['navigational.supply.applyEdition', 'applVersion'],
                ['navigational.supply.noSuppliedNum', notYetSupplied],
              ),
              beside(
                ['navigational.supply.savePlace', 'storageLocation'],
                ['navigational.supply.supplyNum', 'shipSupplyNum'],
              ),
              ['navigational.apply.explain', 'description'],
              ['navigational.supply.remarks', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})
