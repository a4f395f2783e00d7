import type { Data } from '@/api/call'

/** A folder or a file of the cloud disk, with all that the server says of it. */
export interface DiskEntry {
  type: 'FOLDER' | 'FILE'
  fileId: string
  /** A file's name without its ending. */
  fileName: string
  /** The ending, such as ".pdf"; a folder has none. */
  fileInfoType: string
  appendixId?: string
  filePath?: string
  folderId?: string
  createDate?: string
  fileSize?: string
}

export const folderEntry = (folder: Data): DiskEntry => ({
  ...folder,
  type: 'FOLDER',
  fileId: folder.folderId,
  fileName: folder.name ?? '',
  fileInfoType: '',
})

/** The server puts the word for "file" behind the ending, in Chinese whatever the user's language. */
export const fileEntry = (file: Data): DiskEntry => ({
  ...file,
  type: 'FILE',
  fileName: file.fileName ?? '',
  fileInfoType: String(file.fileInfoType ?? '').replace(/文件$/, ''),
})

export const fullName = ({ fileName, fileInfoType }: DiskEntry): string => fileName + fileInfoType
