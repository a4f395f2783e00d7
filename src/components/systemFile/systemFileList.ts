import {
  applicableDeptOptions,
  applicableShipOptions,
  txFileTemplateInfoGetFileTemplateInfoByPage,
} from '@/api/systemFile'
import { fileLink } from '@/shared/cells/fileLink'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { userInfo } from '@/utils/session'
import { entriesLink, entriesScreen } from './entries'
import { inUse } from './ismFilters'
import { viewFile } from './viewFile'

/** The documents of one type in a company of the group. */
export const systemFileList = recordList(({ id, compId = userInfo().compId }) => ({
  title: 'systemModular.systenFile.file',
  fetchPage: txFileTemplateInfoGetFileTemplateInfoByPage,
  query: { compId, folderId: id, orderColunm: '', order: '' },
  filters: [
    search('systemModular.systenFile.placeHolder'),
    menu('vesselId', () => applicableShipOptions(String(compId))),
    menu('deptId', () => applicableDeptOptions(String(compId))),
    inUse('systemModular.systenFile.isRun'),
    dateRange('uploadStartTime', 'uploadEndtTime', 'systemModular.systenFile.onLoadDate'),
  ],
  card: {
    title: 'templateName',
    colon: '：',
    lines: [
      ['systemModular.systenFile.changeTime', 'uploadDate'],
      ['systemModular.systenFile.uploaderPeople', 'uploadUserName'],
      ['systemModular.systenFile.process', 'reviewProcessNames'],
      ['systemModular.systenFile.shipDept', 'deptVesselName'],
      entriesLink('systemModular.systenFile.changeHistory', 'fileTemplateLogList', 'systemChangeHistory'),
    ],
  },
  opens: ({ filePath, templateName }) => viewFile(filePath, templateName),
  followUps: ['FileShowPage'],
}))

export const systemChangeHistory = entriesScreen('systemModular.systenFile.changeHistory', {
  title: ['systemModular.systenFile.fileName', 'templateName'],
  lines: [
    ['systemModular.systenFile.changePeople', 'modifyUserName'],
    ['systemModular.systenFile.changeDate', 'modifyDate'],
    fileLink('crewManage.common.file', 'appendix', 'appendixSize'),
  ],
})
