import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryHistory, createRouter, type Router } from 'vue-router'
import type { Data } from '@/api/call'
import { t } from '@/lang'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import { alert } from '@/utils/dialogs'
import { readAuthToken } from '@/utils/pageSession'
import { apiClient } from '@/utils/request'
import { deptId } from '@/utils/session'
import { endSession } from '@/utils/sessionEnd'
import { hasUnfinishedWork } from '@/utils/unfinished'
import Login from './Login.vue'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn() }))

const account = { token: 'T1', userId: 'U1', compId: 'C1' }
const rules = { resourceIds: ['Crew'] }
let responses: Record<string, Data>
let router: Router
let stop = () => {}

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
  vi.mocked(alert).mockClear()
  responses = {
    '/system/query/getCompany': { code: '200', data: 'Corvana' },
    '/auth/api/loginEnhanced': { code: '200', data: account },
    '/auth/query/loginInfo': { code: '200', data: rules },
    '/system/query/getComanyMgrUrl': { code: '200', data: { fileUrl: 'https://files.example' } },
  }
})
afterEach(() => stop())

async function open() {
  const send = vi.spyOn(apiClient, 'send').mockImplementation(async ({ path }) => {
    const response = responses[path]
    if (response?.code !== '200') throw response
    return response as never
  })
  const screen = { render: () => null }
  const names = ['Login', 'Home', 'Register', 'RetrievePassword']
  const routes = names.map((name) => ({ name, path: `/${name}`, component: screen }))
  router = createRouter({ history: createMemoryHistory(), routes })
  await router.replace('/Login')
  const login = mount(Login, { global: { plugins: [router] } })
  stop = () => login.unmount()
  await flushPromises()
  const type = (name: string, text: string) => login.find(`[name=${name}]`).setValue(text)
  const submit = async () => {
    await login.find('.van-button').trigger('click')
    await flushPromises()
  }
  const requests = () => send.mock.calls.map(([request]) => request)
  const logins = () => requests().flatMap(({ path, body }) => (path === '/auth/api/loginEnhanced' ? [body] : []))
  return { login, type, submit, logins }
}

test('checks the user name after its first edit, and the password always; shows only the first error', async () => {
  const { type, submit, logins } = await open()
  await submit()
  await type('username', 'manager')
  await type('username', '')
  await submit()
  expect(vi.mocked(alert).mock.calls).toEqual([[t('login.verification01')], [t('login.verification06')]])
  expect(logins()).toEqual([])
})

test('loads the company with the login if the screen was opened offline', async () => {
  const company = responses['/system/query/getCompany']
  delete responses['/system/query/getCompany']
  const { type, submit, logins } = await open()
  responses['/system/query/getCompany'] = company
  await type('username', 'manager')
  await type('password', 'velmora6')
  await submit()
  expect(logins()).toMatchObject([{ companyName: 'Corvana' }])
})

test('a login stores the session, the permissions and the user name, and opens Home', async () => {
  const { login, type, submit, logins } = await open()
  await type('username', 'manager')
  await type('password', 'velmora6')
  await submit()
  expect(logins()).toEqual([{ username: 'manager', password: 'velmora6', companyName: 'Corvana' }])
  expect(readAuthToken()).toBe('T1')
  expect(readRecord('userInfo')).toEqual(account)
  expect(readRecord('rules')).toEqual(rules)
  expect(readRecord('loginInfo')).toEqual({ companyName: '上海Corvana', username: 'manager', password: '' })
  expect(deviceStore.get('userInfoStr')).toBe('comp=上海Corvana&user=manager&pwd=velmora6')
  expect(deviceStore.get('systemFileUrl')).toBe('https://files.example')
  expect(router.currentRoute.value.name).toBe('Home')
  expect((login.find('[name=password]').element as HTMLInputElement).value).toBe('')
})

test("an officer's department is known before Home opens, even at the first login on a phone", async () => {
  responses['/auth/api/loginEnhanced'] = { code: '200', data: { ...account, vesselBankFlag: 'V', deptId: 'deck' } }
  responses['/staff/query/getCurrentUserInfo'] = { code: '200', data: { majorRole: { roleName: '大副' } } }
  const { type, submit } = await open()
  const atHome = new Promise((resolve) => router.afterEach(() => resolve(deptId())))
  await type('username', 'officer')
  await type('password', 'velmora6')
  await submit()
  expect(await atHome).toBe('deck')
})

test('if the permissions fail to load, the user stays at the login and can try again', async () => {
  responses['/auth/query/loginInfo'] = { code: 'AUTH_001' }
  const { type, submit, logins } = await open()
  await type('password', 'velmora6')
  await submit()
  expect(readAuthToken()).toBe('T1')
  expect(readRecord('userInfo')).toBeUndefined()
  expect(router.currentRoute.value.name).toBe('Login')
  expect(alert).not.toHaveBeenCalled()
  expect(hasUnfinishedWork()).toBe(false)

  // The second login needs the company too, which the user can't enter.
  await type('username', 'manager')
  await type('password', 'velmora6')
  await submit()
  expect(logins()[1]).toEqual({ username: 'manager', password: 'velmora6', companyName: 'Corvana' })
})

test.each([
  ['manager', { staffName: 'Sun Li' }],
  ['captain', undefined],
])('after a login as %s, the phone has no staff record of another user', async (username, record) => {
  writeRecord('loginInfo', { username: 'manager' })
  writeRecord('user', { staffName: 'Sun Li' })
  const { type, submit } = await open()
  await type('username', username)
  await type('password', 'velmora6')
  await submit()
  expect(readRecord('user')).toEqual(record)
})

test.each([
  ['AUTH_001', [['您输入的用户名或密码错误']]],
  ['AUTH_008', [['您输入的公司简称有误']]],
  ['OTHER_001', []],
])('a login that is refused with %s keeps the input and stores nothing', async (code, messages) => {
  responses['/auth/api/loginEnhanced'] = { code }
  const { login, type, submit } = await open()
  await type('username', 'manager')
  await type('password', 'velmora7')
  await submit()
  expect(vi.mocked(alert).mock.calls).toEqual(messages)
  expect((login.find('[name=password]').element as HTMLInputElement).value).toBe('velmora7')
  expect([readAuthToken(), readRecord('loginInfo')]).toEqual([null, undefined])
})

test('the checkbox stores or deletes the password at once, and a stored login fills the form', async () => {
  const first = await open()
  await first.type('username', 'manager')
  await first.type('password', 'velmora6')
  await first.login.find('[role=checkbox]').trigger('click')
  stop()
  const second = await open()
  const filled = () => second.login.findAll('input').map(({ element }) => element.value)
  expect(filled()).toEqual(['manager', 'velmora6'])
  const box = second.login.find('[role=checkbox]')
  expect(box.attributes('aria-checked')).toBe('true')
  await box.trigger('click')
  expect(readRecord<{ password: string }>('loginInfo')?.password).toBe('')
  expect(deviceStore.get('userInfoStr')).toMatch(/&pwd=$/)
})

test("another user's password isn't stored because of a tick that he hasn't set", async () => {
  writeRecord('loginInfo', { username: 'manager', password: 'velmora6' })
  const { login, type, submit } = await open()
  const box = login.find('[role=checkbox]')
  const form = () => [...login.findAll('input').map(({ element }) => element.value), box.attributes('aria-checked')]
  await type('username', 'manage')
  expect(form()).toEqual(['manage', '', 'false'])
  await type('username', 'manager')
  expect(form()).toEqual(['manager', 'velmora6', 'true'])

  // The form stays open if the permissions fail to load. Then the tick is still that of the user who has logged in.
  responses['/auth/query/loginInfo'] = { code: '500' }
  await submit()
  await type('username', 'captain')
  await type('password', 'velmora7')
  await submit()
  expect(readRecord('loginInfo')).toMatchObject({ username: 'captain', password: '' })

  await type('username', 'office')
  await box.trigger('click')
  await type('username', 'officer')
  await type('password', 'velmora8')
  await submit()
  expect(readRecord('loginInfo')).toMatchObject({ username: 'officer', password: 'velmora8' })
})

test('while another page has a session, the checkbox only deletes a stored password', async () => {
  const records = { userInfo: account, loginInfo: { username: 'officer', password: 'velmora6' }, user: { staffName: 'Li Feng' } }
  for (const [key, record] of Object.entries(records)) writeRecord(key as keyof typeof records, record)
  const { login, type } = await open()
  await type('password', 'velmora7')
  const box = login.find('[role=checkbox]')
  await box.trigger('click')
  const left = { ...records.loginInfo, password: '' }
  expect([readRecord('user'), readRecord('loginInfo')]).toEqual([records.user, left])
  await box.trigger('click')
  expect([readRecord('user'), readRecord('loginInfo')]).toEqual([records.user, left])
  window.dispatchEvent(new StorageEvent('storage'))
  await flushPromises()
  expect(box.attributes('aria-checked')).toBe('true')
})

test('a login that another page stores fills the form, unless the user has typed something', async () => {
  const { login, type } = await open()
  const fields = () => login.findAll('input').map(({ element }) => element.value)
  const storeInOtherPage = async (username: string) => {
    localStorage.setItem('loginInfo', JSON.stringify({ username, password: 'velmora6' }))
    window.dispatchEvent(new StorageEvent('storage'))
    await flushPromises()
  }
  await storeInOtherPage('captain')
  expect([...fields(), login.find('[role=checkbox]').attributes('aria-checked')]).toEqual(['captain', 'velmora6', 'true'])
  await type('username', 'manager')
  await storeInOtherPage('officer')
  expect(fields()).toEqual(['manager', ''])
})

test.each([
  [false, ''],
  [true, 'velmora6'],
])('with "remember password" %s, the end of the session leaves the password %j on the phone', async (remembers, left) => {
  const { login, type, submit } = await open()
  await type('username', 'manager')
  await type('password', 'velmora6')
  if (remembers) await login.find('[role=checkbox]').trigger('click')
  await submit()
  endSession()
  expect(deviceStore.get('userInfoStr')).toBe(`comp=上海Corvana&user=manager&pwd=${left}`)
  expect(readRecord('loginInfo')).toMatchObject({ username: 'manager', password: left })
})

test('if another page logs in during a login, the form can be used again', async () => {
  let endByOtherPage = () => {}
  const { login, type, submit } = await open()
  vi.mocked(apiClient.send).mockImplementation(async ({ path }) => {
    if (path === '/auth/query/loginInfo') await new Promise<void>(() => (endByOtherPage = endSession))
    return responses[path] as never
  })
  await type('username', 'manager')
  await type('password', 'velmora6')
  await submit()
  expect(login.find('.van-button--loading').exists()).toBe(true)
  endByOtherPage()
  await flushPromises()
  expect(login.find('.van-button--loading').exists()).toBe(false)
})
