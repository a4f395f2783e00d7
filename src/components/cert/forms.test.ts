/*
 * Tests the certificate forms: a table checks the validation rules alone, then the other cases
 * mount the whole app at a route, fill in fields and inspect the requests that reached
 * apiClient.send. The shared `responses` map plays the server, with one entry per request path. A
 * case may change an entry between two steps to imitate a colleague's edit, a renewal or a lost
 * connection. beforeEach rebuilds the map and the stored session, and open() sets the `router` and
 * `form` that the helpers use, so it has to run before them.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { afterEach, beforeAll, beforeEach, describe, expect, it, test, vi, type MockInstance } from 'vitest'
import { h, type Component } from 'vue'
import { createWebHashHistory, createRouter, type Router } from 'vue-router'
import type { Data } from '@/api/call'
import App from '@/App.vue'
import { setLanguage } from '@/lang'
import { dropAllScreens, watchKeptScreens } from '@/router/keptScreens'
import { firstError } from '@/shared/forms/checks'
import { certificateChecks, renewalChecks } from './certificateChecks'
import DatePopup from '@/shared/forms/DatePopup.vue'
import DayField from '@/shared/forms/DayField.vue'
import CertificateForm from './CertificateForm.vue'
import ChoiceField from './ChoiceField.vue'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { alert } from '@/utils/dialogs'
import { apiClient } from '@/utils/request'
import { hasUnfinishedWork } from '@/utils/unfinished'
import FilesField from './FilesField.vue'
import * as screens from './screens'

// The confirm mock answers yes at once, so a deletion goes through without a dialog. The alert
// mock records the messages that the cases assert.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), confirm: async () => true }))

/** As the server sends it: with numbers and null, where the form has texts. */
const certificate: Data = {
  id: '7',
  crtId: 'C7',
  version: 2,
  compId: 'C001',
  crtName: '国际载重线证书',
  vesselId: 'V1',
  crtTypeId: 'T1',
  issueDeptId: 'A1',
  startDate: '2024-03-01',
  usefulLife: '0',
  endDate: '2029-02-28',
  windowPeriodFront: 0,
  windowPeriodBack: null,
  commonUseFlag: '1',
  appendixFileUrls: 'F1,F2,F3',
  crtWarning: 'warningChange',
}

beforeAll(async () => {
  // Labels and messages are asserted in Chinese, and row() finds fields by their Chinese label, so
  // the language is set before anything is mounted.
  setLanguage('zh')
})

// Several rows break two rules at once, so the expected message also fixes the order of the
// checks: a blank name is reported before an empty ship. A row without a message has to pass. With
// usefulLife 1, an empty end date and an empty front window period are fine, but a typed '1.5' is
// still refused.
test.each<[object, string?]>([
  [{}],
  [{ crtName: ' ', vesselId: '' }, '中文名称不能为空'],
  [{ vesselId: '', crtTypeId: '' }, '船舶名称不能为空'],
  [{ crtTypeId: '', issueDeptId: '' }, '证书类型不能为空'],
  [{ issueDeptId: '', startDate: '' }, '发证机构不能为空'],
  [{ startDate: '', endDate: '' }, '发证日期不能为空'],
  [{ endDate: null, windowPeriodFront: '' }, '到期日期不能为空'],
  [{ windowPeriodFront: '' }, '窗口期（前）不能为空'],
  [{ usefulLife: 1, endDate: '', windowPeriodFront: '' }],
  [{ usefulLife: 1, windowPeriodFront: '1.5' }, '窗口期（前）必须为大于等于0整数'],
  [{ windowPeriodBack: '-1', amount: '0' }, '窗口期（后）必须为大于等于0整数'],
  [{ amount: '0' }, '数量必须为大于0整数'],
  [{ amount: '007' }],
  [{ replacementCost: '12.345' }, '换证费用必须为大于0整数或小数'],
  [{ replacementCost: '12.3' }, '币种不能为空'],
  [{ replacementCost: '12.3', currencyId: '1' }],
])('a renewal with %o has the error %s', (changes, error) => {
  // The base certificate passes all checks, as the row without changes shows, so an error can come
  // only from the changes.
  const record = { ...certificate, ...changes }
  expect(firstError(record, renewalChecks)).toBe(error)
  // Only renewals have costs.
  expect(firstError(record, certificateChecks)).toBe('replacementCost' in changes ? undefined : error)
})

describe('the certificate forms', () => {
  let router: Router
  let form: VueWrapper
  let send: MockInstance<typeof apiClient.send>
  // Maps a request path to its data, to an Error, or to a promise that keeps the request waiting.
  let responses: Record<string, unknown>

  beforeEach(() => {
    // The mock is created once for the whole file, so calls from the previous case have to be
    // cleared.
    vi.mocked(alert).mockClear()
    // jsdom has no layout, so every element counts as hidden, and a hidden list doesn't load.
    vi.spyOn(HTMLElement.prototype, 'offsetParent', 'get').mockReturnValue(document.body)
    localStorage.clear()
    writeRecord('userInfo', { compId: 'C001', userId: 'U1' })
    writeRecord('user', { staffId: 'P1' })
    // The prefix completes the names that the permission checks ask for: CheckCrt becomes
    // CertificateManage-CheckCrt, which maySurvey() needs.
    writeRecord('rules', { resourceIds: ['EditCrt', 'CheckCrt', 'DeleteCrt'].map((right) => `CertificateManage-${right}`) })
    deviceStore.set('systemFileUrl', 'http://files/')
    responses = { '/certificate/query/getDetail': certificate, '/appendix/api/saveFiles': ['N1'] }
    send = vi.spyOn(apiClient, 'send').mockImplementation(async ({ path }) => {
      // The entry is looked up on each request, so a change in the middle of a case affects the
      // next request. A path without an entry succeeds with undefined as its data.
      const response = await responses[path]
      // An Error stands for a broken connection, and an object with a code for a refusal by the
      // server. Both reject, so a normal record in `responses` must not have a code.
      if (response instanceof Error || (response as Data)?.code) throw response
      return { code: '200', data: response } as never
    })
  })
  afterEach(() => {
    // This unmounts what open() mounted last. A case that opens a second screen therefore has to
    // unmount the first one itself.
    form.unmount()
    dropAllScreens()
  })

  // Each export of ./screens gets a route, so a form can move on to another screen, such as the
  // list after a save, and the case can assert the route's name.
  async function open(name: keyof typeof screens, query = {}): Promise<void> {
    const componentOf = (name: keyof typeof screens) => ({
      name,
      // The list is replaced by an empty paragraph, so arriving there after a save sends no
      // requests of its own.
      render: () => h(name === 'CertList' ? 'p' : screens[name]),
    })
    router = createRouter({
      history: createWebHashHistory(),
      routes: [
        { path: '/home', component: { render: () => null } },
        ...(Object.keys(screens) as (keyof typeof screens)[]).map((name) => ({
          name,
          path: `/${name}`,
          component: componentOf(name),
        })),
      ],
    })
    watchKeptScreens(router)
    // The navigation finishes before the app is mounted, so the screen finds its query in the
    // route from the start.
    await router.push({ name, query })
    form = mount(App, { global: { plugins: [router] } })
    await flushPromises()
  }

  // The first field whose text starts with the label wins, so a label has to be long enough to
  // tell fields apart, as with the front and back window periods. An unknown label makes the next
  // call on the result throw.
  const row = (label: string) => form.findAll('.van-field').find((field) => field.text().startsWith(label))!
  const save = async () => {
    await form.find('.van-nav-bar__right button').trigger('click')
    await flushPromises()
  }
  // Returns the bodies in the order of sending. Failed requests are included, since the spy
  // records a call before its response is known.
  const sentTo = (path: string) => send.mock.calls.filter(([request]) => request.path === path).map(([{ body }]) => body)
  // Emits the component's own event instead of operating its popup. The index selects among
  // several fields of one kind: choose(DatePopup, day, 1) addresses the second.
  const choose = (field: Component, value: string, index = 0) =>
    form.findAllComponents(field)[index]!.vm.$emit(field === DatePopup ? 'pick' : 'update:modelValue', value)

  it('saves the edited fields and keeps all others, including files whose list failed to load', async () => {
    responses['/appendix/query/getFileList'] = new Error('no connection')
    await open('CertDetail', { id: '7', crtId: 'C7' })
    // Opening the form must not count as an edit, even though the list of files has just failed to
    // load.
    expect(hasUnfinishedWork()).toBe(false)
    await row('证书编号').find('input').setValue('LL-1')
    expect(hasUnfinishedWork()).toBe(true)
    // Ticking the box turns usefulLife from 0 to 1 and empties the end date; both are expected in
    // the request.
    await row('到期日期').find('.van-checkbox').trigger('click')
    await save()
    const sent = { ...certificate, crtNo: 'LL-1', usefulLife: 1, endDate: '' }
    // The whole array is compared, so a second update would fail the case. The ids F1, F2 and F3
    // have to be sent although the form couldn't list the files.
    expect(sentTo('/certificate/api/update')).toEqual([expect.objectContaining(sent)])
  })

  it('keeps unsaved edits while the user adds a survey, and reloads the surveys', async () => {
    await open('CertDetail', { id: '7', crtId: 'C7' })
    await row('证书编号').find('input').setValue('LL-1')
    await form.findAll('.van-tab')[1]!.trigger('click')
    await form.get('.schedule').trigger('click')
    await flushPromises()
    expect(router.currentRoute.value.name).toBe('CertCheckAdd')

    const surveys = () => sentTo('/certificateSurvey/query/getPage').length
    const before = surveys()
    // The server now differs from the form in two fields. The saved body has to take crtNo from
    // the user, LL-1 and not LL-0, and the untouched surveyDate from the server.
    responses['/certificate/query/getDetail'] = { ...certificate, crtNo: 'LL-0', surveyDate: '2026-04-01' }
    router.back()
    // router.back() returns no promise, so the case polls until one more request for the surveys
    // has been sent.
    await vi.waitFor(() => expect(surveys()).toBe(before + 1))
    await flushPromises()
    expect(form.get('.van-tab--active').text()).toBe('检验信息')

    await form.findAll('.van-tab')[0]!.trigger('click')
    expect(row('证书编号').find('input').element.value).toBe('LL-1')
    await save()
    const sent = expect.objectContaining({ crtNo: 'LL-1', surveyDate: '2026-04-01', usefulLife: 0 })
    expect(sentTo('/certificate/api/update')).toEqual([sent])
  })

  it('treats a 0 from the server as empty, but refuses a typed 0', async () => {
    responses['/certificate/query/getDetail'] = { ...certificate, amount: 0 }
    await open('CertDetail', { id: '7' })
    // The stored 0 counts as no amount, so this '0' is the user's own input and gets checked.
    await row('数量').find('input').setValue('0')
    await save()
    expect(alert).toHaveBeenLastCalledWith('数量必须为大于0整数')
    await row('数量').find('input').setValue('')
    form.unmount()
    // In a fresh form nobody has touched the amount, so the stored 0 must pass the check and be
    // sent as an empty text.
    await open('CertDetail', { id: '7' })
    await save()
    expect(sentTo('/certificate/api/update')).toEqual([expect.objectContaining({ amount: '' })])
    form.unmount()

    const crtSurvey = { surveyId: 'S1', surveyItemId: 'I1', surveyBodyId: 'A1', surveyFinishDate: '2026-04-01', surveyCost: 0 }
    responses['/certificate/query/getDetail'] = { ...certificate, crtSurvey }
    await open('CertCheckComplete', { id: '7' })
    // The stored cost of 0 passes as empty, so the first error concerns the next survey's item.
    // Once a 0 is typed, the cost is refused before that item is reached.
    await save()
    expect(alert).toHaveBeenLastCalledWith('下次检验项目不能为空')
    await row('检验费用').find('input').setValue('0')
    await save()
    expect(alert).toHaveBeenLastCalledWith('检验费用必须为大于0整数或小数')
  })

  it('refuses an invalid number and leaves it as it was typed', async () => {
    await open('CertDetail', { id: '7' })
    // JavaScript's Number() would read '1e3' as 1000, so a plain conversion would let it through.
    for (const typed of ['12,5', '1e3']) {
      await row('数量').find('input').setValue(typed)
      await save()
      // The typed text and the latest message are compared together, which shows that the refusal
      // didn't alter the field.
      expect([row('数量').find('input').element.value, vi.mocked(alert).mock.lastCall]).toEqual([typed, ['数量必须为大于0整数']])
    }
    expect(sentTo('/certificate/api/update')).toEqual([])
  })

  it('removes line breaks from a name, and tells the user that only nine files are possible', async () => {
    await open('CertDetail', { id: '7' })
    // The inner line break becomes a space and the one at the end disappears, as the expected name
    // shows.
    await row('中文名称').find('textarea').setValue('国际载重线\n证书\n')
    const picker = form.get<HTMLInputElement>('.files-field input[type=file]')
    const files = Array.from({ length: 12 }, (_, index) => new File([''], `${index}.pdf`))
    // A script can't assign an array to the files of a file input, so the property is redefined on
    // this element before the change event.
    Object.defineProperty(picker.element, 'files', { value: files })
    await picker.trigger('change')
    expect(alert).toHaveBeenLastCalledWith('最多9个附件，其余文件未添加')
    // The previews appear with a delay, so the case polls for them. Of the twelve files, nine
    // remain.
    await vi.waitFor(() => expect(form.findAll('.van-uploader__preview')).toHaveLength(9))
    // Emptying the field spares the save an upload, for which `responses` has no entry here.
    form.findComponent(FilesField).vm.$emit('update:modelValue', [])
    await save()
    expect(sentTo('/certificate/api/update')).toEqual([expect.objectContaining({ crtName: '国际载重线 证书' })])
  })

  it('renews a certificate without the dates, costs and files of the old version', async () => {
    await open('CertChange', { id: '7' })
    await save()
    // The stored certificate has an issue date, so this message proves that the renewal form
    // doesn't take it over.
    expect(alert).toHaveBeenLastCalledWith('发证日期不能为空')
    choose(DayField, '2026-03-01')
    await row('到期日期').find('.van-checkbox').trigger('click')
    await save()
    const renewed = { id: '7', crtId: 'C7', version: 2, compId: 'C001', crtWarning: 'warningChange' }
    // For a certificate that never expires, validTime is a single space; the case that creates one
    // with an end date expects an empty text.
    const cleared = { endDate: '', replacementCost: '', currencyId: '', validTime: ' ', appendixFileUrls: '' }
    const body = { ...renewed, ...cleared, startDate: '2026-03-01', usefulLife: 1 }
    expect(sentTo('/certificate/api/change')).toEqual([expect.objectContaining(body)])
  })

  it.each(['CertDetail', 'CertChange'] as const)('%s limits only what the user types, not what is stored', async (name) => {
    // The remark has 606 characters: five, a line break, and 300 times two.
    const remark = `正本在船上\n${'副本'.repeat(300)}`
    const stored = { remark, crtNo: 'X'.repeat(120), windowPeriodFront: '90', amount: '123456789012' }
    responses['/certificate/query/getDetail'] = { ...certificate, ...stored, usefulLife: 1 }
    await open(name, { id: '7' })
    choose(DayField, '2026-03-01')
    await row('制造厂').find('input').setValue('M'.repeat(101))
    // The user corrects a word: he deletes it, and types another one.
    for (const typed of [remark.replace('正本', ''), remark.replace('正本', '原件'), `${remark}x`]) {
      // Deleting the word leaves 604 characters, and the replacement brings it back to 606, the
      // stored length, so both are accepted. The last text would have 607 and is dropped, so the
      // corrected remark is the one sent. The limit must not shrink with the shortened text, or
      // the second step would fail.
      await row('备注').find('textarea').setValue(typed)
    }
    // The renewal form starts without the tick and needs it in place of an end date. CertDetail
    // shows it already because of the stored usefulLife, and a click would remove it.
    if (name === 'CertChange') await row('到期日期').find('.van-checkbox').trigger('click')
    await save()
    // Each screen uses one of the two paths, so the first entry of the joined lists is its
    // request.
    const [sent] = [...sentTo('/certificate/api/update'), ...sentTo('/certificate/api/change')]
    expect(sent).toMatchObject({ ...stored, remark: remark.replace('正本', '原件'), manufacturer: 'M'.repeat(100) })
  })

  it('creates a certificate with its files only once if the save button is pressed twice', async () => {
    await open('CertAdd')
    await row('中文名称').find('input').setValue('船级证书')
    const [ships, types, agencies] = form.findAllComponents(ChoiceField)
    ships!.vm.$emit('choose', { vesselId: 'V1', vesselName: '海鸿' })
    types!.vm.$emit('choose', { crtTypeId: 'T1' })
    agencies!.vm.$emit('choose', { issueDeptId: 'A1' })
    choose(DayField, '2026-03-01')
    choose(DatePopup, '2031-02-28', 1)
    await row('窗口期（前）').find('input').setValue('90')
    const file = { appendixName: '扫描件.pdf', appendixPath: 'saas/1.pdf', appendixSize: '1KB' }
    // The id in the upload's reply must not reach saveFiles: the attachment expected below has
    // none, and toEqual would report an extra one.
    responses['/appendix/api/uploadFiles'] = { ...file, id: 'not ours' }
    form.findComponent(FilesField).vm.$emit('update:modelValue', [{ file: new File(['x'], '扫描件.pdf') }])
    // Both clicks happen before the first save has finished. The assertions then allow one
    // saveFiles and one create request.
    await Promise.all([save(), save()])

    // The attachment belongs to the chosen ship, and its uid is the staffId P1 from the session,
    // not the userId U1.
    const attachment = { ...file, appendixType: 'B', fromTableName: 'certificate_info', vesselId: 'V1', uid: 'P1' }
    const newAppendixs = [{ ...attachment, url: 'http://files/saas/1.pdf', name: '扫描件.pdf', status: 'success' }]
    expect(sentTo('/appendix/api/saveFiles')).toEqual([{ newAppendixs, oldAppendixIds: '' }])
    // N1 is the id that saveFiles returned, so the files have to be stored before the certificate
    // is created.
    const body = { compId: 'C001', usefulLife: 0, endDate: '2031-02-28', validTime: '', appendixFileUrls: 'N1' }
    expect(sentTo('/certificate/api/create')).toEqual([expect.objectContaining(body)])
    expect(router.currentRoute.value.name).toBe('CertList')
  })

  it('completes the open survey and schedules the next one in one request, if there is an open survey', async () => {
    await open('CertCheckComplete', { id: '7' })
    await save()
    // The default certificate has no crtSurvey, so there is nothing to complete and the save must
    // not send anything.
    expect(sentTo('/certificateSurvey/api/save')).toEqual([])
    form.unmount()

    const crtSurvey = { surveyId: 'S1', crtId: 'C7', version: 2, surveyItemId: 'I1', surveyBodyId: 'A1', surveyDate: '2026-04-01' }
    responses['/certificate/query/getDetail'] = { ...certificate, crtSurvey }
    responses['/certificateSurvey/query/getDetail'] = crtSurvey
    await open('CertCheckComplete', { id: '7' })
    choose(DayField, '2026-04-02')
    await row('检验费用').find('input').setValue('12.5')
    await save()
    // A cost needs a currency. Emptying the cost below lifts that rule, and the check moves on to
    // the next survey.
    expect(alert).toHaveBeenLastCalledWith('币种不能为空')
    await row('检验费用').find('input').setValue('')
    await save()
    expect(alert).toHaveBeenLastCalledWith('下次检验项目不能为空')
    // The first three choice fields are skipped; the fourth and fifth hold the next survey's item
    // and agency.
    const [, , , item, body] = form.findAllComponents(ChoiceField)
    item!.vm.$emit('choose', { surveyItemId: 'I2' })
    body!.vm.$emit('choose', { surveyBodyId: 'A1' })
    choose(DayField, '2027-04-01', 1)
    let noRenewal = (_: object) => {}
    // This request stays open until the case calls noRenewal, so the save pauses in its search for
    // a renewal.
    responses['/certificate/query/getHistoryPage'] = new Promise((resolve) => (noRenewal = resolve))
    await save()
    // A colleague changes the survey while the form still looks for a renewal.
    responses['/certificateSurvey/query/getDetail'] = { ...crtSurvey, remark: 'from a colleague' }
    // An answer without records means that there is no renewal. The colleague's remark in the
    // request proves that the survey is read after this answer, not before.
    noRenewal({})
    await flushPromises()
    expect(sentTo('/certificateSurvey/api/save')).toEqual([
      {
        currentSurvey: expect.objectContaining({ ...crtSurvey, surveyFinishDate: '2026-04-02', remark: 'from a colleague' }),
        nextSurvey: expect.objectContaining({ crtId: 'C7', version: 2, surveyItemId: 'I2', surveyDate: '2027-04-01' }),
      },
    ])
  })

  it('does not complete a survey again that a colleague has completed', async () => {
    const survey = { surveyId: 'S1', surveyItemId: 'I1', surveyBodyId: 'A1', surveyItem: '年度检验', surveyFinishDate: null }
    responses['/certificateSurvey/query/getDetail'] = survey
    await open('CertCheckComplete', { surveyId: 'S1' })
    // The first day field is the finish date of the open survey, the second the date of the next
    // one.
    for (const [index, day] of ['2026-04-02', '2027-04-01'].entries()) choose(DayField, day, index)
    const [, , , item, body] = form.findAllComponents(ChoiceField)
    item!.vm.$emit('choose', { surveyItemId: 'I2' })
    body!.vm.$emit('choose', { surveyBodyId: 'A1' })
    // The survey was open when the form loaded and has a finish date now. The save has to read it
    // again to notice.
    responses['/certificateSurvey/query/getDetail'] = { ...survey, surveyFinishDate: '2026-04-01' }
    await save()
    expect(alert).toHaveBeenLastCalledWith('该记录已被处理或删除，本次操作未保存')
    expect(sentTo('/certificateSurvey/api/save')).toEqual([])
  })

  it.each(['CertCheckAdd', 'CertCheckComplete'] as const)(
    '%s files the next survey under the renewed certificate, or saves nothing if there is none',
    async (name) => {
      const survey = { surveyId: 'S1', crtId: 'C7', version: 2, surveyItemId: 'I1', surveyBodyId: 'A1', surveyFinishDate: '2026-04-01' }
      responses['/certificateSurvey/query/getDetail'] = survey
      await open(name, { surveyId: 'S1', crtId: 'C7', version: 2 })
      // Each choice field gets both ids, so the same line fills the two screens although their
      // fields differ.
      form.findAllComponents(ChoiceField).forEach((field) => field.vm.$emit('choose', { surveyItemId: 'I2', surveyBodyId: 'A1' }))
      form.findAllComponents(DayField).forEach((field) => field.vm.$emit('update:modelValue', '2027-04-01'))

      // A colleague has renewed the certificate.
      responses['/certificate/query/getHistoryPage'] = { records: [{ ...certificate, id: '6' }] }
      // The history now contains the certificate, but the list has no response to offer a current
      // version, so there is nowhere to file the survey.
      await save()
      expect(alert).toHaveBeenLastCalledWith('该证书已换证，本次操作未保存。请打开换证后的证书')
      expect(sentTo('/certificateSurvey/api/save')).toEqual([])

      // C8 has the higher version but is another certificate. The survey has to go to version 3 of
      // C7.
      const others = { ...certificate, crtId: 'C8', version: 9 }
      responses['/certificate/query/getPage'] = { records: [others, { ...certificate, id: '8', version: 3 }] }
      await save()
      // CertCheckAdd sends the new survey as currentSurvey, while CertCheckComplete sends it as
      // nextSurvey; the default lets one assertion serve both.
      const [{ currentSurvey, nextSurvey = currentSurvey }] = sentTo('/certificateSurvey/api/save') as [Data]
      expect(nextSurvey).toMatchObject({ crtId: 'C7', version: 3, surveyItemId: 'I2', surveyDate: '2027-04-01' })
      // The message follows the step back from the form, so it can arrive after save() has
      // returned.
      await vi.waitFor(() => expect(alert).toHaveBeenLastCalledWith('该证书已换证，新的检验已保存到换证后的证书'))
    },
  )

  it.each<[query: object, path: string, response: Data]>([
    [{ id: '7' }, '/certificate/query/getDetail', { crtSurvey: { surveyId: 'S1' } }],
    [{ id: '7', surveyId: 'S1' }, '/certificate/query/getDetail', {}],
    [{ surveyId: 'S1' }, '/certificate/query/getPage', {}],
    // The certificate has been renewed since the reminder was sent.
    [{ surveyId: 'S1' }, '/certificate/query/getHistoryPage', {}],
  ])('the form that completes the survey %o names the ship and the certificate, from %s', async (query, path, more) => {
    const named = { ...certificate, vesselName: '海鸿', ...more }
    // Replacing the whole map removes the default certificate, so the names can come only from the
    // path under test. Paths ending in Page wrap their data in records.
    responses = { [path]: path.endsWith('Page') ? { records: [named] } : named }
    responses['/certificateSurvey/query/getDetail'] = { surveyId: 'S1', crtId: 'C7', version: 2, surveyDate: '2026-04-01' }
    await open('CertCheckComplete', query)
    expect(form.get('.cell-group').text()).toBe('船舶名称海鸿证书名称国际载重线证书')
  })

  const openSurvey = { surveyId: 'S1', surveyItem: '年度检验' }
  // An address may hold a certificate's id as surveyId, or a survey's id as id. The other reading
  // is tried when the first one clearly finds nothing, by an empty reply or one with a code. A
  // connection error leaves that open, so no survey is shown.
  it.each<[query: object, certificate: unknown, survey: unknown, shown: string | undefined]>([
    [{ surveyId: 'S1' }, undefined, openSurvey, '年度检验'],
    [{ surveyId: '7' }, { crtSurvey: openSurvey }, undefined, '年度检验'],
    [{ surveyId: '7' }, { crtSurvey: openSurvey }, { code: 'SURVEY_GONE' }, '年度检验'],
    [{ id: 'S1' }, undefined, openSurvey, '年度检验'],
    // The id belongs to a certificate without an open survey, and to the survey of another certificate.
    [{ id: '7' }, { crtSurvey: null }, openSurvey, undefined],
    // Nobody knows whether there is such a survey.
    [{ surveyId: '7' }, { crtSurvey: openSurvey }, new Error('502'), undefined],
  ])('the address %o, with the certificate %o and the survey %o, shows the survey %s', async (query, certificate, survey, shown) => {
    responses['/certificate/query/getDetail'] = certificate
    responses['/certificateSurvey/query/getDetail'] = survey
    // Only the names above the form come from the list. The form doesn't wait for them.
    responses['/certificate/query/getPage'] = new Promise(() => {})
    await open('CertCheckComplete', query)
    // Without a survey the form may have no choice field at all, in which case this is undefined
    // too.
    expect(form.findAllComponents(ChoiceField)[0]?.props('text')).toBe(shown)
  })

  it('applies only the changes of the user to the latest certificate', async () => {
    responses['/certificate/query/getDetail'] = { ...certificate, remark: 'old', amount: '2' }
    await open('CertDetail', { id: '7' })
    await row('备注').find('textarea').setValue('new')
    choose(DatePopup, '2030-01-01', 1)
    const { remove } = form.findComponent(CertificateForm).props('formFiles')
    remove({ appendixId: 'F2' })
    // The colleague has dropped F1, added F4 and changed three other values. The user's removal of
    // F2 applies to this list, giving F3,F4, and does not bring F1 back.
    const latest = { ...certificate, crtNo: 'LL-2', remark: 'old', amount: '3', usefulLife: 1, endDate: null, appendixFileUrls: 'F2,F3,F4' }
    responses['/certificate/query/getDetail'] = latest
    await save()
    // Picking an end date also sets usefulLife to 0, so both fields win over the colleague's 1 and
    // null.
    const mine = { remark: 'new', usefulLife: 0, endDate: '2030-01-01', appendixFileUrls: 'F3,F4' }
    expect(sentTo('/certificate/api/update')).toEqual([expect.objectContaining({ crtNo: 'LL-2', amount: '3', ...mine })])
  })

  it('saves what the user sets back after a save whose response was lost', async () => {
    const stored = { ...certificate, crtNo: 'LL-1', remark: 'old' }
    responses['/certificate/query/getDetail'] = stored
    await open('CertDetail', { id: '7' })
    await row('证书编号').find('input').setValue('WRONG')
    await row('到期日期').find('.van-checkbox').trigger('click')
    form.findComponent(FilesField).vm.$emit('update:modelValue', [{ file: new File(['x'], '扫描件.pdf') }])
    responses['/appendix/api/uploadFiles'] = { appendixName: '扫描件.pdf', appendixPath: 'saas/1.pdf', appendixSize: '1KB' }
    // To the form this is a failed save, although the case goes on as if the server had stored the
    // data.
    responses['/certificate/api/update'] = new Error('no response')
    await save()

    // The user returns to the values that the form was opened with. Compared with those nothing
    // has changed, yet the server holds WRONG, so the values still have to be sent.
    await row('证书编号').find('input').setValue('LL-1')
    await row('到期日期').find('.van-checkbox').trigger('click')
    await form.find('.van-uploader__preview-delete').trigger('click')
    // The server has stored everything, and a colleague has changed the remark.
    const latest = { crtNo: 'WRONG', usefulLife: 1, endDate: null, appendixFileUrls: 'F1,F2,F3,N1', remark: 'new' }
    responses['/certificate/query/getDetail'] = { ...stored, ...latest }
    delete responses['/certificate/api/update']
    await save()
    const mine = { crtNo: 'LL-1', usefulLife: 0, endDate: '2029-02-28', appendixFileUrls: 'F1,F2,F3' }
    // The first attempt is recorded too, so the last body is the one to look at. N1 is gone from
    // it, while the colleague's remark stays.
    expect(sentTo('/certificate/api/update').at(-1)).toMatchObject({ ...mine, remark: 'new' })
  })

  it.each([
    ['CertDetail', 'new'],
    ['CertDetail', 'old'],
    ['CertChange', 'new'],
    ['CertChange', 'old'],
  ] as const)('%s saves nothing after a renewal by a colleague, if the id now returns the %s version', async (name, returned) => {
    responses['/certificate/query/getDetail'] = { ...certificate, usefulLife: 1, windowPeriodFront: '90' }
    await open(name, { id: '7' })
    choose(DayField, '2026-03-01')
    choose(DatePopup, '2031-02-28', 1)
    const renewed = { ...certificate, version: 3 }
    // In the 'old' rows the id still returns version 2, so only the history and the list can
    // reveal the renewal.
    if (returned === 'new') responses['/certificate/query/getDetail'] = renewed
    responses['/certificate/query/getHistoryPage'] = { records: [certificate] }
    responses['/certificate/query/getPage'] = { records: [renewed] }
    await save()
    // After the first conflict, the form reloads.
    await save()
    // One message for each save: the reload after the first conflict must not let the second save
    // through.
    expect(alert).toHaveBeenCalledTimes(2)
    expect(alert).toHaveBeenLastCalledWith('该证书已换证，本次操作未保存。请打开换证后的证书')
    expect([...sentTo('/certificate/api/update'), ...sentTo('/certificate/api/change')]).toEqual([])
    // The reload must leave the date that the user has chosen in the form.
    expect(form.findComponent(DayField).props('modelValue')).toBe('2026-03-01')
  })

  it.each<[string, history: unknown, list: unknown]>([
    ['the earlier versions', new Error('502'), undefined],
    ['the current version', { records: [certificate] }, new Error('502')],
  ])('saves the certificate even if %s can not be read', async (_, history, list) => {
    await open('CertDetail', { id: '7' })
    responses['/certificate/query/getHistoryPage'] = history
    responses['/certificate/query/getPage'] = list
    // A failed lookup must not block the save. In the second row the history does contain this
    // certificate, but without the current version that isn't enough to refuse.
    await save()
    expect(sentTo('/certificate/api/update')).toHaveLength(1)
  })

  it.each<[string, unknown, string]>([
    ['can not be read again', new Error('502'), '保存失败'],
    ['is gone', undefined, '该记录已被处理或删除，本次操作未保存'],
    // The user has emptied the window period, because the certificate never expired.
    ['no longer fits the input', { ...certificate, windowPeriodFront: '90' }, '窗口期（前）不能为空'],
  ])('saves nothing if the certificate %s', async (_, latest, message) => {
    // With usefulLife 1 the front window period may be empty, so the user's input is valid until
    // the certificate changes to one that expires.
    responses['/certificate/query/getDetail'] = { ...certificate, usefulLife: 1, endDate: null, windowPeriodFront: '90' }
    await open('CertDetail', { id: '7' })
    await row('窗口期（前）').find('input').setValue('')
    responses['/certificate/query/getDetail'] = latest
    await row('备注').find('textarea').setValue('typed')
    await save()
    expect(alert).toHaveBeenLastCalledWith(message)
    expect(sentTo('/certificate/api/update')).toEqual([])
    // After a refused save the typed text has to remain, so the user can try again.
    expect(row('备注').find('textarea').element.value).toBe('typed')
  })

  it.each(['CertDetail', 'CertChange', 'CertCheckComplete'] as const)(
    '%s shows that its record failed to load, and loads it again on a tap',
    async (name) => {
      writeRecord('isOnline', true)
      responses['/certificate/query/getDetail'] = new Error('502')
      await open(name, { id: '7' })
      const failure = form.get('.failure-page')
      expect(failure.text()).toBe('加载失败重试')
      // The open survey is there for CertCheckComplete, which needs one to complete; the other two
      // screens load the same record.
      responses['/certificate/query/getDetail'] = { ...certificate, crtSurvey: { surveyId: 'S1' } }
      await failure.get('button').trigger('click')
      await flushPromises()
      expect(form.findAll('.form-field').length).toBeGreaterThan(0)
    },
  )

  it('shows the surveys tab after a survey form, and reloads the surveys after a deletion', async () => {
    // The same key and value that useBackFromSurvey stores when a survey form is left.
    deviceStore.set('cert-detail-active', '1')
    const survey = { surveyItem: '年度检验', windowPeriodFront: 0, windowPeriodBack: null, surveyCost: 0 }
    responses['/certificateSurvey/query/getPage'] = { records: [survey], total: 1 }
    await open('CertDetail', { id: '7', crtId: 'C7' })
    const card = form.get('.record-card').text()
    // A window period of 0 is a real value and shown as 0, while null becomes two dashes. A cost
    // of 0 counts as no cost.
    for (const shown of ['窗口期（前）：0', '窗口期（后）：--', '检验费用：--']) expect(card).toContain(shown)
    // The stored tab is used once and then removed, so a later visit doesn't start on the surveys
    // again.
    expect(deviceStore.get('cert-detail-active')).toBeNull()

    const requests = () => sentTo('/certificateSurvey/query/getPage').length
    const before = requests()
    await form.get('.record-card .van-button--danger').trigger('click')
    await flushPromises()
    // One deletion, followed by exactly one more request for the list.
    expect([sentTo('/certificateSurvey/api/delete').length, requests()]).toEqual([1, before + 1])
  })
})
