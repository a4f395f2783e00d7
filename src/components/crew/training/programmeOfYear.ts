import type { Data } from '@/api/call'
import { t } from '@/lang'
import { isCode } from '@/utils/isCode'
import { line, type ContentBlock } from './contents'

/** Each training of type 4 has its own methods. For other types, the methods apply to all trainings of the type. */
const hasOwnMethods = ({ trainingTypeId }: Data) => isCode(trainingTypeId, '4')

const isType = ({ trainingTypeId, trainingType }: Data) => trainingTypeId && trainingType

const methodsOf = ({ trainingMethodsAndRequirements }: Data) => trainingMethodsAndRequirements ?? ''

const training = (row: Data, withMethods = hasOwnMethods(row)) => [
  ...(row.crewMonth ? [line('crewManage.training.month', row.crewMonth)] : []),
  line('crewManage.training.trainingContent', row.trainingContent),
  ...(withMethods ? [line('crewManage.training.trainingMethods', methodsOf(row))] : []),
]

/**
 * Groups the trainings of a year by type. The server sends types and trainings in one list: a row with `trainingType`
 * is a type, and the rows that only have the same `trainingTypeId` are its trainings. Trainings whose type isn't in the
 * list come last.
 */
export function programmeOfYear(rows: Data[]): ContentBlock[] {
  const types = rows.filter(isType)
  const trainings = rows.filter((row) => !isType(row))
  const isOfType = (type: Data) => (row: Data) => String(row.trainingTypeId) === String(type.trainingTypeId)
  const others = trainings.filter((row) => row.trainingContent && !types.some((type) => isOfType(type)(row)))
  return [
    ...types.map((type) => ({
      title: `${t('crewManage.training.trainingType')}：${type.trainingType}`,
      subtitle: hasOwnMethods(type) ? undefined : `${t('crewManage.training.trainingMethods')}：${methodsOf(type)}`,
      entries: trainings.filter(isOfType(type)).map((row) => training(row)),
    })),
    ...(others.length ? [{ entries: others.map((row) => training(row, !!methodsOf(row))) }] : []),
  ]
}
