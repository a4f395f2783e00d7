/** Splits ids such as "12,15,19". Without ids, the list is empty. */
export const idsIn = (ids: unknown): string[] => String(ids || '').split(',').filter(Boolean)
