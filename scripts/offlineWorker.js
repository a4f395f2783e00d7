// Keeps the application's files on the device, so that it starts without a connection.
// The build writes two lines before these: `version`, and `files` with all that has to be kept.

const { scope } = self.registration

/** Caches belong to the host, where another folder may hold another application. */
const cacheName = `${scope} ${version}`
const startPage = ''
const settings = 'settings.js'
const patience = 3000

self.addEventListener('install', (event) => event.waitUntil(keepFiles()))
self.addEventListener('activate', (event) => event.waitUntil(dropOldVersions()))

/** Only the application's own files: what servers answer, map tiles and documents pass by untouched. */
self.addEventListener('fetch', (event) => {
  const { origin, pathname } = new URL(event.request.url)
  const address = origin + pathname
  if (event.request.method !== 'GET' || !address.startsWith(scope)) return
  const file = address.slice(scope.length).replace(/^index\.html$/, startPage)
  if (file === settings) event.respondWith(latestSettings(event))
  else if (files.includes(file)) event.respondWith(kept(file).then((answer) => answer ?? fetch(event.request)))
})

const kept = async (file) => (await caches.open(cacheName)).match(scope + file)

/** One file after the other: the user's own requests go first. What gets lost is made up for at the next start. */
async function keepFiles() {
  const cache = await caches.open(cacheName)
  for (const file of [settings, ...files]) {
    // The name of an asset tells its content, so it may come from the version before.
    const isAsset = file.startsWith('assets/')
    const known = isAsset && (await caches.match(scope + file))
    await cache.put(scope + file, known || (await ask(file, isAsset ? 'default' : 'no-cache')))
  }
}

/** In place of a file, some servers send their start page, or lead to a login of their own. */
async function ask(file, cache) {
  const answer = await fetch(scope + file, { cache, priority: 'low' })
  const isPage = /html/.test(answer.headers.get('content-type'))
  if (!answer.ok || answer.redirected || isPage !== (file === startPage)) throw new Error(`${file} could not be fetched.`)
  return answer
}

/** The settings as they are now; those of the last start if the connection is gone or too slow. */
async function latestSettings(event) {
  const asked = ask(settings, 'no-cache').then(async (answer) => {
    await (await caches.open(cacheName)).put(scope + settings, answer.clone())
    return answer
  })
  const before = await kept(settings)
  if (!before) return asked
  event.waitUntil(asked.catch(() => {}))
  const waited = new Promise((resolve) => setTimeout(resolve, patience, before))
  return Promise.race([asked.catch(() => before), waited])
}

/** This version takes over when no page of the one before is open any more. */
async function dropOldVersions() {
  const names = await caches.keys()
  const old = names.filter((name) => name.startsWith(`${scope} `) && name !== cacheName)
  await Promise.all(old.map((name) => caches.delete(name)))
}
