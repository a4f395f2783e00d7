import type { Data } from '@/api/call'
import { t } from '@/lang'
import { line, type ContentBlock } from './contents'

/** The type whose trainings each have their own methods; the others have them in common. */
const isMixed = ({ trainingTypeId }: Data) => String(trainingTypeId) === '4'

/**
 * The trainings of a year under their types. The server sends both in one list: a row that names its type heads those
 * that only have its id.
 */
export function programmeOfYear(rows: Data[]): ContentBlock[] {
  const typed = rows.filter(({ trainingTypeId }) => trainingTypeId)
  return typed
    .filter(({ trainingType }) => trainingType)
    .map((type) => ({
      title: `${t('crewManage.training.trainingType')}：${type.trainingType}`,
      subtitle: isMixed(type) ? undefined : `${t('crewManage.training.trainingMethods')}：${methodsOf(type)}`,
      entries: typed
        .filter((row) => !row.trainingType && String(row.trainingTypeId) === String(type.trainingTypeId))
        .map((row) => [
          ...(row.crewMonth ? [line('crewManage.training.month', row.crewMonth)] : []),
          line('crewManage.training.trainingContent', row.trainingContent),
          ...(isMixed(row) ? [line('crewManage.training.trainingMethods', methodsOf(row))] : []),
        ]),
    }))
}

const methodsOf = ({ trainingMethodsAndRequirements }: Data) => trainingMethodsAndRequirements ?? ''
