/*
 * Turns a selection into download tasks: it gathers the selected files, adds those read from each
 * selected folder, and queues them only once every folder has been read.
 */
import { listOf } from '@/api/call'
import { dataManagerFileFindFileUnderFolder } from '@/api/cloudDisk'
import { t } from '@/lang'
import { addDownloadTask } from '@/shared/files/cloudDiskTask'
import { toastFailure, toastSuccess } from '@/utils/dialogs'
import { fileEntry, fullName, type DiskEntry } from './diskEntry'

/** Downloads the given files, and the files directly in the given folders. Returns whether any download started. */
export async function download(entries: DiskEntry[], folderId: string): Promise<boolean> {
  const files = entries.filter(({ type }) => type === 'FILE')
  const folders = entries.filter(({ type }) => type === 'FOLDER')
  // Shown before the folders are read, as reading them can take a while.
  toastSuccess(t(folders.length ? 'app.cloudDisk.withoutSubfolders' : 'app.cloudDisk.downloadTaskAdd'))
  try {
    for (const folder of folders) files.push(...(await filesIn(folder)))
  } catch {
    // One unreadable folder cancels the whole download, so no task is queued for a part of the
    // selection.
    toastFailure(t('app.cloudDisk.folderNotRead'))
    return false
  }
  if (!files.length) toastFailure(t('app.cloudDisk.nothingToDownload'))
  for (const file of files) addDownloadTask(file.appendixId!, fullName(file), folderId)
  return !!files.length
}

async function filesIn({ folderId }: DiskEntry): Promise<DiskEntry[]> {
  // Asks for everything in one large page, so there is no loop over pages.
  const { data } = await dataManagerFileFindFileUnderFolder({ currentPage: 1, pageSize: 100_000, folderId })
  return listOf(data?.records).map(fileEntry)
}
