/*
 * Checks what a new start of the app takes over from cookies. Each test gets a new Pinia, while
 * the cookies outlive it.
 */
import Cookies from 'js-cookie'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test } from 'vitest'
import { useAppState } from './appState'

beforeEach(() => setActivePinia(createPinia()))

test.each([
  [undefined, true],
  ['1', true],
  ['0', false],
  ['open', false],
])('with the cookie %j, the side bar is open at start: %j', (cookie, opened) => {
  if (cookie) Cookies.set('sidebarStatus', cookie)
  else Cookies.remove('sidebarStatus')
  expect(useAppState().sidebar.opened).toBe(opened)
})

test('the chosen language is used at the next start', () => {
  useAppState().setLanguage('en')
  // Simulates the restart: the next `useAppState()` builds its state anew.
  setActivePinia(createPinia())
  expect(useAppState().language).toBe('en')
  Cookies.remove('language')
})
