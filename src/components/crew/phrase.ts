import { language } from '@/lang'

/** Texts that stand together: English puts a blank between them. */
export const phrase = (...texts: string[]): string => texts.join(language() === 'en' ? ' ' : '')
