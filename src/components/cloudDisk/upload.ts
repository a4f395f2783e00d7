/*
 * Queues and starts uploads without waiting for them, so the message at the end confirms only that
 * the tasks were added.
 */
import { t } from '@/lang'
import { addUploadTask, startUploadTask } from '@/shared/files/cloudDiskTask'
import { alert, toastSuccess } from '@/utils/dialogs'

const maxFiles = 9

/** Uploads the first nine files into a folder. */
export function upload(files: File[], folderId: string): void {
  for (const file of files.slice(0, maxFiles)) {
    void startUploadTask(file, 'common', addUploadTask(file, folderId))
  }
  // The first nine are already uploading when this appears; with twelve files, the last three are
  // left out.
  if (files.length > maxFiles) void alert(t('app.cloudDisk.nineAtOnce'))
  else toastSuccess(t('app.cloudDisk.uploadTaskAddedSuccessfully'))
}
