import { t, type MessageKey } from '@/lang'

/** A text, a label with its value, or a label with a signature, which is a picture. */
export type ContentLine = { label?: string; text: unknown } | { label: string; signature: unknown }

/** A part of a training's content. Each entry is a group of lines. */
export interface ContentBlock {
  title?: string
  subtitle?: string
  entries: ContentLine[][]
}

export const line = (label: MessageKey, text: unknown): ContentLine => ({ label: t(label), text })

export const signed = (label: MessageKey, signature: unknown): ContentLine => ({ label: t(label), signature })

export const textBlock = (title: string, text: unknown): ContentBlock => ({ title, entries: [[{ text }]] })
