// Keeps the application's files on the device, so that it starts without a connection.
// The build writes three lines before these: `version`, `files` with all that has to be kept beside the start page and
// the hash of its content, and `startScripts` with the scripts that the start page of this version starts.

const { scope } = self.registration

/** Caches belong to the host, where another folder may hold another application. */
const cacheOf = (version) => `${scope} ${version}`
const cacheName = cacheOf(version)
/** Holds, by the id of each open page, the name of the cache that the page was started from. */
const pagesCache = `pages of ${scope}`
const startPage = ''
const settings = 'settings.js'

self.addEventListener('install', (event) => event.waitUntil(install()))
self.addEventListener('activate', (event) => event.waitUntil(activate()))

/** Only the application's own files: what servers answer, map tiles and documents pass by untouched. */
self.addEventListener('fetch', (event) => {
  const { origin, pathname, search } = new URL(event.request.url)
  const address = origin + pathname
  if (event.request.method !== 'GET' || !address.startsWith(scope)) return
  const file = address.slice(scope.length).replace(/^index\.html$/, startPage)
  // A page that was open before this version came asks for assets of its own.
  const isOurs = file in files || file.startsWith('assets/')
  if (file === settings) event.respondWith(latestSettings(event))
  else if (file === startPage) event.respondWith(start(event))
  else if (isOurs) event.respondWith(kept(file, search.slice(1)).then((answer) => answer ?? fetch(event.request)))
})

const inCache = (name, file) => caches.match(scope + file, { cacheName: name })

/** The caches of all other versions, the newest first. */
const otherVersions = async () =>
  (await caches.keys()).filter((name) => name.startsWith(`${scope} `) && name !== cacheName).reverse()

/**
 * A file of this version, else of the newest that has the file. The map library has the same name in all versions, so
 * its address says which one the page needs.
 */
async function kept(file, wanted) {
  if (wanted && file.startsWith('static/')) return inCache(cacheOf(wanted), file)
  const own = await inCache(cacheName, file)
  if (own) return own
  for (const name of await otherVersions()) {
    const answer = await inCache(name, file)
    if (answer) return answer
  }
}

/** The start page is stored last, so a version that has one is complete. */
async function newestComplete() {
  for (const name of await otherVersions()) if (await inCache(name, startPage)) return name
}

/** If this fails, the version before stays, and the next start tries again. */
async function install() {
  try {
    if (!(await storeFiles())) {
      await drop(cacheName)
      console.warn(`The device has no room for version ${version}, so it comes from the server at each start.`)
    }
  } catch (failure) {
    console.warn(`Version ${version} could not be installed, so the one before stays. ${failure.message}`)
    throw failure
  }
  // The next start or reload is one of this version.
  await self.skipWaiting()
}

/** Fetches one file after the other, because the user's own requests go first. Gives whether there was room for all. */
async function storeFiles() {
  // If the server has no settings or is slow, those of the version before go on, and the next start asks again.
  const present = await fetchSettings().catch(() => kept(settings))
  if (present && !(await store(settings, present))) return false
  for (const file of [...Object.keys(files), startPage]) {
    if (!(await inCache(cacheName, file)) && !(await store(file, await find(file)))) return false
  }
  return true
}

/** Stores a file, if need be in the room of old versions. Gives whether there was enough. */
async function store(file, answer) {
  const cache = await caches.open(cacheName)
  const put = () => cache.put(scope + file, answer.clone())
  return put()
    .catch(() => dropOldVersions().then(put))
    .then(
      () => true,
      () => false,
    )
}

/** A file as this version has it, from the nearest place: while a release is being copied, the server may have another. */
async function find(file) {
  const fromServer = (cache) => fetch(scope + file, { cache, priority: 'low' })
  let answer, content
  for (const look of [() => kept(file), () => fromServer('default'), () => fromServer('no-cache')]) {
    answer = await look()
    content = await answer?.arrayBuffer()
    if (content && (await isOfThisVersion(file, content))) return new Response(content, answer)
  }
  // Some firms have icons and a manifest of their own, and some servers send no manifest at all.
  const isCode = file === startPage || /^(assets|static)\//.test(file)
  if (!isCode && (answer.ok || answer.status === 404)) return new Response(content, answer)
  throw new Error(`The server's ${file || 'index.html'} is not that of this version.`)
}

/** A start page may have been changed by hand or by a proxy, so only the scripts in it count. */
async function isOfThisVersion(file, content) {
  if (file !== startPage) return (await hash(content)) === files[file]
  const page = new TextDecoder().decode(content)
  return startScripts.every((script) => page.includes(script))
}

async function hash(content) {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', content))
  return btoa(String.fromCharCode(...bytes)).slice(0, 16)
}

/** What the server answers, or what is kept if the connection is gone or the user would wait too long. */
const inTime = (asked, before) =>
  Promise.race([asked.catch(() => before), new Promise((resolve) => setTimeout(resolve, 3000, before))])

/** In their place, some servers send a page, or lead to a login of their own. */
async function fetchSettings() {
  // As long as a request is open, the browser holds back all others for the same file.
  const answer = await fetch(scope + settings, { cache: 'no-cache', signal: AbortSignal.timeout(10_000) })
  const isPage = /html/.test(answer.headers.get('content-type'))
  if (!answer.ok || answer.redirected || isPage) throw new Error('The settings could not be fetched.')
  return new Response(await answer.arrayBuffer(), answer)
}

/** The settings as they are now, else those of the last start. */
async function latestSettings(event) {
  const asked = fetchSettings().then(async (answer) => {
    const cache = await caches.open(cacheName)
    // Settings that can't be stored still hold for this start.
    await cache.put(scope + settings, answer.clone()).catch(() => {})
    return answer
  })
  const before = await kept(settings)
  if (!before) return asked
  event.waitUntil(asked.catch(() => {}))
  return inTime(asked, before)
}

/** The start page of this version. If the device had no room for it, the server's; offline, that of the version before. */
async function start(event) {
  const own = await inCache(cacheName, startPage)
  const name = own ? cacheName : await newestComplete()
  if (!name) return fetch(event.request)
  if (event.resultingClientId) event.waitUntil(noteUse(event.resultingClientId, name))
  if (own) return own
  const before = await inCache(name, startPage)
  return inTime(
    fetch(event.request).then((answer) => (answer.ok ? answer : before)),
    before,
  )
}

const openPages = async () =>
  (await self.clients.matchAll({ includeUncontrolled: true })).filter(({ url }) => url.startsWith(scope)).map(({ id }) => id)

/** The browser ends the worker between two events, so its variables can't remember which page uses which version. */
async function noteUse(page, name) {
  const cache = await caches.open(pagesCache)
  const open = await openPages()
  for (const { url } of await cache.keys()) if (!open.includes(url.slice(scope.length))) await cache.delete(url)
  await cache.put(scope + page, new Response(name))
}

async function activate() {
  const { installing, waiting } = self.registration
  // A newer version that is already on its way would lose its files; it drops the old ones itself.
  if (!installing && !waiting) await dropOldVersions()
  // Otherwise the page that installed the first version would ask the server for its files, also after the next release.
  await self.clients.claim()
  const before = (await newestComplete()) ?? cacheName
  for (const page of await openPages()) if (!(await inCache(pagesCache, page))) await noteUse(page, before)
}

/** Deletes all versions and partial copies that no open page uses. One complete version always stays. */
async function dropOldVersions() {
  const before = await newestComplete()
  // If the server or an older worker sent a page, there is no note of it. Such a page uses the version before this one.
  const used = await Promise.all((await openPages()).map(async (page) => (await inCache(pagesCache, page))?.text() ?? before))
  const others = await otherVersions()
  const isOneLeft = (await inCache(cacheName, startPage)) || others.some((name) => used.includes(name))
  if (!isOneLeft) used.push(before)
  for (const name of others) if (!used.includes(name)) await drop(name)
}

/** The browser frees the room of a deleted file at once, but that of a deleted cache only when no page or worker holds it. */
async function drop(name) {
  const cache = await caches.open(name)
  // The start page goes first, because a version that has one counts as complete.
  for (const request of (await cache.keys()).reverse()) await cache.delete(request)
  await caches.delete(name)
}
