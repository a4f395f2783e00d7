/*
 * Shows the amounts of one quotation from a comparison, by category. The quotation is not fetched
 * here: the previous screen hands it over, and its `parityViews` are regrouped by
 * `keyProjectsLast` before the sections read them as `groups`.
 */
import { defineComponent, h } from 'vue'
import type { Data } from '@/api/call'
import { t } from '@/lang'
import { handedOver } from '@/router/navigation'
import { cells, childCards, when } from '@/shared/records/sections'
import ListPage from '@/shared/records/ListPage.vue'
import RecordSections from '@/shared/records/RecordSections.vue'
import { valueOf } from '@/shared/records/values'
import { amount } from '../amounts'
import { keyProjectsLast } from './comparedAmounts'
import { yardName } from './quotationsOnCard'

/**
 * Gives one paragraph for each child of a group, such as "Shaft: renew"; a group without children
 * gives none.
 */
const items = ({ record }: { record: Data }) =>
  (record.children ?? []).map((item: Data) => h('p', `${valueOf(item, 'project')}: ${valueOf(item, 'content')}`))

/**
 * The group cards have no lines of their own, only a title with the total and the items from
 * `items`. The test of `groups.length` relies on `groups` being an array, which the component
 * ensures.
 */
const sections = [
  { component: ({ record }: { record: Data }) => h('h3', valueOf(record, yardName)) },
  cells([
    ['rp.planRepair.addTotalMoney', amount('unpriced', '元')],
    ['rp.planRepair.averagePrice', amount('average', '元')],
    ['rp.planRepair.quotatStandard', 'quotationStandard'],
    ['rp.planRepair.cycle', 'cycle'],
  ]),
  ...when(({ groups }) => groups.length, [
    childCards('groups', {
      title: [{ label: ({ projectType }) => projectType ?? '' }, amount('totalPrice', '元')],
      lines: [],
      more: items,
    }),
  ]),
]

/** What a compared quotation comes to, by category. The comparison hands it over. */
export const parityMoneyDetail = defineComponent(() => {
  // If `info` is undefined, the empty default lets the screen open without amounts.
  const { info: quotation = {} } = handedOver<{ info: Data }>()
  // Built once during setup, as the quotation handed over is not fetched again; missing
  // `parityViews` count as no groups.
  const record = { ...quotation, groups: keyProjectsLast(quotation.parityViews ?? []) }
  return () =>
    h(
      ListPage,
      {
        title: t('rp.planRepair.parityMoneyDetail'),
        tabs: [{ title: t('crewManage.common.basicInfo'), slot: 'amounts' }],
        source: {},
      },
      { amounts: () => h(RecordSections, { record, sections }) },
    )
})
