import { accessSync, constants, existsSync, readFileSync, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './commands.js'

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0)

/** Installs the packages if the lock file has changed since the last installation. */
export async function installPackages() {
  requireNode()
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return
  console.log('Installing packages …')
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm'
  // Cached packages install without a connection.
  const args = ['ci', '--no-audit', '--no-fund', '--prefer-offline']
  const code = await run(npm, args, { shell: process.platform === 'win32' })
  if (code) process.exit(code)
}

function requireNode() {
  const needed = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '')
  const { node } = process.versions
  if (node.localeCompare(needed, 'en', { numeric: true }) >= 0) return
  console.error(`Node.js ${needed} or newer is needed; this is ${node}.`)
  process.exit(1)
}

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe']

/** On macOS and Windows, Chrome isn't on the PATH. */
const otherPaths = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ...['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].map(
    (folder) => `${process.env[folder]}\\Google\\Chrome\\Application\\chrome.exe`,
  ),
]

/** The path of Chromium or Chrome, if one is installed. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const onPath = browserNames.flatMap((name) => folders.map((folder) => join(folder, name)))
  return [...onPath, ...otherPaths].find(isProgram)
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Installs a browser with a Chinese font for the tests if possible. Returns whether there is a browser. */
export async function installBrowser() {
  if (findBrowser()) return true
  const onDebian = existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'))
  if (onDebian && process.getuid() === 0) {
    console.log('Installing Chromium …')
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
    const packages = ['chromium', 'fonts-wqy-microhei']
    await run('apt-get', ['update', '-qq'], { env })
    await run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages], { env })
    if (findBrowser()) return true
  }
  console.error('A browser is needed: install Chromium or Chrome so that it is on the PATH.')
  return false
}

/** Runs a TypeScript file in this process. The packages must be installed. */
export async function runTypeScript(file) {
  const { register } = await import('tsx/esm/api')
  register()
  await import(file)
}
