import { t } from '@/lang'
import { addUploadTask, startUploadTask } from '@/shared/files/cloudDiskTask'
import { alert, toastSuccess } from '@/utils/dialogs'

const most = 9

/** Uploads files into a folder, nine at a time. */
export function upload(files: File[], folderId: string): void {
  for (const file of files.slice(0, most)) {
    void startUploadTask(file, 'common', addUploadTask(file, folderId))
  }
  if (files.length > most) void alert(t('app.cloudDisk.nineAtOnce'))
  else toastSuccess(t('app.cloudDisk.uploadTaskAddedSuccessfully'))
}
