import type { Data } from '@/api/call'
import type { Decision } from '@/shared/approval/approvalMethods'
import type { Check } from '@/shared/forms/checks'
import { isCode } from '@/utils/isCode'
import { isSet } from '@/utils/isSet'
import { user } from '@/utils/session'
import { settings } from '@/utils/settings'

/** A suggestion with a checkbox. The texts are Chinese in both languages. */
export interface Suggestion {
  id: string
  /** The parts of its text. An input field follows each part that has an `entry`, the field's name. */
  parts: readonly (readonly [text: string, entry?: string])[]
}

/** The suggestions of the department that received a regulatory item. */
export const departmentSuggestions: readonly Suggestion[] = [
  { id: '1', parts: [['1.组织学习']] },
  { id: '2', parts: [['2.传递到相关船舶和岗位']] },
  { id: '3', parts: [['3.纳入体系文件']] },
  { id: '4', parts: [['4.制定专项方案落实']] },
]

/** The deputy manager's proposals, with the procedures of the safety management system (SMS). */
export const deputyProposals: readonly Suggestion[] = [
  { id: '1', parts: [['1.组织学习，《SMS培训程序》']] },
  { id: '2', parts: [['2.传递到相关船舶和岗位，《SMS信息传递程序》']] },
  { id: '3', parts: [['3.纳入体系文件，《SMS文件控制程序》']] },
  {
    id: '4',
    parts: [
      ['4、制定专项方案落实，主办部门', 'hostDept'],
      ['，协办部门', 'assistDept'],
    ],
  },
  { id: '5', parts: [['5.其他相关要求：', 'otherRequirement']] },
]

/** A regulatory item while it is being handled. */
export interface HandlingForm {
  /** The record with the user's changes. All of it is sent back. */
  item: Data
  /** Whether the user is the deputy manager and can fill in his part. */
  byDeputy: boolean
  /** The ids of the proposals that the deputy manager has ticked. */
  proposed: string[]
  /** The texts in the input fields of all proposals, by the fields' names. */
  entries: Record<string, string>
}

/** The names of a proposal's input fields. */
const entriesOf = (id: string): string[] =>
  deputyProposals.filter((proposal) => proposal.id === id).flatMap(({ parts }) => parts.flatMap(([, entry]) => entry ?? []))

/** The ids of suggestions as texts, because the server may send numbers. */
export const tickedIds = (suggestions: Data[]): string[] => suggestions.map(({ id }) => String(id))

export function handlingForm(record: Data): HandlingForm {
  const proposals: Data[] = record.vicePresidentProposalList ?? []
  const isDeputy = !!settings.deputyManagerRoleId && user().majorRoleId === settings.deputyManagerRoleId
  return {
    item: {
      ...record,
      receiveDeptOpinionList: record.receiveDeptOpinionList ?? [],
      vicePresidentProposalList: proposals,
    },
    byDeputy: isDeputy && isCode(record.statusId, '1', '2') && !!record.taskId,
    proposed: tickedIds(proposals),
    entries: Object.fromEntries(
      deputyProposals.flatMap(({ id }) => {
        const stored = proposals.find((proposal) => isCode(proposal.id, id))
        return entriesOf(id).map((entry) => [entry, stored?.[entry] ?? ''])
      }),
    ),
  }
}

/** Input fields turn null into an empty text. */
const textOf = (value: unknown) => JSON.stringify(value ?? '')

/** The fields that the user has changed since the form was loaded. */
const changesIn = (edited: Data, loaded: Data): Data =>
  Object.fromEntries(Object.entries(edited).filter(([field, value]) => textOf(value) !== textOf(loaded[field])))

/** Takes over a newer version of the record, but keeps what the user has changed since the previous one was loaded. */
export function updatedForm({ item, proposed, entries }: HandlingForm, previous: Data, latest: Data): HandlingForm {
  const [loaded, form] = [handlingForm(previous), handlingForm(latest)]
  return {
    ...form,
    item: { ...form.item, ...changesIn(item, loaded.item) },
    entries: { ...form.entries, ...changesIn(entries, loaded.entries) },
    ...changesIn({ proposed }, loaded),
  }
}

/** Whether a proposal is ticked but one of its input fields is empty. */
const isIncomplete = (id: string) => (form: HandlingForm) =>
  form.proposed.includes(id) && entriesOf(id).some((entry) => !form.entries[entry])

const byDeputy: Check<HandlingForm>[] = [
  [({ item }) => !item.vicePresidentComment, () => '请输入副总经理办理意见'],
  [({ proposed }) => !proposed.length, () => '请选择至少一个办理建议'],
  [isIncomplete('4'), () => '请补全办理意见第四条信息'],
  [isIncomplete('5'), () => '请补全办理意见第五条信息'],
  [({ item }) => !item.deptId, () => '请选择处理部门'],
]
const byOthers: Check<HandlingForm>[] = [
  [({ item }) => isSet(item.oneOpen) && !item.deptHandleSituation, () => '请输入相关部门办理情况'],
  [({ item }) => isSet(item.twoOpen) && !item.designatedMonitoring, () => '请输入指定人员监控'],
]

/** What the form must contain before an approval or a return. */
export const handlingChecks = (form: HandlingForm): Check<HandlingForm>[] => [...(form.byDeputy ? byDeputy : []), ...byOthers]

/** The record to send with a decision. Only an approval changes the proposals. */
export function withDecision({ item, proposed, entries }: HandlingForm, { approved, auditMind }: Decision): Data {
  const proposals = proposed.map((id) => ({
    id,
    ...Object.fromEntries(entriesOf(id).map((entry) => [entry, entries[entry]])),
  }))
  return {
    ...item,
    ...(approved && { vicePresidentProposalList: proposals }),
    approved,
    auditMind,
    needReapply: !approved,
  }
}
