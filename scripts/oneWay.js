import { existsSync } from 'node:fs'
import { dirname, join, relative, resolve, sep } from 'node:path'
import { fileURLToPath } from 'node:url'

const source = fileURLToPath(new URL('../src', import.meta.url))
const areas = join(source, 'components')

/** A folder may use what stands on its own floor or below. Nothing uses `agreed` yet. */
const floors = { platform: 0, utils: 1, api: 2, shared: 3, router: 3, store: 3, components: 4, agreed: 5 }

/** The rooms of `shared`, each of which may use those before it. */
const rooms = 'frame cells submit forms functions files approval records lists figures charts menus account workItems'.split(' ')

/** An area is a folder with screens; what stands beside several of them serves them all. */
function areaOf(file) {
  const folder = dirname(file)
  const isOutermost = [folder, dirname(folder)].includes(areas)
  return isOutermost || existsSync(join(folder, 'screens.ts')) ? relative(areas, folder) : areaOf(folder)
}

function reason(from, to) {
  const [folder, room] = relative(source, from).split(sep)
  const [usedFolder, usedRoom] = relative(source, to).split(sep)
  if (floors[usedFolder] > floors[folder]) return `${folder} must not depend on ${usedFolder}.`
  if (folder !== usedFolder) return
  if (folder === 'shared' && rooms.includes(room) && rooms.indexOf(usedRoom) > rooms.indexOf(room)) {
    return `shared/${room} must not depend on shared/${usedRoom}.`
  }
  if (folder !== 'components') return
  // Menus form one tree through all areas, in which each takes its keys from those below it.
  if ([from, to].every((path) => /menus(\.ts)?$/.test(path))) return
  const [area, usedArea] = [from, to].map(areaOf)
  if (!(area + sep).startsWith(usedArea + sep)) {
    return `Areas meet through route names: ${area} must not import ${usedArea}. What both need stands in shared.`
  }
}

/** Linter rule: imports run one way, from the screens down, and never from one area to another. */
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
