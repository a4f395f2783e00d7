/*
 * Configures the list of evaluations and the read-only detail that a card opens by the name
 * 'DisembarkDetail'. Cards read the top level of a row, while the detail takes the date, the
 * assessor, the result and the opinion from the first entry of evaluateDetailInfos through
 * fromFirst. Both screens leave the table of grades and the common cells to the crew modules they
 * import.
 */
import type { Data } from '@/api/call'
import { crewEvaluateInfoGetInfoById, crewEvaluateInfoGetPageByCondition, enabledDutyOptions } from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, remark } from '@/shared/records/sections'
import { approvalCell, crewBasicsTab } from '../crewRecord'
import { gradeBadge } from '../grades'

/** The evaluations of seafarers who have left a ship. */
export const DisembarkList = recordList({
  title: 'crewManage.title.disembark',
  fetchPage: crewEvaluateInfoGetPageByCondition,
  query: { documentType: 1, evaluateTypeKey: '', order: '' },
  filters: [
    search('crewManage.common.placeHolder'),
    reportQueue('searchType', ['', '1']),
    menu('onShipId', shipOptions),
    chips('dutyId', 'crewManage.evaluation.shipPosition', enabledDutyOptions),
    dateRange('evaluateStartDate', 'evaluateEndDate', 'crewManage.screenCondition.evaluationDate'),
  ],
  card: {
    // The lookup needs the exact text of a grade: '良好' gives a badge in '#ffc445', while an empty
    // or differently written result gives undefined.
    badge: ({ evaluateResult }) => gradeBadge(evaluateResult),
    title: 'seafarerName',
    colon: '：',
    lines: [
      beside(['crewManage.evaluation.whereShip', 'onShipName'], ['crewManage.evaluation.shipPosition', 'dutyName']),
      beside(
        ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
        fileLink('crewManage.common.file', 'appendixUrl', 'appendixNum'),
      ),
    ],
    status: approvalCell,
  },
  opens: 'DisembarkDetail',
})

/** A field of the first assessment. An evaluation may contain several, but the screen shows only the first. */
const fromFirst = (field: string) => (evaluation: Data) => evaluation.evaluateDetailInfos?.[0]?.[field] || undefined

/**
 * The remark prefers the opinion of the first assessment and falls back to the evaluation's own
 * evaluateOpinion. This works because fromFirst turns an empty text into undefined, which ?? then
 * passes over: with '' in the first assessment and 'Good' on the evaluation, 'Good' is shown. If
 * fromFirst returned the '' itself, ?? would keep it and the fallback would never be reached. A
 * missing or empty evaluateDetailInfos takes the same path.
 */
export const DisembarkDetail = recordDetail({
  title: 'crewManage.evaluation.disembarkDetail',
  fetchRecord: crewEvaluateInfoGetInfoById,
  ...readOnly,
  tabs: [
    crewBasicsTab(
      [
        ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
        ['crewManage.evaluation.crewName', 'seafarerName'],
        ['crewManage.evaluation.ship', 'onShipName'],
        ['crewManage.evaluation.post', 'dutyName'],
        ['crewManage.evaluation.onShipDate', 'onBroadDate'],
        ['crewManage.evaluation.onShipPort', 'onBroadPort'],
        ['crewManage.evaluation.downShipDate', 'upBroadDate'],
        ['crewManage.evaluation.downShipPort', 'upBroadPort'],
        ['crewManage.evaluation.appraisalDate', fromFirst('evaluateDate')],
        ['crewManage.evaluation.examinationUser', fromFirst('evaluatePerson')],
        ['crewManage.evaluation.evaluateResult', fromFirst('evaluateResult')],
      ],
      [
        remark(
          (evaluation) => fromFirst('evaluateOpinion')(evaluation) ?? (evaluation.evaluateOpinion || undefined),
          'crewManage.evaluation.evaluate',
        ),
        filesCell('appendixUrl', 'crewManage.evaluation.file', 'appendixNum'),
      ],
    ),
  ],
})
