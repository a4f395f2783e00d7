/*
 * Mounts the component with HTML and inspects which elements and attributes are left. Ordinary
 * content stays, while scripts, frames, ids and links into the application go. Links to files on
 * the application's own host are rewritten to open the file viewer.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import SafeHtml from './SafeHtml.vue'

test('keeps text, images and web links, and removes scripts', () => {
  const html = `
    <h2 style="color: red">Notice</h2>
    <img src="https://a.example/1.png" onerror="alert(1)">
    <a href="https://a.example/">more</a>
    <a href="javascript:alert(1)">run</a>
    <a href="intent://x">another application</a>
    <a href="#part-2">within the page</a>
    <script>alert(1)</script>
    <iframe src="https://a.example/"></iframe>`
  const article = mount(SafeHtml, { props: { html } })
  expect(article.find('h2').attributes('style')).toContain('red')
  expect(article.find('img').attributes()).toEqual({ src: 'https://a.example/1.png' })
  // Just the web link keeps its `href`; the script, the other scheme and the link within the page
  // lose theirs.
  expect(article.findAll('a[href]').map((link) => link.text())).toEqual(['more'])
  expect(article.findAll('script, iframe')).toEqual([])
})

test('removes ids and names, which would become properties of window, but keeps image maps working', () => {
  // `usemap` finds its map by name, so the map's `name` has to stay while its `id` and the image's
  // `name` go.
  const html = '<a id="velmoraRuntime">a</a><img name="velmoraRuntime" usemap="#plan"><map name="plan" id="velmoraRuntime"></map>'
  const article = mount(SafeHtml, { props: { html } })
  expect(article.findAll('a, img, map').map((element) => element.attributes())).toEqual([{}, { usemap: '#plan' }, { name: 'plan' }])
})

test('removes links to screens of the application, however the address is written', () => {
  const { host, origin } = location
  const audit = '#/public/audit?taskId=T99'
  // Browsers resolve all these spellings, so comparing the text of an address would not do:
  // backslashes count as slashes, line breaks and leading spaces are dropped, and an empty address
  // means the current page.
  const addresses = [
    audit,
    audit.replace('/', ''),
    `/${audit}`,
    `./${audit}`,
    `index.html${audit}`,
    `any/where${audit}`,
    `http:${audit}`,
    `//${host}/${audit}`,
    `\\\\${host}\\${audit}`,
    `https://${host}/${audit}`,
    `${origin}/?from=news&amp;x${audit}`,
    ` java\nscript:location.hash='${audit}'`,
    './',
    '',
  ]
  // Each address is tried in every kind of element that can navigate, not just in links.
  const elements = addresses.flatMap((href) => [
    `<a href="${href}">a</a>`,
    `<map><area href="${href}"></map>`,
    `<svg><a xlink:href="${href}"><text>a</text></a></svg>`,
    `<base href="${href}">`,
    `<meta http-equiv="refresh" content="0;url=${href}">`,
    `<form action="${href}"><button formaction="${href}">a</button></form>`,
  ])
  const article = mount(SafeHtml, { props: { html: elements.join('') } })
  // `[*|href]` also matches `xlink:href`, which a plain `[href]` misses.
  const links = article.findAll('[href], [*|href], [action], [formaction], [target], base, meta')
  expect(links.map((element) => element.html())).toEqual([])
})

test.each(['/files/plan.html', 'files/plan.html', `//${location.host}/files/plan.html`])(
  'a link to %s, a file on the application\'s own host, opens the file viewer',
  (href) => {
    const html = `<a href="${href}" target="_top" download>a</a><map><area href="${href}"></map>`
    const article = mount(SafeHtml, { props: { html } })
    // The three spellings lead to one absolute address, encoded because it travels inside the
    // viewer's query. The title is the last part of the path, and `target` and `download` are
    // dropped.
    const viewer = `#/public/fileshow?url=${encodeURIComponent(`${location.origin}/files/plan.html`)}&title=plan.html`
    expect(article.findAll('a, area').map((link) => link.attributes())).toEqual([{ href: viewer }, { href: viewer }])
  },
)
