/*
 * English texts for the cloud disk: working with files and folders, choosing the folder for a
 * move, and the list of transfers with their states.
 */
import type zh from '../../zh/areas/cloudDisk'
import type { EnglishOf } from '../../keys'

/**
 * Some texts state a rule that is enforced elsewhere. `nineAtOnce` names the limit of nine files
 * twice, so it has to change together with that limit, whereas the message for a long folder name
 * gives no number, although its key does. In `cloudDownLoad`, uploads and downloads have parallel
 * keys, and a finished transfer has two keys with the same text, such as `downloaded` and
 * `downloadComplete`.
 */
export default {
  app: {
    cloudDisk: {
      cloudDiskFile: 'File or folder',
      timeOrder: 'By date',
      nameOrder: 'By name',
      move: 'Move',
      rename: 'Rename',
      newFolder: 'New folder',
      pleaseEnterFolderName: 'Name of the folder',
      renameInput: 'New name',
      folderCannotBeEmpty: 'The name is missing',
      TheFolderCanBeFilledWithUpToTwentyBytes: 'The name is too long',
      upload: 'Upload files',
      uploadTaskAddedSuccessfully: 'Added to the uploads',
      nineAtOnce: 'Nine files were added to the uploads. The others were left out: nine is the most at a time.',
      downloadTaskAdd: 'Added to the downloads',
      folderNotRead: 'A folder could not be read. Nothing is being downloaded.',
      nothingToDownload: 'There is no file in it to download',
      RootFolderMoveFile: 'The top level holds folders only. Choose a folder for the files.',
      TheFilesAreAlreadyInTheDestinationFolder: 'They are in this folder already',
    },
    cloudMove: {
      moveTo: 'Move to',
      selectDestinationFolder: 'Choose a folder',
      selected: 'Chosen',
    },
    cloudDownLoad: {
      transferList: 'Transfers',
      downloadList: 'Downloads',
      uploadList: 'Uploads',
      waitingToDownload: 'To download',
      waitingToUpload: 'To upload',
      downloaded: 'Downloaded',
      uploaded: 'Uploaded',
      downloadComplete: 'Downloaded',
      uploadComplete: 'Uploaded',
      downloadFailedDownloadAgain: 'Download failed. Try it again.',
      uploadFailedUploadAgain: 'Upload failed. Try it again.',
      again: 'Try again',
    },
  },
} satisfies EnglishOf<typeof zh>
