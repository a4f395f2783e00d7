/*
 * Checks that the README still matches the code. One test collects the paths in backticks and the
 * named imports of the examples, then looks for the files and their exports. Paths are relative to
 * the working directory, so the test has to run from the project's root.
 */
import { existsSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

const readme = readFileSync('README.md', 'utf8')

/** The folders that the imports in the README's examples refer to. */
const folders: Record<string, string[]> = { '@/': ['src/'], './': ['src/api/', 'tests/'], '../': ['server/'] }
/**
 * For example, `@/router` gives `src/router.ts` or else `src/router/index.ts`. If neither exists,
 * the bare module name remains, and reading it later fails the test.
 */
const fileOf = (from: string, module: string) =>
  folders[from]!.flatMap((folder) => [`${folder}${module}.ts`, `${folder}${module}/index.ts`]).find(existsSync) ?? module

/** The examples create these files. */
const isNew = (path: string) => path.includes('drills')

test('the files and functions named in the README exist', () => {
  const files = [...readme.matchAll(/`((?:src|server|public)\/[\w/.]+)`/g)].map(([, path]) => path!)
  expect(files.filter((path) => !isNew(path) && !existsSync(path))).toEqual([])

  // Finds only imports with braces that stand on one line.
  const imports = [...readme.matchAll(/^import (?:type )?\{ (.+) \} from '(@\/|\.\/|\.\.\/)(.+)'$/gm)]
  // Without this, a pattern that matches nothing would let the check below pass.
  expect(imports).not.toEqual([])
  const missing = imports.flatMap(([, names, from, module]) => {
    const file = fileOf(from!, module!)
    // Matches declarations such as `export async function start`, but not a list like `export {
    // start }`.
    const isExported = (name: string) => new RegExp(`export [\\w ]+ ${name}\\b`).test(readFileSync(file, 'utf8'))
    // New files are skipped before `isExported` would try to read them.
    return isNew(file) ? [] : names!.split(', ').filter((name) => !isExported(name)).map((name) => `${name} in ${file}`)
  })
  expect(missing).toEqual([])
})
