/*
 * Registers two lists of ballast water forms: records of operations and notices to exchange water
 * between tanks. Both take their common fields from `form`, their codes from `numbered` and their
 * line count from `linesOf`, then share one filter for the queues.
 */
import { between, daysFromToday, formFields, many, oneOf, people, perhaps, ships } from '../firm/fleet'
import type { Kit, Row } from '../kit'

const tanks = ['1号左压载舱', '1号右压载舱', '2号左压载舱', '2号右压载舱', '艏尖舱', '艉尖舱']

/**
 * The mark is followed by year and month, then by a counter over the whole list. If the date for
 * index 4 falls in May 2024, the code is YZ202405005. The counter doesn't restart each month, so
 * codes stay distinct within a list.
 */
const numbered = (mark: string, index: number) =>
  `${mark}${daysFromToday(-index * 2).slice(0, 7).replace('-', '')}${String(index + 1).padStart(3, '0')}`

/** The number of lines in a form. Every fourth form has none. */
const linesOf = (index: number) => (index + 2) % 4

/** The fields of every form about ballast water. */
function form(index: number): Row {
  // Picks the shared fields by name, so that whatever else `formFields` returns stays out of these
  // records.
  const { vesselId, vesselName, vesselNameEn, preparedBy, formDate, remarks } = formFields(index)
  return { vesselId, vesselName, vesselNameEn, preparedBy, formDate, remarks }
}

function operation(index: number): Row {
  const { imoNumber, callSign } = ships[index % ships.length]!
  const { formDate, ...rest } = form(index)
  return {
    ...rest,
    formDate,
    code: numbered('YZ', index),
    year: String(formDate).slice(0, 4),
    imoNumber,
    callSign,
    details: many(linesOf(index), (line) => ({ id: line })),
  }
}

/**
 * Water moves from one tank to the next in `tanks`. The barge fields and the injection and
 * discharge fields name the same pair, so both must use the same index.
 */
function exchange(line: number): Row {
  const quantity = between(8, 40) * 10
  return {
    id: line,
    bargeBy: tanks[line % tanks.length],
    bargeTo: tanks[(line + 1) % tanks.length],
    injectionTankName: tanks[(line + 1) % tanks.length],
    injectionRequirements: `注入至${between(80, 98)}%`,
    dischargeTankName: tanks[line % tanks.length],
    dischargeRequirements: perhaps('排空'),
    outStoreQuantity: perhaps(quantity),
  }
}

/** Ballast water operations, and instructions to exchange ballast water. */
export default function ({ resource }: Kit) {
  /** These lists have no forms to track. Queue 2 contains all forms. */
  const customFilters = { queryType: ({ state }: Row, value: string) => value !== '1' || state === 'pending' }
  // A `queryType` of 1 keeps pending forms; any other value lets every form through.
  resource('/monitor/workRecordInfo', {
    page: 'query/getPageByCondition',
    detail: 'findInfoById',
    customFilters,
    rows: many(37, operation),
  })
  // Work dates start three days ahead: index 0 and 1 are still to come, and index 2 was yesterday.
  resource('/monitor/changeNoticeInfo', {
    page: 'findPage',
    detail: 'findInfoById',
    customFilters,
    rows: many(23, (index) => ({
      ...form(index),
      code: numbered('GH', index),
      workDate: daysFromToday(3 - index * 2),
      receiverName: oneOf(people).name,
      details: many(linesOf(index), exchange),
    })),
  })
}
