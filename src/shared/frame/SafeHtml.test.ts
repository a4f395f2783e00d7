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
