/*
 * Builds chart applications and chart supplies from an index and registers them as two resources
 * with pages, details and histories. Both builders take their goods from the same chart groups and
 * keep them under `lines`, which `asDetail` later moves out of the record when a detail is
 * requested. Applications have approval states, while supplies run without a workflow and cycle
 * through the storage states. The supply rows returned by `resource` are kept, because the receipt
 * history is derived from them.
 */
import { holderOf } from '../firm/crew'
import {
  between,
  chandlers,
  daysFromToday,
  departments,
  isLongAgo,
  many,
  oneOf,
  perhaps,
  shipAt,
  timeFromNow,
} from '../firm/fleet'
import { charts } from '../firm/goods'
import type { Kit, Row } from '../kit'

const remark = () =>
  oneOf(['', '请随下一批物料送船。', '旧版海图已改正至最新通告，可先使用。', 'Needed before the next voyage.'])

/**
 * Takes a growing prefix of the groups and then starts again: with three groups, indexes 0 to 3
 * give 1, 2, 3 and 1 groups. The first group is therefore in every record.
 */
const chartsOf = (index: number) => charts.slice(0, 1 + (index % charts.length))

/**
 * A higher index means an older application, four days per step. Index 3 was created 12 days ago
 * and is needed in 8 days, while from index 6 on the demand date has passed. The number is built
 * from the same day as the creation date, so the four-day step also keeps the numbers distinct.
 */
function application(index: number): Row {
  const groups = chartsOf(index)
  const id = `HA${index + 1}`
  return {
    id,
    applId: id,
    ...shipAt(index),
    title: `${groups.map(({ name }) => name).join('、')}申请`,
    applNo: `HS-${daysFromToday(-index * 4).replaceAll('-', '')}`,
    applContent: groups.flatMap(({ goods }) => goods.map(({ fields }) => fields.mcName)).join('；'),
    applUserName: holderOf('二副', shipAt(index)),
    createDate: timeFromNow(-index * 4),
    applOperateDate: daysFromToday(-index * 4),
    deptId: departments[5]!.deptId,
    deptNo: departments[5]!.deptName,
    applTypeId: String(1 + (index % 4)),
    demandDate: daysFromToday(20 - index * 4),
    demandPlace: '上海外高桥码头',
    remark: remark(),
    appendixId: oneOf(['', 'F5', 'F2,F4']),
    lines: groups.map(({ name, goods }) => ({
      typeName: name,
      details: goods.map(({ fields }) => {
        // Drawn once and used twice, so that the verified quantity equals the quantity applied
        // for.
        const applQuantity = between(1, 4)
        return {
          ...fields,
          newVersion: fields.applVersion,
          storeQuantity: fields.publishVersion ? 1 : 0,
          applQuantity,
          verifyQuantity: applQuantity,
          remark: perhaps('随船备用'),
        }
      }),
    })),
  }
}

/** The names of the approval states in these applications. */
const reviews: Record<string, Row> = {
  pending: { statusValue: '待审核', statusValueEn: 'To be reviewed' },
  tracked: { statusValue: '已初审通过', statusValueEn: 'It has passed the preliminary examination' },
  done: { statusValue: '全部入库', statusValueEn: '' },
  returned: { statusValue: '已退回,待修改', statusValueEn: 'Returned, to be modified' },
}

/**
 * `supply` picks an entry by index modulo the length and treats the first one as not yet received.
 * Moving another state to the front would leave the wrong supplies without a recipient.
 */
const storage = [
  { queryStatusFlag: '60', status: '待入库', statusEn: 'To be put into storage' },
  { queryStatusFlag: '63', status: '部分入库', statusEn: 'Partial warehousing' },
  { queryStatusFlag: '67', status: '全部入库', statusEn: '' },
]

function supply(index: number): Row {
  const groups = chartsOf(index)
  // True for indexes 1, 4, 7 and so on, where the storage state is the partial one.
  const isPartial = storage[index % storage.length]!.queryStatusFlag === '63'
  return {
    id: `HG${index + 1}`,
    ...shipAt(index),
    ...storage[index % storage.length],
    shipSupplyContent: groups.map(({ name }) => name).join('；'),
    applNo: `HG-${daysFromToday(-index * 5).replaceAll('-', '')}`,
    applUserName: holderOf('二副', shipAt(index)),
    deptId: departments[5]!.deptId,
    deptName: departments[5]!.deptName,
    shipSupplyDate: daysFromToday(-index * 5),
    shipSupplyPlace: '宁波大榭',
    // Supplies that aren't in storage yet have no recipient.
    accepter: index % storage.length ? holderOf('大副', shipAt(index)) : '',
    supplier: oneOf(chandlers).name,
    remark: oneOf(['', '随物料一并送船。', '包装完好，数量已核对。']),
    appendixId: oneOf(['', 'F1']),
    lines: groups.map(({ name, goods }) => ({
      typeName: name,
      shipSupplyDetails: goods.map(({ fields }, place) => {
        // In a partial supply the first item of each group arrives one short: of 4 purchased, 3
        // are supplied. Other items arrive in full.
        const purchaseNum = between(2, 5)
        return {
          chartName: fields.mcName,
          chartNumber: fields.mcNumber,
          measurementUnitValue: fields.measurementUnit,
          publishVersion: fields.publishVersion,
          newVersion: fields.applVersion,
          applVersion: fields.applVersion,
          verificationNum: purchaseNum,
          purchaseNum,
          shipNotSupplyNum: purchaseNum,
          shipSupplyNum: purchaseNum - Number(isPartial && !place),
          storageLocation: '驾驶台海图桌',
          description: fields.mapDescription,
          remark: perhaps('已改正至最新航海通告'),
        }
      }),
    })),
  }
}

/** Applications for charts and publications, and their delivery. */
export default function ({ resource, read, historyOf }: Kit) {
  // Splits a row into the shape of the detail answer: goods and task stand beside `applyInfo` and
  // are left out of it.
  const asDetail = ({ lines, taskId, ...applyInfo }: Row) => ({ applyInfo, applyDetailInfos: lines, taskId })

  resource('/navigationApplyPur', {
    page: 'query/getPageBy',
    detail: 'query/getOneById',
    queueParam: 'navigationQueryType',
    dateField: 'createDate',
    periodParams: ['applStartDate', 'applEndDate'],
    progress: ({ createDate }) => (isLongAgo(createDate) ? 'done' : undefined),
    // The state selects the texts from `reviews`. A state without an entry spreads nothing and
    // leaves just the two blank approval fields.
    ownStatus: ({ state }) => ({ ...reviews[String(state)], approveStatus: '', approveStatusEn: '' }),
    asDetail,
    rows: many(22, application),
  })
  read('/navigationApplyPur/query/getOperateHis', ({ query }) => historyOf(query.id, 'operations'))
  // The application's id arrives as `applyId` here, but as `id` in the call above.
  read('/navigationApplyPur/query/getExamineHis', ({ query }) => historyOf(query.applyId, 'steps'))

  const supplies = resource('/navigationShipSupplyInfo', {
    page: 'query/getPageBy',
    detail: 'query/getOneById',
    dateField: 'shipSupplyDate',
    periodParams: ['startDate', 'endDate'],
    asDetail,
    noWorkflow: true,
    rows: many(17, supply),
  })
  read('/navigationShipSupplyInfo/query/getOperateHis', ({ query }) => {
    // An unknown id falls back to an empty object, so it ends like a supply without a recipient:
    // with an empty history instead of an error.
    const { accepter, shipSupplyDate } = supplies.find(({ id }) => id === query.id) ?? {}
    const received = { operateContent: '确认收货', operateContentEn: 'Received on board', approveResult: '', verifyRemark: '' }
    return accepter ? [{ ...received, operateUserName: accepter, operateDate: shipSupplyDate }] : []
  })
}
