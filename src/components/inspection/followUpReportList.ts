/*
 * Lists the reports of visits to ships and shows one with the work done. A card opens the detail
 * by its name. There, each piece of work gets a tag in a colour that fits its result, built by
 * `resultOf` from the table `results`. Whether there is any work decides between the cards and the
 * note that there is no data.
 */
import { h } from 'vue'
import { Tag as VanTag, type TagType } from 'vant'
import type { Data } from '@/api/call'
import { followUpReportFindInfoById, followUpReportFindPage, followUpReportStatusOptions } from '@/api/inspection'
import { t, type MessageKey } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { childCards, heading, noData, textBlock, when } from '@/shared/records/sections'
import { reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Reports of what the company's staff did while they visited a ship. */
export const followUpReportList = reportList({
  title: 'insp.supply.followUpReport',
  fetchPage: followUpReportFindPage,
  sheet: byStatusAndDate(followUpReportStatusOptions, ['reportDateStart', 'reportDateEnd'], 'insp.supply.reportDate'),
  lines: [
    beside(['cg.parity.vesselName', 'vesselName'], ['insp.supply.leader', 'leadership']),
    beside(['insp.own.reporter', 'reporter'], ['insp.supply.reportDate', dateOnly('reportDate')]),
    ['insp.supply.place', 'location'],
  ],
  opens: 'followUpReportDetail',
})

/**
 * Text and colour of the tag for each known result; other values get theirs in `resultOf`.
 */
const results: Record<string, [MessageKey, TagType]> = {
  1: ['common.yes', 'success'],
  2: ['common.no', 'danger'],
}

/**
 * Returns the label and the tag as two parts of one line. Object keys are strings, so a `result`
 * of 1 or '1' finds the same entry; a value outside the table, such as 3 or undefined, becomes a
 * grey "not applicable".
 */
const resultOf = ({ record }: { record: Data }) => {
  const [text, type] = results[record.result] ?? (['wb.inspection.notApplicable', 'default'] as const)
  return [`${t('insp.common.checkResult')}：`, h(VanTag, { type }, () => t(text))]
}

/**
 * Needs `workContent` to be a list already, because it reads the length without a check for null.
 */
const hasItems = ({ workContent }: Data) => workContent.length > 0

export const followUpReportDetail = reportDetail({
  title: 'insp.supply.followUpReportDetail',
  fetchRecord: followUpReportFindInfoById,
  itemsField: 'workContent',
  tabs: [
    reportBasics([
      ['cg.parity.vesselName', 'vesselName'],
      ['insp.supply.place', 'location'],
      ['insp.outside.reportPerson', 'reporter'],
      ['insp.supply.reportDate', dateOnly('reportDate')],
      ['insp.supply.leader', 'leadership'],
      ['insp.supply.successor', 'successor'],
      ['insp.supply.datOfVisit', dateOnly('dateVisit')],
    ]),
    {
      title: 'insp.supply.workContent',
      sections: [
        ...when(hasItems, [
          heading('insp.supply.workContent'),
          childCards('workContent', { title: 'project', lines: [resultOf, ['common.remark', 'remarks']] }),
        ]),
        ...when(({ somethingElse }) => somethingElse, [textBlock('somethingElse', 'insp.supply.otherMatters')]),
        ...when((report) => !hasItems(report), [noData]),
      ],
    },
  ],
})
