import { spawn } from 'node:child_process'
import { writeOfflineWorker } from './offline.js'
// Every command updates the generated lists first.
import './writtenLists.js'

/** The start scripts of the development tools. Node.js runs them directly, without a shell. */
export const tools = {
  vite: ['node_modules/vite/bin/vite.js'],
  vitest: ['node_modules/vitest/vitest.mjs'],
  lint: ['node_modules/eslint/bin/eslint.js', '.', '--max-warnings', '0'],
  typeCheck: ['node_modules/vue-tsc/bin/vue-tsc.js'],
}

/** Runs a command, shows its output and returns its exit code. */
export function run(command, args, options = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, { stdio: 'inherit', ...options })
    child.stdout?.pipe(process.stdout)
    child.once('error', reject)
    child.once('close', (code) => resolve(code ?? 1))
  })
}

/** Runs a tool and returns its exit code and output, so that the output of parallel tools doesn't mix. */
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

/** Builds the application and the map library into `dist/`. Returns the exit code of the first that fails, else 0. */
export async function build() {
  // The browser tests build too, and Vitest sets NODE_ENV to "test", which would make a development build.
  const env = { ...process.env, NODE_ENV: 'production' }
  for (const config of ['vite.config.ts', 'brantel/vite.config.ts']) {
    const code = await run(process.execPath, [...tools.vite, 'build', '--config', config, '--logLevel', 'warn'], { env })
    if (code) return code
  }
  writeOfflineWorker()
  return 0
}
