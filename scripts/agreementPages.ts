/*
 * Adds two standalone HTML pages to a build. For each entry in `pages`, the plugin reads the
 * listed fragments, joins them in that order inside a minimal document and emits the result as an
 * asset.
 */
import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const documents = new URL('../src/components/visitor/agreements/', import.meta.url)
/**
 * Throws if a fragment is missing, so the build fails rather than emitting an incomplete
 * agreement.
 */
const read = (name: string) => readFileSync(new URL(`${name}.html`, documents), 'utf8')

const pages: Record<string, [title: string, parts: string[]]> = {
  'static/xy.html': ['用户协议', ['user', 'privacy', 'signature']],
  'static/ys.html': ['隐私协议', ['privacy', 'information', 'signature']],
}

/** Builds the two agreements as separate HTML pages, from the same texts that the screens show. */
export const agreementPages = (): Plugin => ({
  name: 'agreement-pages',
  apply: 'build',
  generateBundle() {
    for (const [fileName, [title, parts]] of Object.entries(pages)) {
      const source = `<!doctype html>
<html lang="zh">
<head>
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1" />
<title>${title}</title>
</head>
<body>
${parts.map(read).join('\n')}</body>
</html>
`
      // An explicit `fileName` is used as it stands, without a hash, which keeps the pages' paths
      // stable between builds.
      this.emitFile({ type: 'asset', fileName, source })
    }
  },
})
