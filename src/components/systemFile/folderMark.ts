import type { Mark } from '@/shared/cells/card'
import { folderPicture } from '@/shared/files/fileKinds'

/** The picture of a folder says nothing that its name doesn't. */
export const folderMark = (): Mark => ({ icon: folderPicture, color: '', meaning: '' })
