import type { Data } from '@/api/call'

/** A folder or file of the cloud disk, with all of the server's fields. */
export interface DiskEntry {
  type: 'FOLDER' | 'FILE'
  fileId: string
  /** Without the extension. */
  fileName: string
  /** The extension, such as ".pdf"; empty for a folder. */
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

/** Removes the Chinese word for "file", which the server appends to the extension in both languages. */
export const fileEntry = (file: Data): DiskEntry => ({
  ...file,
  type: 'FILE',
  fileName: file.fileName ?? '',
  fileInfoType: String(file.fileInfoType ?? '').replace(/文件$/, ''),
})

export const fullName = ({ fileName, fileInfoType }: DiskEntry): string => fileName + fileInfoType
