import { h } from 'vue'
import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Card, Mark } from '@/shared/cells/card'
import { childCards, type Section } from '@/shared/records/sections'
import SubSubjects from './SubSubjects.vue'

const subSubjectMark = (): Mark => ({
  icon: 'bookmark-o',
  color: 'var(--van-primary-color)',
  meaning: t('sea.subSubject'),
})

/** A card for each cost subject of a budget. It contains the cards of the subjects directly below. */
export const subjectCards = (field: string, subject: Card, subSubject = subject): Section =>
  childCards(field, {
    ...subject,
    more: ({ record }: { record: Data }) => [
      subject.more && h(subject.more, { record }),
      h(SubSubjects, { record, card: { colon: '：', mark: subSubjectMark, ...subSubject } }),
    ],
  })

/** What a department wants to spend on each subject. */
export const subjectsOfDepartment = subjectCards('detailInfoList', {
  title: ['cost.monthlyBudget.subjectName', 'subjectDetailName'],
  lines: [
    ['cost.monthlyBudget.budgemoney', 'estAmount'],
    ['cg.sparePurchase.remark', 'remark'],
  ],
})
