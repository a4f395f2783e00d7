import type { Data } from '@/api/call'
import {
  externalInspectionFindInfoById,
  externalInspectionFindPage,
  externalInspectionStatusOptions,
} from '@/api/inspection'
import { beside } from '@/shared/cells/lines'
import { dateOnly, yesNo } from '@/shared/cells/values'
import { childCards, heading, noData, textBlock, when } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { defectFiles, handling, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** The results of inspections by port authorities, flag states, oil companies and others from outside. */
export const outsideList = reportList({
  title: 'insp.title.outsideInspection',
  fetchPage: externalInspectionFindPage,
  sheet: byStatusAndDate(externalInspectionStatusOptions, ['inspectionDateStart', 'inspectionDateEnd']),
  lines: [
    ['cg.parity.vesselName', 'vesselName'],
    ['wb.inspection.checkType', 'typeName'],
    beside(['insp.outside.port', 'portCall'], ['insp.own.defectNum', 'defectNum']),
    beside(['insp.own.reporter', 'reporter'], ['insp.common.checkDate', dateOnly('inspectionDate')]),
  ],
  opens: 'OutsideDetail',
})

const hasDefects = ({ defectProjectDetails }: Data) => !!defectProjectDetails?.length

export const OutsideDetail = reportDetail({
  title: 'insp.supply.outsideInspectionDetail',
  fetchRecord: externalInspectionFindInfoById,
  tabs: [
    reportBasics([
      ['cg.parity.vesselName', 'vesselName'],
      ['wb.inspection.checkType', 'typeName'],
      ['insp.outside.reportPerson', 'reporter'],
      ['insp.supply.reportDate', dateOnly('reportDate')],
      ['wb.inspection.voyageNumber', 'voyage'],
      ['insp.filter.checkDate', dateOnly('inspectionDate')],
      ['insp.outside.numOfBoarding', 'numberOfPeopleOnBoard'],
      ['insp.outside.checkUser', 'checker'],
      ['insp.outside.port', 'portCall'],
      ['insp.outside.receptionPersonnel', 'receptionist'],
      ['insp.outside.entourage', 'escort'],
      ['insp.supply.needFeedback', yesNo(({ feedbackFlag }) => isCode(feedbackFlag, '1'))],
      ['insp.supply.feedbackTime', dateOnly('feedbackDate')],
      ['insp.supply.feedbackMode', 'feedbackMethod'],
    ]),
    {
      title: 'insp.common.tabDefect',
      sections: [
        ...when(hasDefects, [
          heading('insp.common.tabDefect'),
          childCards('defectProjectDetails', {
            title: ['insp.supply.defectDescription', 'defectDesc'],
            lines: [
              ['insp.supply.defectType', 'defectTypeName'],
              ['insp.supply.handlingOpinions', 'handlingOpinions'],
              ['insp.supply.handlingMode', handling],
              defectFiles,
            ],
          }),
        ]),
        ...when(({ checkOfficialRequest }) => checkOfficialRequest, [
          textBlock('checkOfficialRequest', 'insp.outside.prosecutorsRequest'),
        ]),
        ...when((report) => !hasDefects(report), [noData]),
      ],
    },
  ],
})
