import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

/** Fonts and decoders for PDF files stay out: without a connection there is no such file. */
const isKept = (file) => /\.(js|css|svg|png|webmanifest)$/.test(file) && !['settings.js', 'offline.js'].includes(file)

const hash = (content) => createHash('sha256').update(content).digest('base64').slice(0, 16)

/** Writes the worker that keeps the application on the device, with the names and contents of all that has been built. */
export function writeOfflineWorker(folder = 'dist') {
  const built = readdirSync(folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'))
  const contentOf = (file) => hash(readFileSync(`${folder}/${file}`))
  const files = built.filter(isKept).sort().map((file) => [file, contentOf(file)])
  // The start page comes last: where it is kept, all is there that it needs.
  const list = JSON.stringify(Object.fromEntries([...files, ['', contentOf('index.html')]]))
  const lines = [
    `const version = '${hash(list)}'`,
    `const files = ${list}`,
    readFileSync(new URL('offlineWorker.js', import.meta.url), 'utf8'),
  ]
  writeFileSync(`${folder}/offline.js`, lines.join('\n'))
}
