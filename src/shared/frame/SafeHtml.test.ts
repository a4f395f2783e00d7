import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import SafeHtml from './SafeHtml.vue'

test('an article keeps its text, pictures and web links, and nothing that runs', () => {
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
  expect(article.findAll('a[href]').map((link) => link.text())).toEqual(['more'])
  expect(article.findAll('script, iframe')).toEqual([])
})

test('no element of an article becomes a property of the window, and image maps keep their names', () => {
  const html = '<a id="velmoraRuntime">a</a><img name="velmoraRuntime" usemap="#plan"><map name="plan" id="velmoraRuntime"></map>'
  const article = mount(SafeHtml, { props: { html } })
  expect(article.findAll('a, img, map').map((element) => element.attributes())).toEqual([{}, { usemap: '#plan' }, { name: 'plan' }])
})

test('no link in an article opens a screen of this application, however it is written', () => {
  const { host, origin } = location
  const audit = '#/public/audit?taskId=T99'
  const inside = [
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
  const elements = inside.flatMap((href) => [
    `<a href="${href}">a</a>`,
    `<map><area href="${href}"></map>`,
    `<svg><a xlink:href="${href}"><text>a</text></a></svg>`,
    `<base href="${href}">`,
    `<meta http-equiv="refresh" content="0;url=${href}">`,
    `<form action="${href}"><button formaction="${href}">a</button></form>`,
  ])
  const article = mount(SafeHtml, { props: { html: elements.join('') } })
  const leading = article.findAll('[href], [*|href], [action], [formaction], [target], base, meta')
  expect(leading.map((element) => element.html())).toEqual([])
})

test.each(['/files/plan.html', 'files/plan.html', `//${location.host}/files/plan.html`])(
  'a link to %s, on the host of the application, opens the file viewer and never the page',
  (href) => {
    const html = `<a href="${href}" target="_top" download>a</a><map><area href="${href}"></map>`
    const article = mount(SafeHtml, { props: { html } })
    const viewer = `#/public/fileshow?url=${encodeURIComponent(`${location.origin}/files/plan.html`)}&title=plan.html`
    expect(article.findAll('a, area').map((link) => link.attributes())).toEqual([{ href: viewer }, { href: viewer }])
  },
)
