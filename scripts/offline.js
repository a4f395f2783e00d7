import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

/** Leaves out the PDF worker, because without a connection no PDF file can be loaded. */
const isKept = (file) =>
  /\.(js|css|svg|png|webmanifest)$/.test(file) && !['settings.js', 'offline.js'].includes(file) && !file.includes('pdf.worker')

const hash = (content) => createHash('sha256').update(content).digest('base64').slice(0, 16)

/** Writes the service worker, with the names and hashes of all built files. */
export function writeOfflineWorker(folder = 'dist') {
  const built = readdirSync(folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'))
  const hashOf = (file) => hash(readFileSync(`${folder}/${file}`))
  const files = built.filter(isKept).sort().map((file) => [file, hashOf(file)])
  const version = hash(JSON.stringify([files, hashOf('index.html')]))
  // The map library has the same file name in every version, so the page appends the version to its address.
  const page = readFileSync(`${folder}/index.html`, 'utf8').replace(/(brantel\.js)[^"]*/, `$1?${version}`)
  writeFileSync(`${folder}/index.html`, page)
  const scripts = [...page.matchAll(/ src="\.\/([^"]+)"/g)].map(([, address]) => address)
  const lines = [
    `const version = '${version}'`,
    `const files = ${JSON.stringify(Object.fromEntries(files))}`,
    `const startScripts = ${JSON.stringify(scripts.filter((address) => address !== 'settings.js'))}`,
    readFileSync(new URL('offlineWorker.js', import.meta.url), 'utf8'),
  ]
  writeFileSync(`${folder}/offline.js`, lines.join('\n'))
}
