/*
 * English texts for the app's name, for opening and downloading files, and for the results of
 * copying, deleting and saving.
 */
import type zh from '../zh/app'
import type { EnglishOf } from '../keys'

/**
 * `satisfies` checks the object against the type derived from the Chinese texts, which are
 * imported as a type alone.
 */
export default {
  appName: 'Corvana Ship Management',
  currency: {
    noDataAvailable: 'Nothing here yet',
    download: 'Download',
    openInBrowser: 'Open in the browser',
  },
  cloudDisk: {
    btnCopyLink: 'Copy link',
    btnDelete: 'Delete',
    btnSaveToAlbum: 'Save to phone',
    msgCopyLinkFail: 'The link could not be copied',
    msgCopyLinkSucc: 'Link copied',
    openFileFailed: 'The file could not be opened',
  },
  cloudDiskPng: {
    areYouSureToDelete: 'Are you sure?',
    del: 'Delete',
    deleteFailed: 'Not deleted',
    deleteSucceeded: 'Deleted',
    savedSuccessfully: 'Saved',
  },
  homeGd: 'More',
} satisfies EnglishOf<typeof zh>
