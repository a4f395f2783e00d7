/*
 * Makes up the bills of two ship stores, spare parts and materials, and registers a list for each
 * kind of bill. `bill` picks a ship and one kind of its stock by index and groups the items; the
 * builder of each kind of bill adds its own quantities to the lines and its own fields to the
 * head. `storeBills` then registers the rows, adds status fields whenever a row is read, and
 * aligns the approval history with the bill. Supplies must be registered before the withdrawals of
 * spare parts, which refer to their ids.
 */
import { between, daysFromToday, departments, many, oneOf, people, perhaps, ports, shipAt, suppliers } from '../firm/fleet'
import { materialStock, spareStock, type StockItem } from '../firm/storeStock'
import type { Kit, Resource, Row } from '../kit'

/** A store. Each of its bills is about one kind of items, whose lines are grouped. */
interface Store {
  stock: StockItem[]
  /** The fields with the kind of an item, with its group, and with the description of the group. */
  kind: string
  group: string
  heading: string[]
  /**
   * Starts the number of a bill. Each builder appends a letter of its own, so a requisition of
   * spare parts starts with "BS" and its stock check with "BP".
   */
  letters: string
  word: string
}

const spares: Store = {
  stock: spareStock,
  kind: 'deviceTypeName',
  group: 'deviceId',
  heading: ['deviceName', 'deviceModel', 'manufacturer', 'leaveFacCode'],
  letters: 'B',
  word: '备件',
}
const materials: Store = {
  stock: materialStock,
  kind: 'parentName',
  group: 'maTypeId',
  heading: ['maTypeId', 'maTypeName'],
  letters: 'W',
  word: '',
}

/** The person responsible for a store: the chief engineer, or two deck officers in turn. */
const keeper = (deptId: string, index: number) => people[deptId === 'D12' ? 6 : [2, 9][index % 2]!]!.name

/** The fields of every bill. `lineOf` returns additional fields for a line. */
function bill(store: Store, index: number, lineOf: (item: StockItem) => Row) {
  const ship = shipAt(index)
  const shipStock = store.stock.filter(({ vesselId }) => vesselId === ship.vesselId)
  const kinds = [...new Set(shipStock.map((item) => String(item[store.kind])))]
  // The ship must have stock in this store. Without any, `kinds` is empty, `kind` is undefined,
  // and reading `items[0]!.deptId` below throws.
  const kind = kinds[index % kinds.length]!
  const items = shipStock.filter((item) => item[store.kind] === kind)
  const { deptId, deptName } = departments.find(({ deptId }) => deptId === items[0]!.deptId)!
  const details = [...new Set(items.map((item) => item[store.group]))].map((objId) => {
    const group = items.filter((item) => item[store.group] === objId)
    const heading = Object.fromEntries(store.heading.map((field) => [field, group[0]![field]]))
    // `moves` is left out of the line, but `lineOf` gets the full item from `group`, because
    // `thisYear` needs the moves. The result of `lineOf` is spread after the item, so it can
    // replace a stock field, as `withdrawal` does with `storeQuantity`.
    const lines = group.map(({ moves: _moves, ...item }, place) => ({
      ...item,
      ...lineOf(group[place]!),
      remark: perhaps(''),
      appendixId: oneOf(['', 'F5', 'F2,F4']),
    }))
    return { objId, ...heading, details: lines }
  })
  return {
    ...ship,
    deptId,
    deptName,
    keeper: keeper(deptId, index),
    kind,
    deviceName: store === spares ? details.map((group) => (group as Row).deviceName).join('；') : kind,
    details,
  }
}

/**
 * The last part runs from 01 to 09 and then starts again: index 10 gives 02. Numbers in one list
 * still differ, because callers pass an `ago` that grows with the index, so each bill has its own
 * date.
 */
const numbered = (letters: string, index: number, ago: number) =>
  `${letters}-${daysFromToday(-ago).replaceAll('-', '')}-${String((index % 9) + 1).padStart(2, '0')}`

/** The quantity that was added (1) or taken (-1) this year, at most in the last half year. */
const thisYear = ({ moves }: StockItem, sign: 1 | -1) =>
  moves
    .filter(({ date, quantity }) => date.slice(0, 4) === daysFromToday().slice(0, 4) && quantity * sign > 0)
    .reduce((sum, { quantity }) => sum + quantity * sign, 0)

function requisition(store: Store, index: number): Row {
  const common = bill(store, index, (item) => {
    const applQuantity = between(1, 6)
    return {
      displayFlag: item.storeQuantity < 3 ? '1' : oneOf(['', '', '', '2']),
      inStoreQuantity: thisYear(item, 1),
      outStoreQuantity: thisYear(item, -1),
      maxQuantity: 20,
      applQuantity,
      verifyQuantity: applQuantity,
      maDescription: oneOf(['', '按船用标准提供合格证书', '请提供近期生产的批次']),
    }
  })
  // The demand date is 20 days after the application, whatever the index. `firstAuditFlag` must be
  // a number, since `server/areas/tasks.ts` compares it with 1 to choose between two kinds of
  // task; indexes 2, 5, 8 and so on have it set.
  return {
    ...common,
    title: `${common.vesselName}${common.kind}${store.word}申请`,
    applNo: numbered(`${store.letters}S`, index, index * 2),
    applUserName: common.keeper,
    applOperateDate: daysFromToday(-index * 2),
    applTypeId: index % 4 ? 1 : 2,
    demandDate: daysFromToday(20 - index * 2),
    demandPlace: oneOf(ports).name,
    deptNo: common.deptName,
    materielTypeName: common.kind,
    firstAuditFlag: Number(index % 3 === 2),
    remark: [
      '本船下月起航线较远，沿途港口不便补给，请在离港前全部送到船上；如有缺货，请提前两天通知，以便船上调整用量或从姊妹船调拨。',
      '',
      '库存已低于最低存量，请尽快安排。',
    ][index % 3],
  }
}

const receipts = ['', '原件寄回公司', '无需返回', '扫描件上传']
const english: Record<string, string> = { 药品: 'Medicine;', 滑油: 'Oil;' }

function supply(store: Store, index: number): Row {
  const common = bill(store, index, () => {
    const purchaseQuantity = between(1, 8)
    // Purchases of 4 or 8 arrive one short, so 4 becomes 3 in store and 1 missing. The two
    // quantities add up to the purchased one.
    const notInStoreQuantity = purchaseQuantity % 4 ? 0 : 1
    return {
      purchaseQuantity,
      verifyQuantity: purchaseQuantity,
      inStoreQuantity: purchaseQuantity - notInStoreQuantity,
      notInStoreQuantity,
      maDescription: perhaps('附合格证书'),
      description: notInStoreQuantity ? '缺1件，供应商下次补送' : '',
    }
  })
  // The ids run from 1 to 3, so the empty first entry of `receipts` is skipped. Index 4 gives id
  // 2.
  const receiptReturnTypeId = (index % 3) + 1
  return {
    ...common,
    deviceName: store === spares ? common.deviceName : `${common.kind};`,
    deviceNameEn: english[common.kind] ?? '',
    inStoreNo: numbered(`${store.letters}G`, index, index * 3),
    applUserName: common.keeper,
    acceptUser: common.keeper,
    vendorName: oneOf(suppliers).name,
    supplyPlace: oneOf(ports).name,
    supplyDate: daysFromToday(-index * 3),
    receiptReturnTypeId,
    receiptReturnTypeName: receipts[receiptReturnTypeId],
    submitFlag: index % 2,
    remark: ['包装完好，数量已核对。', '', '在锚地由交通艇送达。'][index % 3],
  }
}

const reasons = [
  ['维修领用', '用于航次保养'],
  ['日常消耗', ''],
  ['报废', '存放过久，已无法使用'],
] as const

function withdrawal(store: Store, index: number): Row {
  const [outStoreType, description] = reasons[index % reasons.length]!
  // The current stock is taken as what remained after the withdrawal, and the stock before it is
  // worked out backwards. With 5 in stock and 2 taken, the line shows 7 before, 2 taken and 5
  // after.
  const common = bill(store, index, ({ storeQuantity }) => {
    const outStoreQuantity = between(1, 3)
    return {
      storeQuantity: storeQuantity + outStoreQuantity,
      outStoreQuantity,
      outAfterQuantity: storeQuantity,
      maDescription: perhaps('附合格证书'),
      description,
    }
  })
  return {
    ...common,
    title: `${common.kind}${store.word}领用`,
    outStoreNo: numbered(`${store.letters}C`, index, index * 2),
    makeUserName: common.keeper,
    outStoreType,
    outStoreDate: daysFromToday(-index * 2),
    remark: ['按本月计划领用。', '值班期间临时领用，事后补单。', ''][index % 3],
  }
}

function stockCheck(store: Store, index: number): Row {
  const common = bill(store, index, ({ storeQuantity }) => {
    // The lower limit keeps the counted quantity from falling below zero: an item with no stock
    // can't lose one. A change other than 0 is what `server/areas/tasks.ts` looks for to treat a
    // spare part check as a difference to confirm.
    const changeQuantity = Math.max(-storeQuantity, [0, 0, -1, 0, 1][between(0, 4)]!)
    return {
      inventoryQuantity: storeQuantity + changeQuantity,
      changeQuantity,
      maDescription: changeQuantity ? '账实不符，原因待查' : '',
    }
  })
  const month = daysFromToday(-index * 9).slice(0, 7)
  return {
    ...common,
    title: `${month} ${common.kind}${store.word}盘点`,
    checkNo: numbered(`${store.letters}P`, index, index * 9),
    checkUserName: common.keeper,
    checkDate: daysFromToday(-index * 9),
    checkContent: common.deviceName,
    materielTypeNameConst: common.kind,
    remark: ['已与台账逐项核对。', ''][index % 2],
  }
}

/** Feedback about a supply. Many of its fields have other names than in the other bills. */
function feedback(store: Store, index: number): Row {
  const isGood = index % 3 !== 1
  const { details, ...common } = bill(store, index, (item) => {
    const shipSupplyNum = between(2, 8)
    return {
      sparePartName: item.spName,
      partsName: item.partsDeviceName,
      sparePartNo: item.spCode,
      materielName: item.materialName,
      unit: item.measurementUnit,
      purchaseBrand: item.brandName,
      storehouse: item.locationName,
      shipSupplyNum,
      evaluateResult: isGood,
      unqualifiedNum: isGood ? 0 : 1,
      explain: isGood ? '' : '包装破损，已拍照',
    }
  })
  // The position also forms `supplierId`, which has to match the ids that `getSupplierList`
  // returns for the same path.
  const place = index % suppliers.length
  // `heading` has just the fields that `store.heading` lists. For spare parts `materielType` is
  // therefore undefined, and for materials the three equipment fields are. The lines move from
  // `details` to `children`.
  return {
    ...common,
    details: details.map(({ details: children, ...heading }: Row) => ({
      ...heading,
      equipmentName: heading.deviceName,
      equipmentModel: heading.deviceModel,
      factoryNumber: heading.leaveFacCode,
      materielType: heading.maTypeName,
      children,
    })),
    evaluateContent: `${common.kind}${store.word}供货质量`,
    qualityFeedbackNo: numbered(`${store.letters}F`, index, index * 4),
    supplier: suppliers[place]!.name,
    supplierId: `G${place + 1}`,
    shipSupplyDate: daysFromToday(-index * 4 - 3),
    shipSupplyPlace: oneOf(ports).name,
    acceptor: common.keeper,
    appraiser: common.keeper,
    evaluateDate: daysFromToday(-index * 4),
    evaluateResult: isGood,
    egesValue: isGood ? '满意' : '不满意',
    comment: isGood ? '到货及时，质量合格' : '部分货物有缺陷，要求更换',
    remark: isGood ? '' : '缺陷照片见附件，已通知供应商。',
  }
}

/** Adds the approval step while the bill waits for a decision. */
const withStep = (row: Row): Row => ({
  ...row,
  approveStatus: row.taskId ? '待机务经理审核' : '',
  approveStatusEn: row.taskId ? 'With the technical manager' : '',
})

interface Bills extends Resource {
  /** Another field that contains the id of the bill. */
  idName?: string
  /** Adds the status fields of these bills. */
  addStatus?: (row: Row) => Row
}

function storeBills({ resource, read, taskOf, historyOf }: Kit, path: string, description: Bills) {
  const { idName = 'id', addStatus = withStep, ...bills } = description
  const rows = resource(path, {
    ...bills,
    customFilters: { queryStatus: 'status' },
    page: 'query/getPage',
    detail: 'query/getDetail',
    statuses: 'query/getStatusList',
    // Lists leave out the lines of a bill. `addStatus` runs on every read and returns a new
    // object, so the status fields follow the current row and aren't stored in it.
    asRow: ({ details: _details, ...row }) => addStatus(row),
    asDetail(row) {
      // A detail is split into three parts. `workflowId` and `appendixIds` are repeated under the
      // names `workFlowId` and `appendixId`, and `taskId` stands beside `info` instead of in it.
      const { details, taskId, ...info } = addStatus(row)
      return { info: { ...info, workFlowId: info.workflowId, appendixId: info.appendixIds }, details, taskId }
    },
  })
  for (const row of rows) {
    // This has to follow `resource`, since the id is read from the rows it returns. `suppliedWith`
    // relies on the `inStoreId` that is set here.
    row[idName] = row.id
    // The author submitted the bill on its date.
    const [submission] = taskOf(String(row.id))!.operations
    const submitted = { operateDate: `${row[String(bills.dateField)]} 06:30:00`, operateUser: row.keeper }
    // The first operation gets the date and keeper of the bill, so that the history agrees with
    // its head. `dateField` must name a field that the rows have. Bills in the state "done" keep
    // the submission they already have.
    if (row.state !== 'done') Object.assign(submission!, submitted)
  }

  read(`${path}/query/getOperateHis`, ({ query }) => historyOf(query.id, 'operations'))
  return rows
}

/** Requisitions, supplies, withdrawals, stock checks and quality feedback. */
export default function (kit: Kit) {
  for (const [store, path] of [
    [spares, '/spaSparepartAppl'],
    [materials, '/materielAppl'],
  ] as const) {
    const rows = many(45, (index) => requisition(store, index))
    storeBills(kit, path, { idName: 'applId', dateField: 'applOperateDate', periodParams: ['bdate', 'edate'], rows })
  }

  // These rows are kept because the withdrawals of spare parts look up their supply in them.
  const supplies = storeBills(kit, '/supplySparepartInStoreInfo', {
    idName: 'inStoreId',
    idParam: 'inStoreId',
    dateField: 'supplyDate',
    periodParams: ['bdate', 'edate'],
    rows: many(38, (index) => supply(spares, index)),
  })
  storeBills(kit, '/supplyMaterielInStoreInfo', {
    idName: 'inStoreId',
    idParam: 'inStoreId',
    dateField: 'supplyDate',
    periodParams: ['bDate', 'eDate'],
    rows: many(31, (index) => supply(materials, index)),
  })

  /** Every second withdrawal refers to an earlier supply. */
  const suppliedWith = ({ vesselId, outStoreDate }: Row, index: number): Row => {
    // Comparing the dates as text works because they are written year first with fixed widths.
    const isBefore = ({ supplyDate }: Row) => String(supplyDate) <= String(outStoreDate)
    // Each withdrawal needs a supply to the same ship on or before its date. The search comes
    // before the check for odd indexes, so without a match it throws for those as well. Keep this
    // in mind when changing the row counts or the spacing of the dates.
    const { inStoreId, inStoreNo } = supplies.find((supply) => supply.vesselId === vesselId && isBefore(supply))!
    if (index % 2) return { outStoreTypeFlag: '0', inStoreId: '', inStoreNo: '' }
    return { outStoreTypeFlag: '1', inStoreId, inStoreNo }
  }
  storeBills(kit, '/supplySparepartOutStoreInfo', {
    idName: 'outStoreId',
    dateField: 'outStoreDate',
    periodParams: ['startDate', 'endDate'],
    rows: many(33, (index) => withdrawal(spares, index)).map((row, index) => ({ ...row, ...suppliedWith(row, index) })),
    addStatus: asWithdrawal,
  })
  storeBills(kit, '/supplyMaterielOutStoreInfo', {
    idName: 'outStoreId',
    dateField: 'outStoreDate',
    periodParams: ['bdate', 'edate'],
    rows: many(29, (index) => withdrawal(materials, index)),
  })

  storeBills(kit, '/supplySparepartCheckStoreInfo', {
    idName: 'checkId',
    dateField: 'checkDate',
    periodParams: ['bDate', 'eDate'],
    rows: many(24, (index) => stockCheck(spares, index)),
  })
  storeBills(kit, '/materialCheckInfo', {
    idName: 'checkId',
    dateField: 'checkDate',
    periodParams: ['bDate', 'eDate'],
    rows: many(21, (index) => stockCheck(materials, index)),
  })

  for (const [store, path] of [
    [spares, '/supplySparepartQualityFeedback'],
    [materials, '/supplyMaterielQualityFeedback'],
  ] as const) {
    storeBills(kit, path, {
      dateField: 'evaluateDate',
      periodParams: ['startMakeDate', 'endMakeDate'],
      rows: many(19, (index) => feedback(store, index)),
      addStatus: withStatusName,
    })
    // The ids count from G1 in the order of `suppliers`, as in `feedback`.
    kit.read(`${path}/query/getSupplierList`, () =>
      suppliers.map(({ name: supplierName, nameEn: supplierNameEn }, place) => ({
        supplierId: `G${place + 1}`,
        supplierName,
        supplierNameEn,
      })),
    )
  }
}

/** If the bill doesn't wait for approval, `storeQuantity` is the quantity taken, not the stock. */
function asWithdrawal(row: Row): Row {
  // With 7 in stock before and 2 taken, a bill with status "1" shows 7 as `storeQuantity`, and
  // with another status 2. Groups and lines are copied, so the sample row keeps its 7 and shows it
  // again if the status returns to "1".
  const isPlanned = row.status === '1'
  const details = (row.details as { details: Row[] }[] | undefined)?.map((group) => ({
    ...group,
    details: group.details.map((line) => (isPlanned ? line : { ...line, storeQuantity: line.outStoreQuantity })),
  }))
  return withStep({ ...row, details })
}

/** In feedback, `status` is the name of the status, not its code. */
const withStatusName = (row: Row): Row => ({ ...withStep(row), status: row.statusName, statusEn: row.statusNameEn })
