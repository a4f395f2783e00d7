import vue from '@vitejs/plugin-vue'
import { build, preview, type InlineConfig } from 'vite'

/** The URLs of the measured pages. */
export interface Addresses {
  application: string
  bare: string
}

/**
 * Builds the pages under `bare/`, which show the same as some screens but without the application's code. They are
 * served through the same proxy as the application, so that the network affects both equally.
 */
export async function serveBarePages(applicationUrl: string): Promise<Addresses & { stop(): Promise<void> }> {
  const pages = {
    root: 'bench/bare',
    base: '/bare/',
    configFile: false,
    logLevel: 'warn',
    plugins: [vue()],
    build: {
      outDir: '../../node_modules/.cache/bare',
      emptyOutDir: true,
      rolldownOptions: { input: ['bench/bare/index.html', 'bench/bare/reports/index.html'] },
    },
    preview: { port: 0, host: '127.0.0.1', proxy: { '^/(?!bare/)': applicationUrl } },
  } satisfies InlineConfig
  await build(pages)
  const server = await preview(pages)
  const bare = server.resolvedUrls!.local[0]!
  return { application: new URL('/', bare).href, bare, stop: () => server.close() }
}
