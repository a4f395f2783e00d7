import { between, day, many, oneOf, people, perhaps, ports, voyage } from '../fleet'
import type { Kit, Row } from '../kit'

const oils = ['重油 RMG380', '低硫重油 RMG180', '轻柴油 DMA', '气缸油 5070'].map((oilNameAndMark, index) => ({
  oilNameAndMark,
  oilNameId: `O${index + 1}`,
}))

/** Each ship burns two of them. */
const oilsOf = (vesselId: string) => oils.filter((_, index) => (index + Number(vesselId.slice(1))) % 2)

function bunkerRequisition(index: number): Row {
  const { vesselId, vesselName, voyage: voyageNumber } = voyage(index)
  return {
    ...oneOf(oilsOf(vesselId)),
    vesselId,
    vesselName,
    voyageNumber,
    billNo: `JY${day(-index).replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    applicant: oneOf(people).name,
    applyDate: day(-index),
    bunkeringDate: day(5 - index),
    bunkeringAddress: oneOf(ports).name,
    approveStatus: perhaps(''),
    recordMemo: perhaps(`请安排加油${between(50, 400)}吨`),
  }
}

export default function ({ resource, read }: Kit) {
  read('/oilTank/query/getOilInfos', ({ query }) => (query.vesselId ? oilsOf(query.vesselId) : oils))
  resource('/oilBunkeringApply', {
    page: 'query/page',
    detail: 'query/one',
    date: 'applyDate',
    rows: many(45, bunkerRequisition),
  })
}
