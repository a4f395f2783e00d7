import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

/** Fonts and decoders for PDF files stay out: without a connection there is no such file. */
const isKept = (file) => /\.(js|css|svg|png|webmanifest)$/.test(file) && file !== 'settings.js'

/** Writes the worker that keeps the application on the device, with the names of all that has been built. */
export function writeOfflineWorker() {
  const built = readdirSync('dist', { recursive: true }).map((file) => file.replaceAll('\\', '/'))
  const files = built.filter(isKept).sort()
  const content = createHash('sha256')
  for (const file of ['index.html', ...files]) content.update(file).update(readFileSync(`dist/${file}`))
  const lines = [
    `const version = '${content.digest('hex').slice(0, 12)}'`,
    `const files = ${JSON.stringify(['', ...files])}`,
    readFileSync(new URL('offlineWorker.js', import.meta.url), 'utf8'),
  ]
  writeFileSync('dist/offline.js', lines.join('\n'))
}
