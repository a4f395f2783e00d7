// Keeps the application's files on the device, so that it starts without a connection.
// The build writes two lines before these: `version`, and `files` with all that has to be kept and its content's hash.

const { scope } = self.registration

/** Caches belong to the host, where another folder may hold another application. */
const cacheOf = (version) => `${scope} ${version}`
const cacheName = cacheOf(version)
const startPage = ''
const settings = 'settings.js'
const patience = 3000

self.addEventListener('install', (event) => event.waitUntil(keepFiles()))
self.addEventListener('activate', (event) => event.waitUntil(dropOldVersions()))

/** Only the application's own files: what servers answer, map tiles and documents pass by untouched. */
self.addEventListener('fetch', (event) => {
  const { origin, pathname, search } = new URL(event.request.url)
  const address = origin + pathname
  if (event.request.method !== 'GET' || !address.startsWith(scope)) return
  const file = address.slice(scope.length).replace(/^index\.html$/, startPage)
  // A page that was open before this version came asks for assets of its own.
  const isOurs = file in files || file.startsWith('assets/')
  if (file === settings) event.respondWith(latestSettings(event))
  else if (isOurs) event.respondWith(kept(file, search.slice(1) || version).then((answer) => answer ?? fetch(event.request)))
})

/** A file of the wanted version; else that of this one, or of the one before. */
const kept = async (file, wanted = version) =>
  (await caches.match(scope + file, { cacheName: cacheOf(wanted) })) ??
  (await caches.match(scope + file, { cacheName })) ??
  caches.match(scope + file)

/**
 * One file after the other: the user's own requests go first. What gets lost is made up for at the next start, and
 * until all is here the version before stays. Then the next start or reload is one of this version.
 */
async function keepFiles() {
  const cache = await caches.open(cacheName)
  await cache.put(scope + settings, await fetchSettings())
  const isHere = (file) => cache.match(scope + file)
  for (const file in files) if (!(await isHere(file))) await cache.put(scope + file, await find(file))
  await self.skipWaiting()
}

/** A file as this version has it, from the nearest place: while a release is being copied, the server may have another. */
async function find(file) {
  const fromServer = (cache) => fetch(scope + file, { cache, priority: 'low' })
  for (const look of [() => kept(file), () => fromServer('default'), () => fromServer('no-cache')]) {
    const answer = await look()
    const content = await answer?.arrayBuffer()
    if (content && (await hash(content)) === files[file]) return new Response(content, answer)
  }
  throw new Error(`The server's ${file || 'index.html'} is not that of this version.`)
}

async function hash(content) {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', content))
  return btoa(String.fromCharCode(...bytes)).slice(0, 16)
}

/** In their place, some servers send a page, or lead to a login of their own. */
async function fetchSettings() {
  const answer = await fetch(scope + settings, { cache: 'no-cache' })
  const isPage = /html/.test(answer.headers.get('content-type'))
  if (!answer.ok || answer.redirected || isPage) throw new Error('The settings could not be fetched.')
  return answer
}

/** The settings as they are now; those of the last start if the connection is gone or too slow. */
async function latestSettings(event) {
  const asked = fetchSettings().then(async (answer) => {
    await (await caches.open(cacheName)).put(scope + settings, answer.clone())
    return answer
  })
  const before = await kept(settings)
  if (!before) return asked
  event.waitUntil(asked.catch(() => {}))
  const waited = new Promise((resolve) => setTimeout(resolve, patience, before))
  return Promise.race([asked.catch(() => before), waited])
}

/** Pages that are still open find their files in the version before this one; what is older goes. */
async function dropOldVersions() {
  const names = (await caches.keys()).filter((name) => name.startsWith(`${scope} `))
  const older = names.slice(0, names.indexOf(cacheName))
  const areWhole = await Promise.all(older.map((name) => caches.match(scope + startPage, { cacheName: name })))
  const before = older[areWhole.findLastIndex(Boolean)]
  await Promise.all(older.filter((name) => name !== before).map((name) => caches.delete(name)))
}
