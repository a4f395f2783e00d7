/*
 * Renders single record sections without a whole screen, to check who sees the granted amount of a
 * budget and how deep the cost subjects are nested.
 */
import type { Data } from '@/api/call'
import { mount } from '@vue/test-utils'
import { h } from 'vue'
import { expect, test, vi } from 'vitest'
import { approvedTotal } from '@/shared/records/approvedTotal'
import RecordSections from '@/shared/records/RecordSections.vue'
import type { Section } from '@/shared/records/sections'
import { writeRecord } from '@/utils/deviceStore'
import { subjectsOfDepartment } from './budgetSubjects'

// The sections are mounted without a router, so useRouter gets an empty object in its place.
vi.mock('vue-router', () => ({ useRouter: () => ({}) }))

const show = (section: Section, record: Data) =>
  mount({ render: () => h(RecordSections, { record, sections: [section] }) })

test.each([
  ['to a user who approves the budget', { taskId: 'T1', statusFlag: '1', spAmount: '1,234.5' }, '1,234.5CNY'],
  ['after the approval', { statusFlag: '11', spAmount: 0 }, '0.00CNY'],
  ['to nobody else before the approval', { taskId: '', statusFlag: '3', spAmount: 5 }, undefined],
])('the granted amount of a budget is shown %s', (_when, record, total) => {
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  const foot = show(approvedTotal, record)
  // Only the part after the full-width colon is compared, which leaves out the label. A missing
  // paragraph gives undefined, the expected result of the third row.
  expect(foot.find('p').exists() ? foot.text().split('：')[1] : undefined).toBe(total)
})

test('a subject shows the subjects directly below it, but no deeper ones', () => {
  const record = {
    detailInfoList: [{ subjectDetailName: 'A', children: [{ subjectDetailName: 'B', children: [{ subjectDetailName: 'C' }] }] }],
  }
  const cards = show(subjectsOfDepartment, record)
  // A title may begin with a label, so only its last character is compared. This works because the
  // names have one letter each.
  expect(cards.findAll('h3').map((title) => title.text().at(-1))).toEqual(['A', 'B'])
})
