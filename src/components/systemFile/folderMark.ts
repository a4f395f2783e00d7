import type { Mark } from '@/shared/cells/card'

/** The picture of a folder says nothing that its name doesn't. */
export const folderMark = (): Mark => ({ icon: 'icon/file/folder.png', color: '', meaning: '' })
