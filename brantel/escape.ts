import type { Content, Layer } from 'leaflet'

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** Escapes text from outside, because Leaflet inserts the content of tooltips and pop-ups as HTML. */
export const escapeText = (text: unknown): string => String(text).replace(/[&<>"']/g, (char) => entities[char]!)

export type LayerContent = Content | ((layer: Layer) => Content)

/** Escapes strings. An HTML element stays as it is, because the caller has built it. */
export const escapeContent = <T extends LayerContent>(content: T): T =>
  (typeof content === 'string'
    ? escapeText(content)
    : typeof content === 'function'
      ? (layer: Layer) => escapeContent(content(layer))
      : content) as T
