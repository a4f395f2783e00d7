import type { Data } from '@/api/call'
import {
  navigationShipSupplyInfoGetOneById,
  navigationShipSupplyInfoGetPageBy,
  navigationSupplyStatusOptions,
} from '@/api/navigational'
import { shipOptions } from '@/api/shared'
import { twin } from '@/shared/cells/values'
import { dates, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { onlyRead } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, lineGroups, remark } from '@/shared/records/sections'
import { sum } from '@/utils/numbers'
import { deptId } from '@/utils/session'
import { shipSupplyHistory } from './histories'

export const navigationalSupplyList = recordList({
  title: 'navigational.supply.supplyTitle',
  page: navigationShipSupplyInfoGetPageBy,
  query: () => ({ deptId: deptId(), queryType: '', orderColunm: '', order: '', purchaseTypeKey: '' }),
  filters: [
    search('navigational.supply.placeHolder'),
    menu('vesselId', shipOptions),
    menu('queryStatusFlag', navigationSupplyStatusOptions),
    dates('startDate', 'endDate', 'navigational.supply.supplyTime'),
  ],
  card: {
    title: ['navigational.supply.supplyContent', 'shipSupplyContent'],
    colon: '：',
    lines: [
      ['word.ship', 'vesselName'],
      ['word.supplyNo', 'applNo'],
      [
        ['word.applicant', 'applUserName'],
        ['word.supplyDate', 'shipSupplyDate'],
      ],
      ['navigational.supply.acceptor', 'accepter'],
    ],
    status: ['common.status', twin('status')],
  },
  opens: 'navigationalSupplyDetail',
})

const stillToCome = ({ shipNotSupplyNum, shipSupplyNum }: Data) =>
  sum([shipNotSupplyNum, -Number(shipSupplyNum ?? 0)]) || undefined

/** What was brought on board of that, and where it is kept. */
export const navigationalSupplyDetail = recordDetail({
  title: 'navigational.supply.supplyDetail',
  record: navigationShipSupplyInfoGetOneById,
  unpack: ({ applyInfo, applyDetailInfos }) => ({ ...applyInfo, applyDetailInfos }),
  histories: shipSupplyHistory,
  decided: onlyRead,
  tabs: [
    basics(
      [
        ['word.supplyNo', 'applNo'],
        ['navigational.supply.ship', 'vesselName'],
        ['word.department', 'deptName'],
        ['word.applicant', 'applUserName'],
        ['word.supplyDate', 'shipSupplyDate'],
        ['navigational.supply.supplyPlace', 'shipSupplyPlace'],
        ['navigational.supply.acceptor', 'accepter'],
        ['word.supplier', 'supplier'],
      ],
      {
        title: 'common.basicInfo',
        status: twin('status'),
        after: [remark('remark'), filesCell('appendixId')],
      },
    ),
    {
      title: 'navigational.supply.supplyDetailed',
      sections: [
        lineGroups({
          groups: 'applyDetailInfos',
          heading: { title: ['word.category', 'typeName'] },
          lines: 'shipSupplyDetails',
          card: {
            title: 'chartName',
            colon: ': ',
            lines: [
              [
                ['word.chartNo', 'chartNumber'],
                ['word.unit', 'measurementUnitValue'],
              ],
              [
                ['word.editionOnBoard', 'publishVersion'],
                ['word.quantityApproved', 'verificationNum'],
              ],
              [
                ['navigational.supply.latestVersion', 'newVersion'],
                ['word.quantityOrdered', 'purchaseNum'],
              ],
              [
                ['word.editionRequested', 'applVersion'],
                ['navigational.supply.noSuppliedNum', stillToCome],
              ],
              [
                ['word.storagePlace', 'storageLocation'],
                ['navigational.supply.supplyNum', 'shipSupplyNum'],
              ],
              ['word.description', 'description'],
              ['word.remarks', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})
