import { existsSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

const readme = readFileSync('README.md', 'utf8')

/** Where the imports of the guide's files lead: some of its files are in `src/api`, others in `tests` or `server/areas`. */
const folders: Record<string, string[]> = { '@/': ['src/'], './': ['src/api/', 'tests/'], '../': ['server/'] }
const fileOf = (from: string, module: string) =>
  folders[from]!.flatMap((folder) => [`${folder}${module}.ts`, `${folder}${module}/index.ts`]).find(existsSync) ?? module

/** What the guide has its reader make. */
const isNew = (path: string) => path.includes('drills')

test('the README names files and functions that are there', () => {
  const files = [...readme.matchAll(/`((?:src|server|public)\/[\w/.]+)`/g)].map(([, path]) => path!)
  expect(files.filter((path) => !isNew(path) && !existsSync(path))).toEqual([])

  const imports = [...readme.matchAll(/^import (?:type )?\{ (.+) \} from '(@\/|\.\/|\.\.\/)(.+)'$/gm)]
  expect(imports).not.toEqual([])
  const missing = imports.flatMap(([, names, from, module]) => {
    const file = fileOf(from!, module!)
    const isThere = (name: string) => new RegExp(`export [\\w ]+ ${name}\\b`).test(readFileSync(file, 'utf8'))
    return isNew(file) ? [] : names!.split(', ').filter((name) => !isThere(name)).map((name) => `${name} in ${file}`)
  })
  expect(missing).toEqual([])
})
