import { dirname, relative, resolve } from 'node:path'
import { fileURLToPath } from 'node:url'

const source = fileURLToPath(new URL('../src', import.meta.url))

/** A folder may use what stands on its own floor or below. */
const floors = { platform: 0, utils: 1, api: 2, shared: 3, router: 3, store: 3, components: 4 }

/** The rooms of `shared`, each of which may use those before it. */
const rooms = 'frame cells forms functions files approval records lists figures charts menus account workItems'.split(' ')

function reason(from, to) {
  const [folder, area] = relative(source, from).split('/')
  const [usedFolder, usedArea] = relative(source, to).split('/')
  if (floors[usedFolder] > floors[folder]) return `${folder} must not depend on ${usedFolder}.`
  if (folder === 'shared' && usedFolder === 'shared' && rooms.includes(area) && rooms.indexOf(usedArea) > rooms.indexOf(area)) {
    return `shared/${area} must not depend on shared/${usedArea}.`
  }
  if (folder === 'components' && usedFolder === 'components' && area !== usedArea) {
    return `Areas meet through route names: ${area} must not import ${usedArea}.`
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
