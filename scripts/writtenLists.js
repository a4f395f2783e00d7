import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const inProject = (path) => fileURLToPath(new URL(`../${path}`, import.meta.url))
const filesIn = (folder) => readdirSync(inProject(folder), { recursive: true }).map((file) => file.replaceAll('\\', '/')).sort()

/** TypeScript can't list the files of a folder, so this type names all text files. No screen uses unused.ts. */
function areaFiles() {
  const files = filesIn('src/lang/zh/areas').filter((file) => file.endsWith('.ts') && file !== 'unused.ts')
  return ['export type AreaFile =', ...files.map((file) => `  | typeof import('./zh/areas/${file.slice(0, -'.ts'.length)}')`)]
}

/** Finds permission keys: texts such as 'WorkRecord-View' or 'IsmFileLook', and the property `key` in menus. */
const permissionKey = /(?<=')(\w+-[A-Z][a-z]\w+|Ism\w+)(?='(?!:))|(?<=\bkey: ')[\w-]+(?=')/g

/** All permission keys in the source files. The stand-in server's manager account has all of them. */
function permissions() {
  const sources = filesIn('src').filter((file) => /(?<!\.test)\.(ts|vue)$/.test(file))
  const keys = sources.flatMap((file) => readFileSync(inProject(`src/${file}`), 'utf8').match(permissionKey) ?? [])
  return ['export const permissions: string[] = `', ...[...new Set(keys)].sort(), "`.trim().split('\\n')"]
}

const generators = { 'src/lang/areaFiles.ts': areaFiles, 'server/permissions.ts': permissions }

/** Updates the files that are generated from other source files. */
export function writeLists() {
  for (const [file, lines] of Object.entries(generators)) {
    const content = ['// Written by scripts/writtenLists.js.', ...lines(), ''].join('\n')
    if (readFileSync(inProject(file), 'utf8') !== content) writeFileSync(inProject(file), content)
  }
}

writeLists()
