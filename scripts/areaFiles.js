import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

const folder = 'src/lang/zh/areas'
const list = 'src/lang/areaFiles.ts'

/** Names the files with the texts of areas for the type check, which can't look into a folder itself. */
export function listAreaFiles() {
  const names = readdirSync(folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'))
  // What stands in none.ts is shown by no screen.
  const files = names.filter((name) => name.endsWith('.ts') && name !== 'none.ts').sort()
  const types = files.map((file) => `  | typeof import('./zh/areas/${file.slice(0, -'.ts'.length)}')`)
  const content = ['// Written by scripts/areaFiles.js.', 'export type AreaFile =', ...types, ''].join('\n')
  if (readFileSync(list, 'utf8') !== content) writeFileSync(list, content)
}

listAreaFiles()
