import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const inProject = (path) => fileURLToPath(new URL(`../${path}`, import.meta.url))
const filesIn = (folder) => readdirSync(inProject(folder), { recursive: true }).map((file) => file.replaceAll('\\', '/')).sort()

/** The type check can't look into a folder: it is told which files have texts. What none.ts holds is shown by no screen. */
function areaFiles() {
  const files = filesIn('src/lang/zh/areas').filter((file) => file.endsWith('.ts') && file !== 'none.ts')
  return ['export type AreaFile =', ...files.map((file) => `  | typeof import('./zh/areas/${file.slice(0, -'.ts'.length)}')`)]
}

/** Such as 'WorkRecord-View' or 'IsmFileLook', and whatever a menu names as the key of a cell. */
const key = /(?<=')(\w+-[A-Z][a-z]\w+|Ism\w+)(?='(?!:))|(?<=\bkey: ')[\w-]+(?=')/g

/** The permission keys stand in the sources, each beside what it opens. The stand-in server gives all of them to its manager. */
function permissions() {
  const sources = filesIn('src').filter((file) => /(?<!\.test)\.(ts|vue)$/.test(file))
  const keys = sources.flatMap((file) => readFileSync(inProject(`src/${file}`), 'utf8').match(key) ?? [])
  return ['export const permissions: string[] = `', ...[...new Set(keys)].sort(), "`.trim().split('\\n')"]
}

const lists = { 'src/lang/areaFiles.ts': areaFiles, 'server/permissions.ts': permissions }

/** Writes the lists that follow from other files. */
export function writeLists() {
  for (const [file, lines] of Object.entries(lists)) {
    const content = ['// Written by scripts/writtenLists.js.', ...lines(), ''].join('\n')
    if (readFileSync(inProject(file), 'utf8') !== content) writeFileSync(inProject(file), content)
  }
}

writeLists()
