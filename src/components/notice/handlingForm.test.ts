/*
 * Tests the form for a regulatory item, from loading a record to the data sent with a decision.
 * `handlingForm` builds the form from the record, the logged-in user and the settings;
 * `handlingChecks` picks the checks that apply, and `withDecision` builds the result. The user and
 * the settings are shared state, so they are reset before each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { settings } from '@/utils/settings'
import { firstError } from '@/shared/forms/checks'
import { withDecision, handlingChecks, handlingForm, type HandlingForm } from './handlingForm'

const role = 'a1b2c3'
/**
 * Both lists are null, as in an item nobody has filled in, and `extra` stands for a field that the
 * form does not know but must send back.
 */
const item = { id: '7', statusId: '2', taskId: 'T7', vicePresidentProposalList: null, receiveDeptOpinionList: null, extra: 1 }

beforeEach(() => {
  settings.deputyManagerRoleId = role
  writeRecord('user', { majorRoleId: role })
})

test.each([
  ['with his task', {}, true],
  ['in the first state', { statusId: '1' }, true],
  ['in a later state', { statusId: '3' }, false],
  ['without a task', { taskId: '' }, false],
])('the deputy manager can fill in his part %s: %j, %s', (_, fields, byDeputy) => {
  expect(handlingForm({ ...item, ...fields }).byDeputy).toBe(byDeputy)
})

test('numbers from the server have the same meaning as texts', () => {
  const proposals = [{ id: 4, hostDept: '海务部' }]
  const form = handlingForm({ ...item, statusId: 2, vicePresidentProposalList: proposals })
  expect([form.byDeputy, form.proposed, form.entries.hostDept]).toEqual([true, ['4'], '海务部'])
})

test('only the role in the settings makes a user the deputy manager', () => {
  writeRecord('user', { majorRoleId: 'other' })
  expect(handlingForm(item).byDeputy).toBe(false)
  // With no role in the settings and none for the user the two ids are equal, so it is the check
  // for an empty setting that denies him the part.
  settings.deputyManagerRoleId = ''
  writeRecord('user', { majorRoleId: '' })
  expect(handlingForm(item).byDeputy).toBe(false)
})

test('the checks report the missing fields one by one, in order', () => {
  const form = handlingForm({ ...item, oneOpen: true, twoOpen: true })
  // Each step names the warning expected before its field is filled in. The order comes from the
  // checks and not from the ticks: '5' is pushed before '4', yet the fields of proposal 4 are
  // asked for first.
  const steps: [warning: string | undefined, fillIn: (form: HandlingForm) => unknown][] = [
    ['请输入副总经理办理意见', () => (form.item.vicePresidentComment = ' ')],
    ['请选择至少一个办理建议', () => form.proposed.push('5', '4')],
    ['请补全办理意见第四条信息', () => (form.entries.hostDept = '海务部')],
    ['请补全办理意见第四条信息', () => (form.entries.assistDept = '机务部')],
    ['请补全办理意见第五条信息', () => (form.entries.otherRequirement = '书面回复')],
    ['请选择处理部门', () => (form.item.deptId = 'D03')],
    ['请输入相关部门办理情况', () => (form.item.deptHandleSituation = '已自查')],
    ['请输入指定人员监控', () => (form.item.designatedMonitoring = '属实')],
    [undefined, () => {}],
  ]
  for (const [warning, fillIn] of steps) {
    expect(firstError(form, handlingChecks(form))).toBe(warning)
    fillIn(form)
  }
  writeRecord('user', { majorRoleId: 'other' })
  // The text '0' counts as not set, so the fields of the other departments are not required
  // either.
  const formOfOthers = handlingForm({ ...item, oneOpen: '0', twoOpen: '0' })
  expect(firstError(formOfOthers, handlingChecks(formOfOthers))).toBeUndefined()
})

test('an approval sends the ticked proposals, a return the stored ones', () => {
  const stored = [{ id: '4', hostDept: '海务部', assistDept: null, otherRequirement: null }]
  const form = handlingForm({ ...item, vicePresidentProposalList: stored })
  expect(form.entries).toEqual({ hostDept: '海务部', assistDept: '', otherRequirement: '' })
  form.proposed.push('1', '5')
  form.entries = { hostDept: '海务部', assistDept: '机务部', otherRequirement: '书面回复' }

  const base = { ...item, receiveDeptOpinionList: [] }
  expect(withDecision(form, { approved: true, auditMind: '审核通过' })).toEqual({
    ...base,
    vicePresidentProposalList: [
      { id: '4', hostDept: '海务部', assistDept: '机务部' },
      { id: '1' },
      { id: '5', otherRequirement: '书面回复' },
    ],
    approved: true,
    auditMind: '审核通过',
    needReapply: false,
  })
  // The ticks and texts changed above have no effect on a return: the list loaded from the server
  // goes back, nulls included.
  expect(withDecision(form, { approved: false, auditMind: '缺附件' })).toEqual({
    ...base,
    vicePresidentProposalList: stored,
    approved: false,
    auditMind: '缺附件',
    needReapply: true,
  })
  expect(withDecision(handlingForm(item), { approved: false, auditMind: '' }).vicePresidentProposalList).toEqual([])
})
