import { readdirSync, readFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import enStart from './en/start'
import { textFilesOf } from './texts'
import zhStart from './zh/start'

const files = import.meta.glob<object>(['./*/index.ts', './*/areas/**/*.ts'], { import: 'default', eager: true })
const start = { zh: zhStart, en: enStart }

const flat = (texts: object, above = ''): [key: string, text: string][] =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[above + name, text]] : flat(text, `${above}${name}.`),
  )
const keysOf = (trees: object[]) => new Set(trees.flatMap((tree) => flat(tree)).map(([key]) => key))
const allKeys = keysOf(Object.values(files))

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) => /(?<!\.test)\.(ts|vue)$/.test(path))
const found = (path: string, pattern: RegExp) => [...readFileSync(`src/${path}`, 'utf8').matchAll(pattern)].map(([, text]) => text!)
const keysIn = (paths: string[]) =>
  paths.flatMap((path) =>
    found(path, /['"]([a-z]\w*(?:\.\w+)+)['"]/gi).flatMap((key) => (allKeys.has(key) ? [{ path, key }] : [])),
  )

/** What stands in an area's folder and those above it, and in the option lists that they take from the api. */
function shownBy(area: string) {
  const folder = `components/${area}`
  const own = sources.filter((path) => path.startsWith(`${folder}/`) || folder.startsWith(`${dirname(path)}/`))
  const lists = own.flatMap((path) => found(path, /'@\/(api\/(?!shared')[\w/]+)'/g)).map((name) => `${name}.ts`)
  return keysIn([...own, ...new Set(lists)])
}
const shownByAll = keysIn(sources.filter((path) => /^(api\/shared\.|router|shared|store|utils)/.test(path)))

test.each(['zh', 'en'] as const)('in %s, every text is there when a screen shows it', (code) => {
  const common = [files[`./${code}/index.ts`]!]
  const textsOf = (area: string) =>
    ['login', 'visitor'].includes(area) ? [start[code]] : textFilesOf(area).map((file) => files[`./${code}/${file}`] ?? {})
  const missing = (shown: { path: string; key: string }[], texts: object[], fileOf: (path: string, key: string) => string) => {
    const there = keysOf(texts)
    const lacking = shown.filter(({ key }) => !there.has(key))
    return lacking.map(({ path, key }) => `src/${path} shows ${key}: put it into src/lang/${code}/${fileOf(path, key)}.ts as well`)
  }
  /** The texts of a file above several areas, such as their menus, stand in a file that serves them all. */
  const fileOf = (area: string) => (path: string) => {
    const folder = dirname(path).replace('components/', '')
    return `areas/${area.startsWith(`${folder}/`) ? folder : area}`
  }
  const faults = [
    ...missing(shownByAll, common, (_, key) => key.split('.')[0]!),
    ...Object.keys(routeTable).flatMap((area) => missing(shownBy(area), textsOf(area), fileOf(area))),
  ]
  expect([...new Set(faults)]).toEqual([])
})

test('Chinese stands among the English texts only where it does so on purpose', () => {
  const english = Object.entries(files).flatMap(([path, texts]) => (path.startsWith('./en/') ? flat(texts) : []))
  expect(Object.fromEntries(english.filter(([, text]) => /\p{Script=Han}/u.test(text)))).toEqual({
    // The language itself, and two headings that are the same in both.
    'setting.szZh': '中文',
    'cg.sparePurchase.basicInfo': '基本信息',
    'cg.sparePurchase.purchaseDetails': '采购明细',
  })
})

test.each(['zh', 'en'])('in %s, a key says the same in every file', (code) => {
  const ofLanguage = Object.entries(files).flatMap(([path, texts]) => (path.startsWith(`./${code}/`) ? flat(texts) : []))
  const last = new Map(ofLanguage)
  expect(ofLanguage.filter(([key, text]) => last.get(key) !== text)).toEqual([])
})
