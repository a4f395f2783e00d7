/*
 * Configures a list of assessments that cover a whole crew, and the read-only detail that a card
 * opens by the name 'ExaminationDetail'. The fixed query and the filters go to the paged request,
 * and the detail is fetched by a separate call. One record holds both levels: the title and
 * overall evaluation of the ship, and an array with one entry for each assessed seafarer.
 */
import {
  assessmentPeriodOptions,
  crewEvaluateTypeInfoGetInfoById,
  crewEvaluateTypeInfoGetPageByCondition,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { chips, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, childCards, remark } from '@/shared/records/sections'
import { approvalCell, crewBasicsTab } from '../crewRecord'

/** The evaluations of a ship's crew for a month, a quarter or a year. */
export const ExaminationList = recordList({
  title: 'crewManage.evaluation.onShipAssessment',
  fetchPage: crewEvaluateTypeInfoGetPageByCondition,
  query: { evaluateType: '' },
  filters: [
    search('crewManage.common.placeHolder'),
    reportQueue('searchType', ['', '1']),
    menu('vesselId', shipOptions),
    chips('evaluateTypeKey', 'crewManage.evaluation.assessmentType', assessmentPeriodOptions, { initial: {} }),
  ],
  card: {
    title: 'evaluateTitle',
    colon: '：',
    lines: [
      beside(
        ['crewManage.evaluation.whereShip', 'vesselName'],
        ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
      ),
      beside(['crewManage.evaluation.makerDate', 'makerDate'], ['crewManage.evaluation.makerUser', 'makerUser']),
    ],
    status: approvalCell,
  },
  opens: 'ExaminationDetail',
})

/**
 * The first tab reads the record itself, and the second draws a card for each entry of
 * crewEvaluateTypeDetailInfo. Field names inside childCards therefore refer to the entry, not to
 * the record: appendixUrl and appendixNum occur in both tabs, once for the files of the whole
 * assessment and once for those of a single seafarer. Moving a cell from one tab to the other
 * changes the object it reads, even if its field name stays the same.
 */
export const ExaminationDetail = recordDetail({
  title: 'crewManage.evaluation.onShipAssessmentDetail',
  fetchRecord: crewEvaluateTypeInfoGetInfoById,
  ...readOnly,
  tabs: [
    crewBasicsTab(
      [
        ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
        ['crewManage.evaluation.whereShip', 'vesselName'],
        ['crewManage.evaluation.title', 'evaluateTitle'],
      ],
      [
        remark('overallEvaluation', 'crewManage.evaluation.evaluate'),
        filesCell('appendixUrl', 'crewManage.common.file', 'appendixNum'),
      ],
    ),
    {
      title: 'crewManage.evaluation.assessmentCrewInfo',
      sections: [
        childCards('crewEvaluateTypeDetailInfo', {
          title: 'seafarerName',
          lines: [
            beside(
              ['crewManage.evaluation.shipPosition', 'dutyName'],
              ['crewManage.evaluation.examinationUser', 'evaluatePerson'],
            ),
            beside(
              ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
              ['crewManage.evaluation.evaluateResult', 'evaluateResult'],
            ),
            fileLink('crewManage.evaluation.file', 'appendixUrl', 'appendixNum'),
            ['crewManage.evaluation.assess', 'evaluate'],
          ],
        }),
      ],
    },
  ],
})
