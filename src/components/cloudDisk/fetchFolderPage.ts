import { listOf } from '@/api/call'
import { dataManagerFileFindFileUnderFolder, dataManagerFolderGetDataManagerFolderList } from '@/api/cloudDisk'
import type { ApiResponse, PageResult } from '@/utils/request'
import { fileEntry, folderEntry, type DiskEntry } from './diskEntry'

export interface FolderQuery {
  folderId: string
  /** The searched part of a name. */
  fileName: string
  sortedBy: 'createDate' | 'fileName'
  currentPage: number
  pageSize: number
}

/** One page of a folder's files. The first page starts with all subfolders. */
export async function fetchFolderPage(query: FolderQuery): Promise<ApiResponse<PageResult<DiskEntry>>> {
  const isFirst = query.currentPage === 1
  // Without an id, the disk has just been opened, and its top folder contains no files.
  const [folders, files] = await Promise.all([
    isFirst ? loadFolders(query) : [],
    query.folderId ? loadFiles(query) : undefined,
  ])
  // The server's total doesn't count the subfolders. So the new total only tells the list whether there are more pages.
  const isLast = !files || query.currentPage * query.pageSize >= (files.total ?? Infinity)
  return { data: { records: [...folders, ...listOf(files?.records).map(fileEntry)], total: isLast ? 0 : Infinity } }
}

async function loadFolders({ folderId, fileName, sortedBy }: FolderQuery): Promise<DiskEntry[]> {
  const { data } = await dataManagerFolderGetDataManagerFolderList({
    fileName,
    orderColumn: sortedBy,
    orderBy: sortedBy === 'fileName' ? 'ASC' : 'DESC',
    parentFolderId: folderId,
  })
  return listOf(data).map(folderEntry)
}

async function loadFiles({ folderId, fileName, sortedBy, currentPage, pageSize }: FolderQuery): Promise<PageResult> {
  const { data } = await dataManagerFileFindFileUnderFolder({
    folderId,
    fileName,
    fileInfoType: '',
    updateTimeStart: '',
    updateTimeEnd: '',
    orderColunm: sortedBy,
    order: sortedBy === 'fileName' ? 'ascending' : 'descending',
    currentPage,
    pageSize,
  })
  return data ?? {}
}
