// Type check, linter, unit tests and browser tests; each runs even when another one fails.
import { readFileSync, rmSync } from 'node:fs'
import { installBrowser, installPackages } from './install.js'
import { runQuietly, tools } from './commands.js'

/** A check that passes or fails as a whole. */
const whole = (args) => async () => {
  const { code, output } = await runQuietly(args)
  return { output, passed: code ? 0 : 1, failed: code ? 1 : 0 }
}

/** Tests that are counted one by one. */
const tests = (...projects) => async () => {
  const report = `node_modules/.cache/tests-${projects[0]}.json`
  rmSync(report, { force: true })
  const chosen = projects.flatMap((project) => ['--project', project])
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`]
  const { code, output } = await runQuietly([...tools.vitest, 'run', ...chosen, ...reporters])
  const { passed, failed } = countsOf(report)
  // A file that can't be loaded, or an error outside any test, fails the run without a failed test.
  return { output, passed, failed: code ? Math.max(failed, 1) : failed }
}

function countsOf(report) {
  try {
    const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'))
    return { passed, failed }
  } catch {
    return { passed: 0, failed: 0 }
  }
}

const total = { passed: 0, failed: 0 }

async function check(title, work) {
  const { output, passed, failed } = await work()
  console.log(`\n== ${title}: ${failed ? 'failed' : 'passed'}\n${output.trim()}`)
  total.passed += passed
  total.failed += failed
}

await installPackages()
await installBrowser()
await Promise.all([
  check('Type check', whole(tools.typeCheck)),
  check('Linter', whole([...tools.eslint, '.', '--max-warnings', '0'])),
  check('Unit tests', tests('unit', 'server')),
])
await check('Browser tests', tests('browser'))

console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exitCode = total.failed ? 1 : 0
