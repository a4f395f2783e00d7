import type { Mark } from '@/shared/cells/card'
import { folderPicture } from '@/shared/files/fileKinds'

/** The icon of a folder. It has no text for screen readers, because the folder's name is enough. */
export const folderMark = (): Mark => ({ icon: folderPicture, color: '', meaning: '' })
