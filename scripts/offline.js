import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

/** What only PDF files need stays out: without a connection there is no PDF file to show. */
const isKept = (file) =>
  /\.(js|css|svg|png|webmanifest)$/.test(file) && !['settings.js', 'offline.js'].includes(file) && !file.includes('pdf.worker')

const hash = (content) => createHash('sha256').update(content).digest('base64').slice(0, 16)

/** Writes the worker that keeps the application on the device, with the names and contents of all that has been built. */
export function writeOfflineWorker(folder = 'dist') {
  const built = readdirSync(folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'))
  const contentOf = (file) => hash(readFileSync(`${folder}/${file}`))
  const files = built.filter(isKept).sort().map((file) => [file, contentOf(file)])
  const version = hash(JSON.stringify([files, contentOf('index.html')]))
  // The map library has the same name in every version: the page says which one it wants.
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
