import {
  assessmentPeriodOptions,
  crewEvaluateTypeInfoGetInfoById,
  crewEvaluateTypeInfoGetPageByCondition,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { approvalState } from '@/shared/cells/approvalState'
import { fileLink } from '@/shared/cells/fileLink'
import { onlyTwin } from '@/shared/cells/values'
import { chips, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { onlyRead } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, childCards, remark } from '@/shared/records/sections'

/** How the crew of a ship did in a month, a quarter or a year. */
export const ExaminationList = recordList({
  title: 'crewManage.evaluation.onShipAssessment',
  page: crewEvaluateTypeInfoGetPageByCondition,
  query: { evaluateType: '' },
  filters: [
    search('crewManage.common.placeHolder'),
    reportQueue('searchType', ['', '1']),
    menu('vesselId', shipOptions),
    chips('evaluateTypeKey', 'crewManage.evaluation.assessmentType', assessmentPeriodOptions, { start: {} }),
  ],
  card: {
    title: 'evaluateTitle',
    colon: '：',
    lines: [
      [
        ['crewManage.evaluation.whereShip', 'vesselName'],
        ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
      ],
      [
        ['crewManage.evaluation.makerDate', 'makerDate'],
        ['crewManage.evaluation.makerUser', 'makerUser'],
      ],
    ],
    status: ['crewManage.common.status', approvalState('status', onlyTwin)],
  },
  opens: 'ExaminationDetail',
})

export const ExaminationDetail = recordDetail({
  title: 'crewManage.evaluation.onShipAssessmentDetail',
  record: crewEvaluateTypeInfoGetInfoById,
  histories: {},
  decided: onlyRead,
  tabs: [
    basics(
      [
        ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
        ['crewManage.evaluation.whereShip', 'vesselName'],
        ['crewManage.evaluation.title', 'evaluateTitle'],
      ],
      {
        title: 'crewManage.common.basicInfo',
        status: false,
        after: [
          remark('overallEvaluation', 'crewManage.evaluation.evaluate'),
          attachments('appendixUrl', 'crewManage.common.file', 'appendixNum'),
        ],
      },
    ),
    {
      title: 'crewManage.evaluation.assessmentCrewInfo',
      sections: [
        childCards('crewEvaluateTypeDetailInfo', {
          title: 'seafarerName',
          lines: [
            [
              ['crewManage.evaluation.shipPosition', 'dutyName'],
              ['crewManage.evaluation.examinationUser', 'evaluatePerson'],
            ],
            [
              ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
              ['crewManage.evaluation.evaluateResult', 'evaluateResult'],
            ],
            fileLink('crewManage.evaluation.file', 'appendixUrl', 'appendixNum'),
            ['crewManage.evaluation.assess', 'evaluate'],
          ],
        }),
      ],
    },
  ],
})
