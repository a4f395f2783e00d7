import { listOf } from '@/api/call'
import { txFileArchiveInfoGetArchiveInfoShipDeptList, txFileTemplateInfoGetCompInfo } from '@/api/systemFile'
import { unpaged } from '@/shared/lists/unpaged'
import { recordList } from '@/shared/lists/recordList'
import { userInfo } from '@/utils/session'
import { historyScreen } from './entries'
import { folderMark } from './folderMark'

/** The folders of the first company: one for each ship and department. */
async function fetchFolders() {
  const companies = await txFileTemplateInfoGetCompInfo({ tenantId: userInfo().tenantId })
  const compId = companies.data?.[0]?.compId
  const { data } = compId ? await txFileArchiveInfoGetArchiveInfoShipDeptList({ compId }) : {}
  return { data: listOf(data).map((folder) => ({ ...folder, compId })) }
}

/** The archive of completed forms. */
export const reportArchiving = recordList({
  title: 'systemModular.systemFunction.reportArchiving',
  fetchPage: unpaged(fetchFolders),
  filters: [],
  card: { mark: folderMark, title: 'fileName' },
  opens: ({ id, compId, fileName }) => ({
    name: 'reportArchivingFile',
    query: { id, compId, newTitle: fileName, fileTitle: fileName },
  }),
})

export const examineHistory = historyScreen(
  'systemModular.systemFunction.examineHistory',
  'systemModular.systemFunction.examineOpinion',
)
