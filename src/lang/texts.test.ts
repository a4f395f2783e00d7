/*
 * Guards the text files against gaps that the type check can't see. It searches the sources for
 * quoted keys, works out which text files each area of the route table loads, and reports the keys
 * that those files lack. Two further tests look at the texts themselves: Chinese characters in
 * English, and keys whose text differs between files.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import enStart from './en/start'
import { textFilesOf } from './texts'
import zhStart from './zh/start'

/**
 * Unlike the loaders in `texts.ts`, this includes `unused.ts`. A key that only that file has is
 * therefore known, but reported as missing once a screen uses it.
 */
const files = import.meta.glob<object>(['./*/index.ts', './*/areas/**/*.ts'], { import: 'default', eager: true })
const start = { zh: zhStart, en: enStart }

/**
 * Turns nested texts into pairs with dotted keys: `{ crew: { basic: { age: '年龄' } } }` gives
 * `['crew.basic.age', '年龄']`.
 */
const flat = (texts: object, prefix = ''): [key: string, text: string][] =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[prefix + name, text]] : flat(text, `${prefix}${name}.`),
  )
const keysOf = (trees: object[]) => new Set(trees.flatMap((tree) => flat(tree)).map(([key]) => key))
const allKeys = keysOf(Object.values(files))

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) => /(?<!\.test)\.(ts|vue)$/.test(path))
/**
 * Returns the first group of each match. The pattern needs the `g` flag, or `matchAll` throws.
 */
const matchesIn = (path: string, pattern: RegExp) => [...readFileSync(`src/${path}`, 'utf8').matchAll(pattern)].map(([, text]) => text!)
/**
 * Other dotted strings are dropped because no text file has them as a key. Keys that are built at
 * run time aren't found.
 */
const keysIn = (paths: string[]) =>
  paths.flatMap((path) =>
    matchesIn(path, /['"]([a-z]\w*(?:\.\w+)+)['"]/gi).flatMap((key) => (allKeys.has(key) ? [{ path, key }] : [])),
  )

/** The keys in the files of an area, in the shared files of the folders above, and in the api files they import. */
function keysOfArea(area: string) {
  const folder = `components/${area}`
  // For "operation/plans", this takes everything below that folder, and files directly in
  // `components/operation` or `components`, but nothing from sibling folders.
  const ownFiles = sources.filter((path) => path.startsWith(`${folder}/`) || folder.startsWith(`${dirname(path)}/`))
  // Follows direct imports only. `api/shared` is left out because its keys are checked with the
  // shared ones.
  const apiFiles = ownFiles.flatMap((path) => matchesIn(path, /'@\/(api\/(?!shared')[\w/]+)'/g)).map((name) => `${name}.ts`)
  return keysIn([...ownFiles, ...new Set(apiFiles)])
}
/**
 * Code that isn't tied to an area can run on any screen, so its keys have to be in `index.ts`.
 */
const sharedKeys = keysIn(sources.filter((path) => /^(api\/shared\.|router|shared|store|utils)/.test(path)))

test.each(['zh', 'en'] as const)('in %s, an area loads every text that its screens show', (code) => {
  const common = [files[`./${code}/index.ts`]!]
  // The login and visitor areas get by with the start-up texts. The list of files comes from the
  // Chinese folder, so a file without an English counterpart counts as empty and its keys are
  // reported.
  const textsOf = (area: string) =>
    ['login', 'visitor'].includes(area) ? [start[code]] : textFilesOf(area).map((file) => files[`./${code}/${file}`] ?? {})
  const missing = (used: { path: string; key: string }[], texts: object[], fileOf: (path: string, key: string) => string) => {
    const available = keysOf(texts)
    const absent = used.filter(({ key }) => !available.has(key))
    return absent.map(({ path, key }) => `src/${path} shows ${key}: put it into src/lang/${code}/${fileOf(path, key)}.ts as well`)
  }
  /** Files that several areas share, such as menus, have a text file that all these areas load. */
  const fileOf = (area: string) => (path: string) => {
    const folder = dirname(path).replace('components/', '')
    // In the area "operation/plans", a key used in `components/operation` belongs in
    // `areas/operation`, and one used in `components/operation/plans` in `areas/operation/plans`.
    return `areas/${area.startsWith(`${folder}/`) ? folder : area}`
  }
  const errors = [
    ...missing(sharedKeys, common, (_, key) => key.split('.')[0]!),
    ...Object.keys(routeTable).flatMap((area) => missing(keysOfArea(area), textsOf(area), fileOf(area))),
  ]
  // A file shared by several areas can yield the same message repeatedly, hence the set.
  expect([...new Set(errors)]).toEqual([])
})

test('the English texts have Chinese characters only on purpose', () => {
  const english = Object.entries(files).flatMap(([path, texts]) => (path.startsWith('./en/') ? flat(texts) : []))
  // The comparison is exact, so an exception that is removed or reworded fails too.
  expect(Object.fromEntries(english.filter(([, text]) => /\p{Script=Han}/u.test(text)))).toEqual({
    // The name of the language, and two headings that are Chinese in both languages
    'setting.szZh': '中文',
    'cg.sparePurchase.basicInfo': '基本信息',
    'cg.sparePurchase.purchaseDetails': '采购明细',
  })
})

// Loaded files are merged and the later one wins, so differing texts would make the wording depend
// on the order of loading.
test.each(['zh', 'en'])('in %s, a key has the same text in every file', (code) => {
  const ofLanguage = Object.entries(files).flatMap(([path, texts]) => (path.startsWith(`./${code}/`) ? flat(texts) : []))
  // The map keeps the last text of a repeated key, and any earlier text that differs from it is
  // listed.
  const last = new Map(ofLanguage)
  expect(ofLanguage.filter(([key, text]) => last.get(key) !== text)).toEqual([])
})
