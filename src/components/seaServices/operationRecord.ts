import {
  monitorWorkRecordInfoStatusOptions,
  workRecordInfoFindInfoById,
  workRecordInfoGetPageByCondition,
} from '@/api/sea'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { unknown } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { childPanels } from '@/shared/figures/panels'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, grid } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { ballastFilters } from './filters'

/** What a ship did with its ballast water. */
export const operationRecord = recordList({
  title: 'sea.operationRecord',
  page: workRecordInfoGetPageByCondition,
  filters: ballastFilters('word.shipOrAuthor', monitorWorkRecordInfoStatusOptions),
  card: {
    title: ['sea.jobNumber', 'code'],
    lines: [
      ['word.ship', 'vesselName'],
      [
        ['sea.IMONumber', 'imoNumber'],
        ['word.callSign', 'callSign'],
      ],
      ...maker(),
    ],
    status: 'statusName',
  },
  opens: 'operationRecordDetail',
})

/** The server sends a line for each tank, but not yet what was done with it. */
const moment: Cell[] = [
  ['word.date', unknown],
  ['word.time', unknown],
  ['sea.shipsPosition', unknown],
]

export const operationRecordDetail = recordDetail({
  title: 'sea.operationRecordDetail',
  record: workRecordInfoFindInfoById,
  tabs: [
    basics([
      ['sea.jobNumber', 'year'],
      ['word.ship', 'vesselName'],
      ['sea.IMONumber', 'imoNumber'],
      ['word.callSign', 'callSign'],
      ...maker(),
    ]),
    {
      title: 'sea.jobInformation',
      sections: [
        childPanels('details', {
          title: () => `${t('sea.waterTankTankNo')} ${emptyTxt}`,
          sections: [
            grid(moment, { heading: 'sea.operationStart' }),
            grid(moment, { heading: 'sea.operationEnd' }),
            grid([
              ['sea.ballastPump', unknown],
              ['sea.substituteMode', unknown],
              ['sea.water', unknown],
              ['sea.proportion', unknown],
              ['sea.depth', unknown],
              ['sea.officer', unknown],
              ['word.remarks', unknown],
            ]),
          ],
        }),
      ],
    },
  ],
})
