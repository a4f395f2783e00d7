/** The top folder's id. When the disk has just been opened, an empty id stands for the top folder too. */
export const topFolder = '-1'

export const isTop = (folderId: string): boolean => ['', topFolder].includes(folderId)
