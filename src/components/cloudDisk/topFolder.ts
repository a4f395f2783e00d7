/** The top of the disk goes by this id for those who come back to it, and by none when the disk is opened. */
export const topFolder = '-1'

export const isTop = (folderId: string): boolean => ['', topFolder].includes(folderId)
