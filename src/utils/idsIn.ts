/** The ids in a list such as "12,15,19"; an absent or empty one holds none. */
export const idsIn = (ids: unknown): string[] => String(ids || '').split(',').filter(Boolean)
