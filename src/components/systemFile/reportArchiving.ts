import { listOf } from '@/api/call'
import { txFileArchiveInfoGetArchiveInfoShipDeptList, txFileTemplateInfoGetCompInfo } from '@/api/systemFile'
import { unpaged } from '@/shared/lists/unpaged'
import { recordList } from '@/shared/lists/recordList'
import { userInfo } from '@/utils/session'
import { historyScreen } from './entries'
import { folderMark } from './folderMark'

/** The folders of the first company: one for each ship and department. */
async function folders() {
  const companies = await txFileTemplateInfoGetCompInfo({ tenantId: userInfo().tenantId })
  const compId = companies.data?.[0]?.compId
  const { data } = compId ? await txFileArchiveInfoGetArchiveInfoShipDeptList({ compId }) : {}
  return { data: listOf(data).map((folder) => ({ ...folder, compId })) }
}

/** Where the forms are kept that have done their work. */
export const reportArchiving = recordList({
  title: 'systemModular.systemFunction.reportArchiving',
  fetchPage: unpaged(folders),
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
