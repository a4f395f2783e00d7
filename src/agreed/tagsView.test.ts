/*
 * Checks the tabs and the cached names together, with a fixed route, an ordinary one and one that
 * forbids caching. Each test gets a new Pinia, because the actions change the lists.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test } from 'vitest'
import { useTagsViewStore } from './tagsView'

const home = { name: 'Home', path: '/home', meta: { title: 'Home', affix: true } }
const ships = { name: 'ships', path: '/ships', meta: {} }
const login = { name: 'Login', path: '/login', meta: { noCache: true } }

/**
 * Adds `ships` twice, so that a repeated visit is part of each start.
 */
const start = () => {
  const tags = useTagsViewStore()
  for (const route of [home, ships, login, ships]) tags.addView(route)
  return tags
}
const paths = (views: { path: string }[]) => views.map(({ path }) => path)

beforeEach(() => setActivePinia(createPinia()))

test('a screen is listed once, with a title, and cached unless its route forbids it', () => {
  const tags = start()
  expect(tags.visitedViews.map(({ title }) => title)).toEqual(['Home', 'no-name', 'no-name'])
  expect(tags.cachedViews).toEqual(['Home', 'ships'])
})

test('deleting keeps fixed tabs and returns copies of the lists', () => {
  const tags = start()
  const left = tags.delView(ships)
  expect([paths(left.visitedViews), left.cachedViews]).toEqual([['/home', '/login'], ['Home']])
  // Shortens the returned copy; the store's own list must keep its two tabs.
  left.visitedViews.pop()
  expect(paths(tags.visitedViews)).toEqual(['/home', '/login'])

  // `ships` has just been deleted from the cache, so the list stays as it is.
  expect(tags.delOthersCachedViews(ships)).toEqual(['Home'])
  tags.addView(ships)
  const others = tags.delOthersViews(ships)
  // `affix` keeps the tab of `home`, but not its place in the cache.
  expect([paths(others.visitedViews), others.cachedViews]).toEqual([['/home', '/ships'], ['ships']])
  const none = tags.delAllViews()
  expect([paths(none.visitedViews), none.cachedViews]).toEqual([['/home'], []])
})
