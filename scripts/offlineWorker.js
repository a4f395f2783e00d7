// The service worker, which stores the application's files on the device, so that it starts without a connection.
// Each version of the application has its own cache. The build inserts three constants before this line: `version`,
// `files` (the hash of each file except the start page) and `startScripts` (the scripts in the start page).

const { scope } = self.registration

/** The name has the scope, because other applications on the same host share the browser's list of caches. */
const cacheNameOf = (version) => `${scope} ${version}`
const cacheName = cacheNameOf(version)
/** Stores for each open page, by its client id, the name of the cache that it uses. */
const pagesCache = `pages of ${scope}`
const startPage = ''
const settings = 'settings.js'

self.addEventListener('install', (event) => event.waitUntil(install()))
self.addEventListener('activate', (event) => event.waitUntil(activate()))

/** Handles only the application's own files. API calls, map tiles and documents go to the network as usual. */
self.addEventListener('fetch', (event) => {
  const { origin, pathname, search } = new URL(event.request.url)
  const address = origin + pathname
  if (event.request.method !== 'GET' || !address.startsWith(scope)) return
  const file = address.slice(scope.length).replace(/^index\.html$/, startPage)
  // A page of an older version needs assets that this version doesn't have.
  const isAppFile = file in files || file.startsWith('assets/')
  if (file === settings) event.respondWith(loadSettings(event))
  else if (file === startPage) event.respondWith(loadStartPage(event))
  else if (isAppFile) event.respondWith(findCached(file, search.slice(1)).then((found) => found ?? fetch(event.request)))
})

const inCache = (name, file) => caches.match(scope + file, { cacheName: name })

/** The names of the caches of all other versions, the newest first. */
const otherVersions = async () =>
  (await caches.keys()).filter((name) => name.startsWith(`${scope} `) && name !== cacheName).reverse()

/**
 * Finds a file in the cache of this version, else of the newest version that has it. The map library has the same name
 * in all versions, so its address ends with the version that the page needs.
 */
async function findCached(file, requestedVersion) {
  if (requestedVersion && file.startsWith('static/')) return inCache(cacheNameOf(requestedVersion), file)
  const current = await inCache(cacheName, file)
  if (current) return current
  for (const name of await otherVersions()) {
    const cached = await inCache(name, file)
    if (cached) return cached
  }
}

/** The newest other version that is complete. The start page is stored last, so a version that has it is complete. */
async function newestComplete() {
  for (const name of await otherVersions()) if (await inCache(name, startPage)) return name
}

/** If this fails, the previous version stays in use, and the browser tries again at the next start. */
async function install() {
  try {
    if (!(await storeFiles())) {
      await deleteCache(cacheName)
      console.warn(`The device has no room for version ${version}, so it comes from the server at each start.`)
    }
  } catch (failure) {
    console.warn(`Version ${version} could not be installed, so the one before stays. ${failure.message}`)
    throw failure
  }
  // Use this version from the next start or reload on, without waiting until all old pages are closed.
  await self.skipWaiting()
}

/** Loads one file at a time, to leave the connection to the user's requests. Returns false if the storage is full. */
async function storeFiles() {
  // If the server is slow or has no settings, keep the cached ones. The next start loads them again.
  const response = await fetchSettings().catch(() => findCached(settings))
  if (response && !(await store(settings, response))) return false
  for (const file of [...Object.keys(files), startPage]) {
    if (!(await inCache(cacheName, file)) && !(await store(file, await findOrFetch(file)))) return false
  }
  return true
}

/** Stores a file. If the storage is full, deletes old versions first. Returns false if it is still full. */
async function store(file, response) {
  const cache = await caches.open(cacheName)
  const put = () => cache.put(scope + file, response.clone())
  return put()
    .catch(() => deleteOldVersions().then(put))
    .then(
      () => true,
      () => false,
    )
}

/**
 * Gets a file of this version from a cache, else from the server. The hash is checked, because the server may have
 * another version while a release is being copied.
 */
async function findOrFetch(file) {
  const fromServer = (cache) => fetch(scope + file, { cache, priority: 'low' })
  let response, content
  for (const load of [() => findCached(file), () => fromServer('default'), () => fromServer('no-cache')]) {
    response = await load()
    content = await response?.arrayBuffer()
    if (content && (await isOfThisVersion(file, content))) return new Response(content, response)
  }
  // Firms may replace the icons and the manifest, and some web servers don't serve the manifest.
  const isCode = file === startPage || /^(assets|static)\//.test(file)
  if (!isCode && (response.ok || response.status === 404)) return new Response(content, response)
  throw new Error(`The server's ${file || 'index.html'} is not that of this version.`)
}

/** A proxy or an administrator may have changed the start page, so only its scripts are compared. */
async function isOfThisVersion(file, content) {
  if (file !== startPage) return (await hash(content)) === files[file]
  const page = new TextDecoder().decode(content)
  return startScripts.every((script) => page.includes(script))
}

async function hash(content) {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', content))
  return btoa(String.fromCharCode(...bytes)).slice(0, 16)
}

/** The server's response, or the cached one if the request fails or takes more than three seconds. */
const responseOrCached = (request, cached) =>
  Promise.race([request.catch(() => cached), new Promise((resolve) => setTimeout(resolve, 3000, cached))])

/** Fails if the server sends an HTML page instead of the settings, or redirects to a login page. */
async function fetchSettings() {
  // The browser delays a request while another one for the same file is open, so a stuck request must end.
  const response = await fetch(scope + settings, { cache: 'no-cache', signal: AbortSignal.timeout(10_000) })
  const isPage = /html/.test(response.headers.get('content-type'))
  if (!response.ok || response.redirected || isPage) throw new Error('The settings could not be fetched.')
  return new Response(await response.arrayBuffer(), response)
}

/** The server's current settings, else the cached ones. */
async function loadSettings(event) {
  const request = fetchSettings().then(async (response) => {
    const cache = await caches.open(cacheName)
    // If the settings can't be stored, this start can still use them.
    await cache.put(scope + settings, response.clone()).catch(() => {})
    return response
  })
  const cached = await findCached(settings)
  if (!cached) return request
  event.waitUntil(request.catch(() => {}))
  return responseOrCached(request, cached)
}

/**
 * The start page of this version. If the device had no room for this version, the server's start page, or offline that
 * of the previous version.
 */
async function loadStartPage(event) {
  const current = await inCache(cacheName, startPage)
  const name = current ? cacheName : await newestComplete()
  if (!name) return fetch(event.request)
  if (event.resultingClientId) event.waitUntil(saveCacheOfPage(event.resultingClientId, name))
  if (current) return current
  const previous = await inCache(name, startPage)
  return responseOrCached(
    fetch(event.request).then((response) => (response.ok ? response : previous)),
    previous,
  )
}

const openPages = async () =>
  (await self.clients.matchAll({ includeUncontrolled: true })).filter(({ url }) => url.startsWith(scope)).map(({ id }) => id)

/** Saves which cache a page uses. A variable would be lost, because the browser stops the worker between events. */
async function saveCacheOfPage(page, name) {
  const cache = await caches.open(pagesCache)
  const open = await openPages()
  for (const { url } of await cache.keys()) if (!open.includes(url.slice(scope.length))) await cache.delete(url)
  await cache.put(scope + page, new Response(name))
}

async function activate() {
  const { installing, waiting } = self.registration
  // A newer version that is being installed copies unchanged files from the old versions, and then deletes these itself.
  if (!installing && !waiting) await deleteOldVersions()
  // Otherwise the page that installed the first version would still load its files from the server.
  await self.clients.claim()
  const previous = (await newestComplete()) ?? cacheName
  for (const page of await openPages()) if (!(await inCache(pagesCache, page))) await saveCacheOfPage(page, previous)
}

/** Deletes all versions and partial copies that no open page uses. One complete version always stays. */
async function deleteOldVersions() {
  const previous = await newestComplete()
  // No cache is saved for a page that came from the server or an older worker. It uses the previous version.
  const used = await Promise.all((await openPages()).map(async (page) => (await inCache(pagesCache, page))?.text() ?? previous))
  const others = await otherVersions()
  const isOneLeft = (await inCache(cacheName, startPage)) || others.some((name) => used.includes(name))
  if (!isOneLeft) used.push(previous)
  for (const name of others) if (!used.includes(name)) await deleteCache(name)
}

/** Deletes the files first, because a deleted cache takes up storage until no page or worker uses it. */
async function deleteCache(name) {
  const cache = await caches.open(name)
  // Delete the start page first, because a version that has it counts as complete.
  for (const request of (await cache.keys()).reverse()) await cache.delete(request)
  await caches.delete(name)
}
