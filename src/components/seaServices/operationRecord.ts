/*
 * Shows ships' ballast water records as a list and, for a chosen one, as a detail page with two
 * tabs. The card and the basics tab share the cell for the job number, so both fall back to the
 * year in the same way. The second tab draws a panel for each row in `details`, with labels but
 * without values.
 */
import {
  monitorWorkRecordInfoStatusOptions,
  workRecordInfoFindInfoById,
  workRecordInfoGetPageByCondition,
} from '@/api/sea'
import { t } from '@/lang'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, type Cell } from '@/shared/cells/lines'
import { firstOf, noValue } from '@/shared/cells/values'
import { childPanels } from '@/shared/figures/panels'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, grid } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { ballastFilters } from './filters'

/** A record without a number shows its year instead. */
const jobNumber: Cell = ['sea.jobNumber', firstOf('code', 'year')]

/** The ships' records of their work with ballast water. */
export const operationRecord = recordList({
  title: 'sea.operationRecord',
  fetchPage: workRecordInfoGetPageByCondition,
  filters: ballastFilters('sea.hint1', monitorWorkRecordInfoStatusOptions),
  card: {
    title: jobNumber,
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      beside(['sea.IMONumber', 'imoNumber'], ['home.callsign', 'callSign']),
      ...createdBy(),
    ],
    status: 'statusName',
  },
  opens: 'operationRecordDetail',
})

/** The server sends a row for each tank, but no values yet, so every cell shows "--". */
const moment: Cell[] = [
  ['sea.date1', noValue],
  ['sea.date2', noValue],
  ['sea.date3', noValue],
]

/**
 * The two grids made from `moment` have the same three labels, so their headings are what tells
 * them apart. When real values arrive, the grids can no longer share one list, as each needs
 * fields of its own.
 */
export const operationRecordDetail = recordDetail({
  title: 'sea.operationRecordDetail',
  fetchRecord: workRecordInfoFindInfoById,
  tabs: [
    basicsTab([
      jobNumber,
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['sea.IMONumber', 'imoNumber'],
      ['home.callsign', 'callSign'],
      ...createdBy(),
    ]),
    {
      title: 'sea.jobInformation',
      sections: [
        childPanels('details', {
          // Every panel has the same title, the tank label followed by the empty text. Because it
          // is a function, `t` runs when the title is needed, not when the module loads.
          title: () => `${t('sea.waterTankTankNo')} ${emptyTxt}`,
          sections: [
            grid(moment, { heading: 'sea.date4' }),
            grid(moment, { heading: 'sea.date5' }),
            grid([
              ['sea.ballastPump', noValue],
              ['sea.substituteMode', noValue],
              ['sea.water', noValue],
              ['sea.proportion', noValue],
              ['sea.depth', noValue],
              ['sea.officer', noValue],
              ['sea.Remarks', noValue],
            ]),
          ],
        }),
      ],
    },
  ],
})
