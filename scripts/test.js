// Type check, linter, unit tests and browser tests; each runs even when another one fails. Given names of test files,
// only these run.
import { readFileSync, rmSync } from 'node:fs'
import { installPackages } from './install.js'
import { run, runQuietly, tools } from './commands.js'

const total = { passed: 0, failed: 0 }

function note(title, passed, failed, output = '') {
  console.log(`\n== ${title}: ${failed ? 'failed' : 'passed'}\n${output.trim()}`)
  total.passed += passed
  total.failed += failed
}

/** A check that passes or fails as a whole. */
async function check(title, args) {
  const { code, output } = await runQuietly(args)
  note(title, code ? 0 : 1, code ? 1 : 0, output)
}

/** Tests that are counted one by one; each file tells when it has run. */
async function test(title, ...projects) {
  const report = `node_modules/.cache/tests-${projects[0]}.json`
  rmSync(report, { force: true })
  const chosen = projects.flatMap((project) => ['--project', project])
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`]
  // A terminal would get a picture of the progress, drawn over what the other checks say.
  const code = await run(process.execPath, [...tools.vitest, 'run', ...chosen, ...reporters], { stdio: ['ignore', 'pipe', 'inherit'] })
  const { passed, failed } = countsOf(report)
  // A file that can't be loaded, or an error outside any test, fails the run without a failed test.
  note(title, passed, code ? Math.max(failed, 1) : failed)
}

function countsOf(report) {
  try {
    const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'))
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
