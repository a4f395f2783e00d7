import { accessSync, constants, existsSync, readFileSync, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './commands.js'

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0)

/** Installs the packages unless those of the lock file are here already. */
export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return
  console.log('Installing packages …')
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm'
  const code = await run(npm, ['ci', '--no-audit', '--no-fund'], { shell: process.platform === 'win32' })
  if (code) process.exit(code)
}

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe']

/** Where a Chromium or Chrome is, if there is one on the PATH. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return browserNames.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram)
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Makes sure of a browser for the tests, with a font that knows Chinese. */
export async function installBrowser() {
  if (findBrowser()) return
  const onDebian = existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'))
  if (onDebian && process.getuid() === 0) {
    console.log('Installing Chromium …')
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
    const packages = ['chromium', 'fonts-wqy-microhei']
    await run('apt-get', ['update', '-qq'], { env })
    await run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages], { env })
    if (findBrowser()) return
  }
  console.error('The tests need a browser: install Chromium or Chrome so that it is on the PATH.')
  process.exit(1)
}

/** Runs a TypeScript file in this process, now that its compiler is here. */
export async function runTypeScript(file) {
  const { register } = await import('tsx/esm/api')
  register()
  await import(file)
}
