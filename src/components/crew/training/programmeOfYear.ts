import type { Data } from '@/api/call'
import { t } from '@/lang'
import { line, type ContentBlock } from './contents'

/** Each training of type 4 has its own methods. For other types, the methods apply to all trainings of the type. */
const hasOwnMethods = ({ trainingTypeId }: Data) => String(trainingTypeId) === '4'

/**
 * Groups the trainings of a year by type. The server sends types and trainings in one list: a row with `trainingType`
 * is a type, and the rows that only have the same `trainingTypeId` are its trainings.
 */
export function programmeOfYear(rows: Data[]): ContentBlock[] {
  const typed = rows.filter(({ trainingTypeId }) => trainingTypeId)
  return typed
    .filter(({ trainingType }) => trainingType)
    .map((type) => ({
      title: `${t('crewManage.training.trainingType')}：${type.trainingType}`,
      subtitle: hasOwnMethods(type) ? undefined : `${t('crewManage.training.trainingMethods')}：${methodsOf(type)}`,
      entries: typed
        .filter((row) => !row.trainingType && String(row.trainingTypeId) === String(type.trainingTypeId))
        .map((row) => [
          ...(row.crewMonth ? [line('crewManage.training.month', row.crewMonth)] : []),
          line('crewManage.training.trainingContent', row.trainingContent),
          ...(hasOwnMethods(row) ? [line('crewManage.training.trainingMethods', methodsOf(row))] : []),
        ]),
    }))
}

const methodsOf = ({ trainingMethodsAndRequirements }: Data) => trainingMethodsAndRequirements ?? ''
