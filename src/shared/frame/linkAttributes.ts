/** For a row that leads to another screen wherever it is tapped: it shows that, and keys and screen readers find it. */
export const linkAttributes = { class: 'opens', role: 'link', tabindex: 0 }
