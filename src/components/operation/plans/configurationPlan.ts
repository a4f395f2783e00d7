import type { Data } from '@/api/call'
import {
  operationConfigurationPlanInfoFindInfoById,
  operationConfigurationPlanInfoGetPageByCondition,
  operationConfigurationPlanInfoMonthOptions,
} from '@/api/operation/plans'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab, within } from '@/shared/records/sections'

export const configurationPlan = recordList({
  title: 'operation.configurationPlan',
  page: operationConfigurationPlanInfoGetPageByCondition,
  query: { vesselId: '', queryType: '1', formDateStart: '', formDateEnd: '' },
  filters: [
    search('word.keyword'),
    menu('month', operationConfigurationPlanInfoMonthOptions, {
      // The server looks for the chosen month in both.
      writes: (month) => ({ month, queryType: month }),
    }),
  ],
  card: {
    title: ['word.month', 'month'],
    lines: [['operation.jetFuelAllocationSchedule', 'configurationName'], ['word.remarks', 'remarks'], ...maker()],
  },
  opens: 'configurationPlanDetail',
})

const schedule = documentTab('operation.monthlySchedule', {
  name: 'configurationName',
  picture: 'appendixPath',
  lines: [['word.creationDate', 'updateDate']],
  file: 'appendixId',
})
const scheduleOf = ({ appendix }: Data): Data => appendix ?? {}

export const configurationPlanDetail = recordDetail({
  title: 'operation.configurationPlan',
  record: operationConfigurationPlanInfoFindInfoById,
  tabs: [
    basics([['word.month', 'month'], ...maker()]),
    { ...schedule, sections: within(scheduleOf, schedule.sections) },
  ],
})
