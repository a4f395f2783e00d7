/*
 * Describes how archived folders and archived forms look as cards in a list. Both take their title
 * from `parentDirName` and share one way of writing the file size.
 */
import type { Data } from '@/api/call'
import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { emptyTxt } from '@/utils/numbers'
import { historyLink } from './entries'
import { folderMark } from './folderMark'

/**
 * A missing size or the number 0 shows the placeholder for empty values, and 12.5 becomes
 * "12.50KB".
 */
const sizeOf = ({ fileSize }: Data): string => (fileSize ? `${Number(fileSize).toFixed(2)}KB` : emptyTxt)

/**
 * The size has no label here, so it is a render function that gets the record as a prop.
 */
export const archivedFolder: Card = {
  mark: folderMark,
  title: 'parentDirName',
  colon: '：',
  lines: [
    beside(['systemModular.systemFunction.changeDate', raw('modifyDate')], ({ record }: { record: Data }) => sizeOf(record)),
  ],
}

export const archivedForm: Card = {
  title: 'parentDirName',
  colon: '：',
  lines: [
    beside(
      ['systemModular.systemFunction.writPeople', 'reporterName'],
      ['systemModular.systemFunction.fileSize', sizeOf],
    ),
    ['systemModular.systemFunction.writeDate', 'reportDate'],
    ['systemModular.systemFunction.saveDate', 'archiveDate'],
    beside(
      historyLink('systemModular.systemFunction.examineHistory', 'examineHistory'),
      fileLink('systemModular.systemFunction.file', 'appendixId', 'appendixSize'),
    ),
  ],
}
