import type { Content, Layer } from 'leaflet'

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** What strangers wrote, as the plain text that it is: tooltips and pop-ups take markup. */
export const escapeText = (text: unknown): string => String(text).replace(/[&<>"']/g, (sign) => entities[sign]!)

export type Shown = Content | ((layer: Layer) => Content)

/** Texts are escaped; a page element is the caller's own and taken as it is. */
export const plain = <Given extends Shown>(content: Given): Given =>
  (typeof content === 'string'
    ? escapeText(content)
    : typeof content === 'function'
      ? (layer: Layer) => plain(content(layer))
      : content) as Given
