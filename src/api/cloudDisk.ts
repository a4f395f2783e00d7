/*
 * Binds the endpoints for folders and files to two reads, four JSON or form writes and one write
 * that belongs to a file transfer.
 */
import { reads, writes, writesInTransfer } from './call'

export const dataManagerFolderGetDataManagerFolderList = reads('/dataManagerFolder/query/getDataManagerFolderList')
export const dataManagerFileFindFileUnderFolder = reads('/dataManagerFile/query/findFileUnderFolder')
export const dataManagerFolderSaveInfo = writes('/dataManagerFolder/api/saveInfo')
export const dataManagerFolderMoveFolder = writes('/dataManagerFolder/api/moveFolder')
export const dataManagerFolderRemoveFolderFile = writes('/dataManagerFolder/api/removeFolderFile')
export const dataManagerFileFileRename = writes('/dataManagerFile/api/fileRename')
/**
 * Besides the body it accepts an abort signal, so the caller can cancel it.
 */
export const dataManagerFileSaveFile = writesInTransfer('/dataManagerFile/api/saveFile')
