import { spawn } from 'node:child_process'
import { writeOfflineWorker } from './offline.js'
// Every command begins with this.
import './writtenLists.js'

/** The development tools' own start scripts, run by this very Node.js: no shell in between. */
export const tools = {
  vite: ['node_modules/vite/bin/vite.js'],
  vitest: ['node_modules/vitest/vitest.mjs'],
  lint: ['node_modules/eslint/bin/eslint.js', '.', '--max-warnings', '0'],
  typeCheck: ['node_modules/vue-tsc/bin/vue-tsc.js'],
}

/** Runs a command to its end, showing what it says, and gives its exit code. */
export function run(command, args, options = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, { stdio: 'inherit', ...options })
    child.stdout?.pipe(process.stdout)
    child.once('error', reject)
    child.once('close', (code) => resolve(code ?? 1))
  })
}

/** Runs a tool and gives its exit code; what it has to say comes in one piece when it has ended. */
export function runQuietly(args) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'pipe'] })
    const output = []
    child.stdout.on('data', (text) => output.push(text))
    child.stderr.on('data', (text) => output.push(text))
    child.once('error', reject)
    child.once('close', (code) => resolve({ code: code ?? 1, output: Buffer.concat(output).toString() }))
  })
}

/** Builds the application and its map library into `dist/`; gives the exit code of what failed. */
export async function build() {
  // The test runner's own mode would make a build for development.
  const env = { ...process.env, NODE_ENV: 'production' }
  for (const config of ['vite.config.ts', 'brantel/vite.config.ts']) {
    const code = await run(process.execPath, [...tools.vite, 'build', '--config', config, '--logLevel', 'warn'], { env })
    if (code) return code
  }
  writeOfflineWorker()
  return 0
}
