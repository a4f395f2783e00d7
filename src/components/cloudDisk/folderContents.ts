import { listOf } from '@/api/call'
import { dataManagerFileFindFileUnderFolder, dataManagerFolderGetDataManagerFolderList } from '@/api/cloudDisk'
import type { ApiResponse, PageResult } from '@/utils/request'
import { fileEntry, folderEntry, type DiskEntry } from './diskEntry'

export interface FolderQuery {
  folderId: string
  /** Part of a name. */
  fileName: string
  sortedBy: 'createDate' | 'fileName'
  currentPage: number
  pageSize: number
}

/** What a folder holds: its folders, followed by its files page by page. */
export async function folderContents(query: FolderQuery): Promise<ApiResponse<PageResult<DiskEntry>>> {
  const isFirst = query.currentPage === 1
  // A disk that has just been opened shows folders alone.
  const [folders, files] = await Promise.all([isFirst ? foldersOf(query) : [], query.folderId ? filesOf(query) : undefined])
  // The server's total doesn't count the folders, which stand among the rows.
  const isLast = !files || query.currentPage * query.pageSize >= (files.total ?? Infinity)
  return { data: { records: [...folders, ...listOf(files?.records).map(fileEntry)], total: isLast ? 0 : Infinity } }
}

async function foldersOf({ folderId, fileName, sortedBy }: FolderQuery): Promise<DiskEntry[]> {
  const { data } = await dataManagerFolderGetDataManagerFolderList({
    fileName,
    orderColumn: sortedBy,
    orderBy: sortedBy === 'fileName' ? 'ASC' : 'DESC',
    parentFolderId: folderId,
  })
  return listOf(data).map(folderEntry)
}

async function filesOf({ folderId, fileName, sortedBy, currentPage, pageSize }: FolderQuery): Promise<PageResult> {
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
