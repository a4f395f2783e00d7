import { existsSync } from 'node:fs'
import { dirname, join, relative, resolve, sep } from 'node:path'
import { fileURLToPath } from 'node:url'

const source = fileURLToPath(new URL('../src', import.meta.url))
const areas = join(source, 'components')

/** A folder can import from folders with the same or a lower number. Nothing imports from `agreed` yet. */
const levels = { platform: 0, utils: 1, api: 2, shared: 3, router: 3, store: 3, components: 4, agreed: 5 }

/** The folders in `shared`. Each can import from those before it. */
const sharedFolders =
  'frame cells submit forms functions files approval records lists figures charts menus account workItems'.split(' ')

/** The area of a file is the nearest folder with a `screens.ts`. An area can import from the folders above it. */
function areaOf(file) {
  const folder = dirname(file)
  const isOutermost = [folder, dirname(folder)].includes(areas)
  return isOutermost || existsSync(join(folder, 'screens.ts')) ? relative(areas, folder) : areaOf(folder)
}

function reason(from, to) {
  const [folder, subfolder] = relative(source, from).split(sep)
  const [usedFolder, usedSubfolder] = relative(source, to).split(sep)
  if (levels[usedFolder] > levels[folder]) return `${folder} must not depend on ${usedFolder}.`
  if (folder !== usedFolder) return
  const position = (name) => sharedFolders.indexOf(name)
  if (folder === 'shared' && position(subfolder) >= 0 && position(usedSubfolder) > position(subfolder)) {
    return `shared/${subfolder} must not depend on shared/${usedSubfolder}.`
  }
  if (folder !== 'components') return
  // Menus form one tree through all areas. Each collects the permission keys of the menus below it.
  if ([from, to].every((path) => /menus(\.ts)?$/.test(path))) return
  const [area, usedArea] = [from, to].map(areaOf)
  if (!(area + sep).startsWith(usedArea + sep)) {
    return `Areas meet through route names: ${area} must not import ${usedArea}. What both need stands in shared.`
  }
}

/** Linter rule: imports go only from higher to lower folders, and never from one area to another. */
export const oneWay = {
  create(context) {
    function check({ source: imported }) {
      const path = imported?.value
      if (typeof path !== 'string' || !/^(@\/|\.)/.test(path)) return
      const target = path.startsWith('@/') ? resolve(source, path.slice(2)) : resolve(dirname(context.filename), path)
      const message = reason(context.filename, target)
      if (message) context.report({ node: imported, message })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}
