/*
 * Derives to-do tasks, reminders, overdue items and messages from the sample rows of the other
 * areas, instead of storing any of its own. Each `Kind` names a path and, where needed, a
 * condition. On every request `itemsOf` collects the matching records that the account may see,
 * takes a few per kind, mixes the kinds and turns the records into items, so a decision on a
 * record shows in the next answer. Between requests two things are remembered: which messages were
 * viewed, and which records have had a task. The rows of every path named in a list must be
 * registered before that list is read.
 */
import type { Account } from '../accounts'
import { daysFromToday, ships, timeText, type Ship } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { pageOf } from '../pages'

/** A kind of item. It is about the sample rows with the path `resource`, or about those that `about` selects. */
type Kind = readonly [
  businessType: string,
  businessCode: string,
  resource: string,
  title: string,
  titleEn: string,
  about?: (record: Row) => boolean,
]

/**
 * Compares the start of `typeName`, so one inspector covers all types that begin with its name.
 * With this, three kinds share the rows of `ship/externalInspection`, each taking different
 * inspections.
 */
const isBy =
  (...inspectors: string[]) =>
  ({ typeName }: Row) =>
    inspectors.some((inspector) => String(typeName).startsWith(inspector))

/** The requisition has passed the first review. */
const isPassedOn = ({ firstAuditFlag }: Row) => firstAuditFlag === 1
/** The counted stock differs from the recorded one. */
const differs = ({ details }: Row) =>
  (details as { details: Row[] }[]).some((group) => group.details.some(({ changeQuantity }) => changeQuantity))
const not = (about: (record: Row) => boolean) => (record: Row) => !about(record)

/** Each of these records is a task while it waits for a decision. */
const toDo: Kind[] = [
  ['OPERATION', 'OPERATION-VOYAGE-TASK-BOOk', 'operationVoyageTaskInfo', '航次任务书待审核', 'Voyage order to approve'],
  ['PURCHASE', 'PURCHASE-SP-PARITY', 'purSpParityInfo', '备件比价单待审核', 'Spare part quotations to compare'],
  ['CREW', 'CREW-BATCHSHIFTS', 'crewBatchShiftsPlanInfo', '船员调配计划待审核', 'Crew change plan to approve'],
  ['MAINTAIN', 'MAINTAIN-WORKORDER-REPORT', 'maintainWorkOrderReport', '工单报告待回复', 'Work order report to reply to'],
  ['SPAREPART', 'SPAREPART-SP-APPL', 'spaSparepartAppl', '备件申请单待审核', 'Spare part requisition to approve'],
  ['OIL', 'OIL-APPLY-APPROVE', 'oilBunkeringApply', '加油申请待审核', 'Bunker requisition to approve'],
  ['OIL', 'OIL-VOYAGE-CONSUMPTION-APPROVE', 'oilVoyageConsumptionInfo', '月度航次油耗待审核', 'Monthly fuel report to approve'],
  ['REPAIR', 'REPAIR-SELF-APPLY', 'repairSelfApplyInfo', '自修申请待审核', 'Own repair to approve'],
  ['MATERIEL', 'MATERIEL-MAT-APPL', 'materielAppl', '物料申请单待审核', 'Material requisition to approve', not(isPassedOn)],
  ['SHIP', 'SHIP-EXTERNAL-INSPECTION', 'ship/externalInspection', '外部检查缺陷待整改确认', 'External inspection to follow up', isBy('大石油', '海事')],
  ['NAVIGATION', 'NAVIGATION-APPLY', 'navigationApplyPur', '航海资料申请待审核', 'Charts and publications to approve'],
  ['OPERATION', 'OPERATION-MONTH-PLAN-TASK', 'operationMonthPlanInfo', '月度计划待审核', 'Monthly plan to approve'],
  ['PURCHASE', 'PURCHASE-MA-PURCHAS', 'purMaPurchasInfo', '物料采购单待审核', 'Material order to approve'],
  ['INS', 'INS-INCOMPATIBLE-REPORT', 'ship/nonConformityReport', '不符合报告待审核', 'Non-conformity report to approve'],
  ['OPERATION', 'OPERATION-PORT-CHARGE-RECORD', 'operationPortChargeRecord', '港口使费待审核', 'Port charges to approve'],
  ['CREW', 'CREW-INTERVIEW', 'crewInterviewInfo', '船员面试待审核', 'Interview to decide'],
  ['CREW', 'CREW-TRAINING', 'crewTrainingInfo', '船员培训申请待查看', 'Crew training to look at'],
  ['CREW', 'CREW-HANDOVER', 'crewChangeShiftsInfo', '交接班记录待查看', 'Handover to look at'],
  ['CREW', 'CREW-DISEMBARKATION-EVALUATION', 'crewEvaluateInfo', '离船考核待查看', 'Evaluation on leaving to look at'],
  ['CREW', 'CREW-EVALUATION', 'crewEvaluateTypeInfo', '在船考核待查看', 'Evaluation on board to look at'],
  ['ISM', 'ISM-FORM-CIRCULATION', 'circulatingForm', '体系表单待处理', 'SMS form to deal with'],
  ['SPAREPART', 'SPAREPART-CHECK-SUBMIT', 'supplySparepartCheckStoreInfo', '备件盘点单待审核', 'Spare part stock check to approve', not(differs)],
  ['MATERIEL', 'MATERIEL-MAT-CHECK', 'materialCheckInfo', '物料盘点单待审核', 'Material stock check to approve'],
  ['SPAREPART', 'SPAREPART-FB-AUDIT-SUBMIT', 'supplySparepartQualityFeedback', '备件质量反馈待审核', 'Spare part quality feedback to approve'],
  ['MATERIEL', 'MATERIEL-FB-AUDIT-SUBMIT', 'supplyMaterielQualityFeedback', '物料质量反馈待审核', 'Material quality feedback to approve'],
  ['OPERATION', 'OPERATION-RESPONSIBILITY-APPROVE', 'operationResponsibilityInfo', '岗位职责待审核', 'Duties to approve'],
  ['SERVICER', 'SERVICER-MERCHANT-ADD', 'servicerMerchantInfo', '新服务商待审核', 'New service provider to approve'],
  ['PURCHASE', 'PURCHASE-SP-PURCHAS', 'purSpPurchasInfo', '备件采购单待审核', 'Spare part order to approve'],
  ['PURCHASE', 'PURCHASE-SP-BILL', 'purSpBillInfo', '备件结算单待审核', 'Spare part statement to approve'],
  ['PURCHASE', 'PURCHASE-MA-PARITY', 'purMaParityInfo', '物料比价单待审核', 'Material price comparison to approve'],
  ['PURCHASE', 'PURCHASE-MA-BILL', 'purMaBillInfo', '物料结算单待审核', 'Material statement to approve'],
  ['PURCHASE', 'PURCHASE-MAP-PARITY', 'purMapParityInfo', '航海资料比价单待审核', 'Chart price comparison to approve'],
  ['PURCHASE', 'PURCHASE-MAP-PURCHAS', 'purMapPurchasInfo', '航海资料采购单待审核', 'Order for charts to approve'],
  ['PURCHASE', 'PURCHASE-MAP-BILL', 'purMapBillInfo', '航海资料结算单待审核', 'Statement for charts to approve'],
  ['INS', 'INS-SHIPSELF-INSPECTION-REPORT', 'ship/internal/selfInspection', '船舶自查报告待审核', 'Self-inspection to approve'],
  ['INS', 'INS-SHIPPSC-INSPECTION-REPORT', 'ship/externalInspection', 'PSC检查报告待审核', 'Port state control to approve', isBy('港口国')],
  ['INS', 'INS-SHIPFSC-INSPECTION-REPORT', 'ship/externalInspection', 'FSC检查报告待审核', 'Flag state control to approve', isBy('船旗国')],
  ['REPAIR', 'REPAIR-VOYAGE-APPL', 'repairVoyageRepairApplyInfo', '航修申请待审核', 'Voyage repair to approve'],
  ['REPAIR', 'REPAIR-YARD-APPLY', 'repairYardApplyInfo', '厂修工程单待查看', 'Yard repair to look at'],
  ['REPAIR', 'REPAIR-YEAR-PLAN', 'repairAnnualPlanInfo', '年度修船计划待审核', 'Annual repair plan to approve'],
  ['OIL1', 'OIL-CLASSIFICATION-SOCIETY', 'oilEfficiencyReport', '能效报告待审核', 'Energy efficiency report to approve'],
  ['OIL1', 'OIL-PLAN-EXECUTION-TABLE', 'oilEnergyEfficiencyManagement', '能效计划执行表待审核', 'Efficiency plan record to approve'],
  ['OIL', 'OIL-FUEL-INVENTORY-APPROVE', 'oilFuelInventoryReport', '存油测量报告待审核', 'Fuel inventory report to approve'],
  ['OPERATION', 'OPERATION-SHIPPING-BILL-APPROVE', 'operationShippingBillInfo', '海运费清单待审核', 'Marine freight list to approve'],
]

/** More tasks, but without a message. */
const toDoWithoutMessage: Kind[] = [
  ['MATERIEL', 'MATERIEL-APPL-SUBMIT', 'materielAppl', '物料申请单待确认', 'Material requisition to confirm', isPassedOn],
  ['SPAREPART', 'SPAREPART-CHECK-CONFIRM', 'supplySparepartCheckStoreInfo', '备件盘点差异待确认', 'Spare part stock to put right', differs],
  ['OIL', 'OIL-BUNKERING-REPORT-APPROVE', 'oilBunkeringReport', '加油报告待审核', 'Bunkering report to approve'],
  ['OIL', 'OIL-SELF-ASSESSMENT-REPORT-TABLE', 'oilSelfAssessmentReport', '能效自评报告待审核', 'Self-assessment to approve'],
  ['OPERATION', 'OPERATION-AMOUNT-HANDOVER-TASK', 'operationAmountHandoverInfo', '计量交接单待审核', 'Custody transfer to approve'],
  ['OPERATION', 'OPERATION_DRY_TANK_TEMPLATE', 'operationDryTankProveInfo', '干舱证书待审核', 'Dry tank certificate to approve'],
  ['OPERATION', 'OPERATION_SEAL_CHECK_TEMPLATE', 'operationSealCheckProveInfo', '铅封检查证书待审核', 'Seal inspection to approve'],
  ['OPERATION', 'OPERATION_CLEAN_PROVE_TEMPLATE', 'operationCleanProveInfo', '清洁证书待审核', 'Clean tank certificate to approve'],
  [
    'OPERATION',
    'OPERATION_SHIP_SAFETY_HANDOVER_TEMPLATE',
    'operationShipSafetyHandoverInfo',
    '船岸单证交接待审核',
    'Ship-shore hand-over to approve',
  ],
  ['OPERATION', 'OPERATION_SAMPLING_RECORD_TEMPLATE', 'operationSamplingRecordInfo', '取样记录待审核', 'Sampling record to approve'],
  ['OPERATION', 'OPERATION_CLEANING_RECORDS_TEMPLATE', 'operationCleaningRecordsInfo', '洗舱记录待审核', 'Tank cleaning to approve'],
  ['OPERATION', 'OPERATION_VEF_STATISTICS_TEMPLATE', 'operationVefStatisticsInfo', 'VEF统计表待审核', 'VEF calculation to approve'],
  ['MONITOR', 'MONITOR-SAILING-PLAN-TASK', 'monitorSailingPlanInfo', '航行计划待审核', 'Passage plan to approve'],
  ['MONITOR', 'MONITOR-LEG-DISTANCE', 'monitorLegDistanceInfo', '航程表待审核', 'Distance table to approve'],
  ['CREW', 'CREW-ANNUAL-TRAINING-PROGRAM', 'crewAnnualTrainingProgram', '年度培训计划待审核', 'Training plan to approve'],
  [
    'OPERATION',
    'OPERATION-PERFORMANCE-APPRAISAL-APPROVE',
    'operationPerformanceAppraisalInfo',
    '绩效考核待审核',
    'Appraisal to approve',
  ],
  ['SHIP', 'SHIP-DEFECTIVE-EQUIPMENT-REPORT', 'ship/equipmentDefectReport', '设备缺陷报告待审核', 'Equipment defect to approve'],
  ['SHIP', 'SHIP-PROBLEM-CHECKLIST', 'ship/problemChecklist', '问题清单待审核', 'Problem checklist to approve'],
  ['SHIP', 'SHIP-SECURITY-CHECK-NOTICE', 'ship/internal/securityCheckNotice', '安全检查通知待查看', 'Inspection notice to read'],
  ['SHIP', 'SHIP-SECURITY-CHECK-REPORT', 'ship/securityCheckReport', '安全检查报告待查看', 'Inspection report to read'],
]

/**
 * Either field may hold the warning, so a certificate with different warnings in its two fields
 * can appear under two kinds.
 */
const warns = (warning: string) => (record: Row) => [record.crtWarning, record.surveyWarning].includes(warning)

/** Selects seafarers who have been on board for `least` to `most` days. */
const onBoardFor =
  (least: number, most = Infinity) =>
  ({ onBoardDate }: Row) =>
    !!onBoardDate && String(onBoardDate) <= daysFromToday(-least) && (most === Infinity || String(onBoardDate) >= daysFromToday(-most))

/** Selects work orders for the equipment that are due soon ("warn") or overdue ("delay"). */
const jobOn = (equipment: string, urgency: string) => (record: Row) =>
  record.orderType === urgency && String(record.deviceName).includes(equipment)

/** The only reminder without a message. */
const expiringCertificate: Kind = [
  'CERTIFICATE',
  'CERTIFICATE-CRTREMIND',
  'certificate',
  '证书即将到期',
  'Certificate expires soon',
  warns('warningChange'),
]

/**
 * These are read without `waiting`, so a kind that should depend on an open task has to test
 * `taskId` itself, as the one for changed documents does. `onBoardFor(173, 183)` selects boarding
 * dates from 183 to 173 days ago; someone who boarded 190 days ago is no longer reminded of.
 */
const reminders: Kind[] = [
  ['CERTIFICATE', 'CERTIFICATE-SURVEYREMIND', 'certificate', '检验即将到期', 'Inspection is due soon', warns('warningCheck')],
  ['CREW', 'ONBOARDDAYS', 'crewSeafarerInfo', '船员在船即将满六个月', 'Six months on board next week', onBoardFor(173, 183)],
  [
    'MAINTAIN',
    'MAINTAIN-WORKORDER-PLAN',
    'maintainWorkOrderReport',
    '主机保养工单本周到期',
    'Main engine work order due this week',
    jobOn('主机', 'warn'),
  ],
  ['CIRCULAR', 'CIRCULAR-ISSUE', 'notice', '有新通告待接收', 'New notice to receive'],
  ['PURCHASE', 'PURCHASE-SP-INQUERY', 'purSpEnquiryInfo', '备件询价即将截止', 'Spare part inquiry closes soon'],
  ['PURCHASE', 'PURCHASE-MA-INQUERY', 'purMaEnquiryInfo', '物料询价即将截止', 'Material inquiry closes soon'],
  ['PURCHASE', 'PURCHASE-SP-QUOTATION', 'purSpQuotesInfo', '收到备件报价', 'Spare part quotation received'],
  ['PURCHASE', 'PURCHASE-MA-QUOTATION', 'purMaQuotesInfo', '收到物料报价', 'Material quotation received'],
  ['NAVIGATION', 'NAVIGATION_SHIP_SUPPLY', 'navigationShipSupplyInfo', '航海资料已供船', 'Charts supplied to the ship'],
  ['ISM', 'ISM-SYSTEM-OPERATION', 'txFileOperationInfo', '体系文件变更待审核', 'Changed document to approve', ({ taskId }) => !!taskId],
  ['SPAREPART', 'SPAREPART-IN-STORE', 'supplySparepartInStoreInfo', '备件已供船', 'Spare parts supplied to the ship'],
  ['MATERIEL', 'MATERIEL-IN-STORE', 'supplyMaterielInStoreInfo', '物料已供船', 'Materials supplied to the ship'],
]

/**
 * `onBoardFor(241)` has no upper limit, so a seafarer stays overdue from day 241 for as long as
 * the boarding date remains. Between day 184 and day 240 neither this kind nor the reminder
 * applies.
 */
const overdue: Kind[] = [
  ['CERTIFICATE', 'CERTIFICATE-CRTDELAY', 'certificate', '证书已过期，请尽快换证', 'Certificate has expired, renew it now', warns('dangerChange')],
  ['CERTIFICATE', 'CERTIFICATE-SURVEYDELAY', 'certificate', '检验已逾期', 'Inspection is overdue', warns('dangerCheck')],
  [
    'MAINTAIN',
    'MAINTAIN-WORKORDER-DELAY',
    'maintainWorkOrderReport',
    '救生艇检查工单已逾期',
    'Lifeboat inspection is overdue',
    jobOn('救生艇', 'delay'),
  ],
  ['CREW', 'ONBOARDDAYS-OVERDUE', 'crewSeafarerInfo', '船员在船已超过合同期', 'Crew member is past the end of contract', onBoardFor(241)],
]

const contents = ['', '请于今日18:00前处理，船舶明早开航。', '资料已齐全。', 'Documents are attached; the agent waits for an answer.']

/** The dates of items are relative to the start of the server, so that they don't change between requests. */
const serverStart = Date.now()

/**
 * `hoursAgo` sets both the date and the text. At 5.1 hours it rounds to 5, and 5 % 4 selects the
 * second entry of `contents`.
 */
function item(kind: Kind, record: Row, ship: Ship, hoursAgo: number): Row {
  const [businessType, businessCode, , title, titleEn] = kind
  // One record can appear under several kinds, so the code is part of the id. The id has to stay
  // the same between requests, because `viewed` recognises messages by it.
  return {
    id: `${businessCode}-${record.id}`,
    businessType,
    businessCode,
    // The other items about surveys have the id of the certificate.
    businessId: businessCode === 'CERTIFICATE-SURVEYREMIND' ? record.surveyId : record.id,
    messageTitle: `${ship.vesselName}：${title}`,
    messageTitleEn: `${ship.vesselNameEn}: ${titleEn}`,
    messageContent: contents[Math.round(hoursAgo) % contents.length],
    createDate: timeText(new Date(serverStart - hoursAgo * 3_600_000)),
  }
}

/** Tasks, reminders, overdue items and messages. */
export default function ({ read, write, rowsOf }: Kit) {
  // Ids of the messages that were marked as viewed. The set is shared by all accounts and is kept
  // in memory, so it is empty again after a restart.
  const viewed = new Set<string>()

  /** Records that have or had a task. */
  const everWaited = new WeakSet<Row>()
  // `add` returns the set itself, so `has` works on both branches: a record with a task is added
  // and found, and one without is found only if it was added earlier. Records are recognised by
  // identity, so `rowsOf` has to return the same objects each time. A record decided before any
  // list was read counts as never having waited.
  const hasWaited = (record: Row) => (record.taskId ? everWaited.add(record) : everWaited).has(record)

  /** The items that an account sees. Accounts on board only see those of their own ship. */
  function itemsOf(kinds: Kind[], account: Account, { waiting = false, perKind = 3, hoursApart = 1.7 } = {}): Row[] {
    // An account without a ship sees everything, and a record without a ship is seen by everyone.
    const concerns = ({ vesselId }: Row) => !account.vesselId || !vesselId || vesselId === account.vesselId
    // A kind without a condition accepts every record of its path.
    const isAbout = (kind: Kind, record: Row) => concerns(record) && (kind[5]?.(record) ?? true)
    return kinds
      .flatMap((kind, place) => {
        const rows = rowsOf(kind[2])
        // A misspelt path would otherwise look like a kind that has no items. The check runs when
        // a list is read, not at the start.
        if (!rows) throw new Error(`server/areas/tasks.ts: no sample rows have the path "${kind[2]}"`)
        const records = rows.filter((record) => isAbout(kind, record) && (!waiting || hasWaited(record)))
        // `turn` deals the kinds out in rounds: first the first record of every kind, then the
        // second of each. With 10 kinds, the kind at place 3 gets turns 3, 13 and 23. No two
        // records share a turn, so the order is fully determined.
        return records.slice(0, perKind).map((record, index) => ({ kind, record, turn: place + index * kinds.length }))
      })
      .sort((one, other) => one.turn - other.turn)
      .flatMap(({ kind, record, turn }, place): Row[] => {
        // Remove decided records only now. Otherwise other records would replace them, and the count would never fall.
        if (waiting && !record.taskId) return []
        // A record without a ship takes that of the account, so that people on board see their own
        // ship's name in the title. If there is none either, `turn` picks a ship, which stays the
        // same as long as the selected records do.
        const shipId = record.vesselId ?? account.vesselId
        const ship = ships.find(({ vesselId }) => vesselId === shipId) ?? ships[turn % ships.length]!
        // `place` also counts the decided records that were dropped above, so the other tasks keep
        // their dates when one is decided. The third task is 2 × 1.7 = 3.4 hours older than the
        // start of the server, even if the first two are gone.
        return [item(kind, record, ship, place * hoursApart)]
      })
  }

  const lists: Record<string, (account: Account) => Row[]> = {
    // Only this list follows the approval: its items disappear once the record has no `taskId`.
    todoTask: (account) => itemsOf([...toDo, ...toDoWithoutMessage], account, { waiting: true }),
    remindTask: (account) => itemsOf([expiringCertificate, ...reminders], account, { hoursApart: 9 }),
    overdueTask: (account) => itemsOf(overdue, account, { perKind: 1, hoursApart: 50 }),
    message: (account) =>
      itemsOf([...reminders, ...toDo, ...overdue], account, { perKind: 2, hoursApart: 11 }).map((message, index) => ({
        ...message,
        showTime: index % 3 ? message.createDate : '',
        messageStatus: index < 7 && !viewed.has(String(message.id)) ? 'TO_BE_VIEWED' : 'VIEWED',
      })),
  }

  for (const [name, list] of Object.entries(lists)) {
    read(`/${name}/query/getPage`, ({ account, query }) => pageOf(list(account), query, { dateField: 'createDate' }))
    read(`/${name}/query/getCounts`, ({ account }) => {
      // Only messages have a `messageStatus`. In the other lists it is undefined, which differs
      // from "VIEWED", so all of their items are counted.
      const rows = list(account).filter(({ messageStatus }) => messageStatus !== 'VIEWED')
      // Areas come in the order of their first item, and one without items is left out rather than
      // given as 0.
      return [...new Set(rows.map(({ businessType }) => String(businessType)))].map((businessType) => ({
        businessType,
        ...areaNames[businessType],
        amount: rows.filter((row) => row.businessType === businessType).length,
      }))
    })
  }
  // The id is that of the item, not its `businessId`. It is stored as text because `message` looks
  // it up as text, and `void` keeps the set itself out of the answer.
  write('/message/api/markViewed', ({ body }) => void viewed.add(String(body.id)))
}

/**
 * Needs an entry for every `businessType` that the kinds use. Spreading a missing entry raises no
 * error, so the count would simply arrive without names. The constant may stand below the function
 * because it is first read when a request comes in.
 */
const areaNames = Object.fromEntries(
  [
    ['CERTIFICATE', '船舶证书', 'Certificates'],
    ['CIRCULAR', '通知通函', 'Circulars'],
    ['CREW', '船员管理', 'Crew'],
    ['INS', '船舶检查', 'Ship inspections'],
    ['ISM', '体系管理', 'Safety management'],
    ['MAINTAIN', '维护保养', 'Maintenance'],
    ['MATERIEL', '物料管理', 'Materials'],
    ['MONITOR', '航行管理', 'Passage planning'],
    ['NAVIGATION', '航海资料', 'Publications'],
    ['OIL', '油料管理', 'Bunkers'],
    ['OIL1', '能效管理', 'Energy'],
    ['OPERATION', '运营管理', 'Operations'],
    ['PURCHASE', '采购管理', 'Purchasing'],
    ['REPAIR', '修船管理', 'Ship repairs'],
    ['SERVICER', '服务商', 'Service providers'],
    ['SHIP', '安全检查', 'Safety inspections'],
    ['SPAREPART', '备件管理', 'Spare parts'],
  ].map(([code, businessTypeName, businessTypeNameEn]) => [code, { businessTypeName, businessTypeNameEn }]),
)
