// Runs type check, linter, unit tests and browser tests, each even if another one fails. With test files as arguments,
// runs only these.
import { readFileSync, rmSync } from 'node:fs'
import { installPackages } from './install.js'
import { run, runQuietly, tools } from './commands.js'

const total = { passed: 0, failed: 0 }

function report(title, passed, failed, output = '') {
  console.log(`\n== ${title}: ${failed ? 'failed' : 'passed'}\n${output.trim()}`)
  total.passed += passed
  total.failed += failed
}

/** Runs a tool that counts as one test. */
async function check(title, args) {
  const { code, output } = await runQuietly(args)
  report(title, code ? 0 : 1, code ? 1 : 0, output)
}

/** Runs test files and counts their tests. */
async function test(title, ...projects) {
  const resultFile = `node_modules/.cache/tests-${projects[0]}.json`
  rmSync(resultFile, { force: true })
  const projectArgs = projects.flatMap((project) => ['--project', project])
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${resultFile}`]
  // On a terminal, Vitest would redraw its progress over the output of the other checks. So stdout is a pipe.
  const code = await run(process.execPath, [...tools.vitest, 'run', ...projectArgs, ...reporters], { stdio: ['ignore', 'pipe', 'inherit'] })
  const { passed, failed } = countsOf(resultFile)
  // A test file that can't be loaded makes the run fail, but doesn't count as a failed test.
  report(title, passed, code ? Math.max(failed, 1) : failed)
}

function countsOf(resultFile) {
  try {
    const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(resultFile, 'utf8'))
    return { passed, failed }
  } catch {
    return { passed: 0, failed: 0 }
  }
}

await installPackages()

const files = process.argv.slice(2)
if (files.length) process.exit(await run(process.execPath, [...tools.vitest, 'run', ...files]))

console.log('Type check, linter and unit tests …')
await Promise.all([
  check('Type check', tools.typeCheck),
  check('Linter', tools.lint),
  test('Unit tests', 'unit', 'screens'),
])
await test('Browser tests', 'browser')

console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exitCode = total.failed ? 1 : 0
