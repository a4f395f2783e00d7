/** For a row that opens another screen when tapped: an arrow, and access by keyboard and screen reader. */
export const linkAttributes = { class: 'opens', role: 'link', tabindex: 0 }
