/*
 * Holds one table for the home screen, the task list and the messages, which tells what screen an
 * item opens and with what query. Three builders, `marked`, `opened` and `notInMessages`, create
 * the links and differ only in what they say about messages. Each link combines a matcher, which
 * looks at the code and if need be at the list and the id, with a function that turns the id into
 * the query. The order within an area is part of the data, since the first match wins.
 */
import type { LocationQueryRaw } from 'vue-router'
import type { TaskMessage } from '@/api/tasks'
import type { RouteName } from '@/router/table'

/**
 * The same code can lead to different screens: 'CERTIFICATE-SURVEYREMIND' has one link made for
 * 'home', which opens 'CertDetail', and one made for 'tasks', which opens 'CertCheckComplete'.
 * 'messages' is also the list in which `isOrHas` is strict: 'PERATION-VOYAGE-TASK-BOOk' matches in
 * the other two lists but not there.
 */
export type ItemList = 'home' | 'tasks' | 'messages'

type Id = TaskMessage['businessId']
/**
 * `is` and `has` read only the code, and `isOrHas` also the list. The id matters to a single link,
 * the one to 'CertList', which takes any certificate code unless the id is an empty string. That
 * link therefore stands last in its area.
 */
type Matches = (businessCode: string, list: ItemList, businessId: Id) => boolean

/** The screen that a kind of task or message opens. */
export interface Link {
  /**
   * A match alone isn't enough to use a link: `inMessages` and `list` below restrict it further.
   */
  matches: Matches
  /** Undefined if there is no screen for it. */
  opens: RouteName | undefined
  /** Returns the query of that screen's address. */
  query: (businessId: Id) => LocationQueryRaw
  /** Whether a tap on a message also marks it as viewed. If this is missing, the link doesn't apply to messages. */
  inMessages?: 'marked' | 'opened'
  /** The list that this link is made for. The other list uses it only if no other link matches. */
  list?: ItemList
}

/**
 * Compares whole codes, including case, so a code with a suffix doesn't match.
 */
const is =
  (...codes: string[]): Matches =>
  (code) =>
    codes.includes(code)
/**
 * Finds a part at any position, but the part has to be contiguous: 'SPAREPART-APPL' isn't
 * contained in 'SPAREPART-SP-APPL', so the link for spare part applications names both. A part
 * that is contained in another link's codes has to come after that link.
 */
const has =
  (...parts: string[]): Matches =>
  (code) =>
    parts.some((part) => code.includes(part))
/** In the list of messages the whole code has to match, in the others a part of it. */
const isOrHas =
  (whole: string, part = whole): Matches =>
  (code, list) =>
    list === 'messages' ? code === whole : code.includes(part)
/**
 * Ends the search in an area, so no link after it is reached. In CIRCULAR it is the only link.
 */
const any = () => true

/**
 * The first call fixes the behaviour in messages, the second describes one link. A string names
 * the query parameter that takes the id: 'billId' with the id '7' gives { billId: '7' }, and
 * without a third argument the result is { id: '7' }. The result has no `list` key. The
 * certificate links rely on this, because they write `list` before they spread the result, which
 * would otherwise overwrite it.
 */
const link =
  (inMessages?: Link['inMessages']) =>
  (matches: Matches, opens: Link['opens'], query: string | Link['query'] = 'id'): Link => ({
    matches,
    opens,
    query: typeof query === 'string' ? (id) => ({ [query]: id }) : query,
    inMessages,
  })
const marked = link('marked')
/**
 * Applies to messages like `marked`, but a tap doesn't mark the message as viewed.
 */
const opened = link('opened')
/**
 * Leaves `inMessages` undefined, which keeps the link out of the messages.
 */
const notInMessages = link()

/**
 * For screens that show a list and not one record. It has to be passed explicitly, because the
 * default query would put the id into the address.
 */
const wholeList = () => ({})
/**
 * Returns a query function, which `link` uses as it is: visitBy('1')('7') gives { id: '7', typeId:
 * '1' }.
 */
const visitBy = (typeId: string) => (id: Id) => ({ id, typeId })

/** For ship visits. */
const noScreen = undefined

/**
 * The link without a screen still counts as a match. In ISM it keeps a ship visit from reaching
 * the `any` link, which would open 'systemCirculation', so these links have to stand before that
 * one.
 */
const inspections = (area: 'ISM' | 'INS'): Link[] => [
  opened(has(`${area}-SHIPSELF-INSPECTION-REPORT`), 'OwnDetail'),
  opened(has(`${area}-VISIT-SHIP`), noScreen),
  opened(has(`${area}-SHIPPSC-INSPECTION-REPORT`), 'OutsideDetail', visitBy('1')),
  opened(has(`${area}-SHIPFSC-INSPECTION-REPORT`), 'OutsideDetail', visitBy('2')),
  opened(has(`${area}-INCOMPATIBLE-REPORT`), 'IncompatibleReportDetail'),
]

/** By business area. An item opens the first link that matches. */
export const links: Record<string, readonly Link[]> = {
  CERTIFICATE: [
    notInMessages(is('CERTIFICATE-CRTREMIND'), 'CertChange'),
    { list: 'home', ...marked(is('CERTIFICATE-CRTWARNING', 'CERTIFICATE-CRTDELAY'), 'CertChange') },
    { list: 'home', ...marked(is('CERTIFICATE-SURVEYWARNING', 'CERTIFICATE-SURVEYDELAY'), 'CertCheckComplete', 'surveyId') },
    { list: 'home', ...marked(is('CERTIFICATE-SURVEYREMIND'), 'CertDetail', (id) => ({ id, crtId: id, forward: '2' })) },
    { list: 'tasks', ...notInMessages(is('CERTIFICATE-SURVEYREMIND'), 'CertCheckComplete', 'surveyId') },
    { list: 'tasks', ...notInMessages((_code, _list, businessId) => businessId !== '', 'CertList', wholeList) },
  ],
  CIRCULAR: [marked(any, 'noticeDetail')],
  CREW: [
    opened(has('ONBOARDDAYS'), 'CrewDetail', 'seafarerId'),
    notInMessages(is('CREW-ANNUAL-TRAINING-PROGRAM'), 'AnnualTrainingPlanDetail'),
    opened(has('CREW-INTERVIEW'), 'AssessDetail'),
    opened(
      has('CREW-TRAINING', 'CREW-ASSESS-TRAINING', 'CREW-SINGLE-PRE-JOB-TRAINING', 'CREW-SYSTEM-TRAINING'),
      'TrainingDetail',
    ),
    opened(has('CREW-HANDOVER', 'HANDOVER_WARK_AFFIRM', 'HANDOVER_WARK_FILL'), 'ChangesShiftsDetail'),
    opened(has('CREW-BATCHSHIFTS', 'HANDOVER'), 'ScheduleDetail'),
    opened(has('CREW-DISEMBARKATION-EVALUATION', 'EVALUATE_UP_WARK'), 'DisembarkDetail'),
    opened(has('CREW-EVALUATION'), 'ExaminationDetail'),
  ],
  INS: inspections('INS'),
  ISM: [
    opened(has('ISM-SYSTEM-OPERATION'), 'fileChangeList', wholeList),
    ...inspections('ISM'),
    opened(any, 'systemCirculation', wholeList),
  ],
  MAINTAIN: [marked(has('MAINTAIN-WORKORDER'), 'maintenanceReportDetail')],
  MATERIEL: [
    marked(has('MATERIEL-MAT-APPL'), 'MaterialApplyDetail'),
    notInMessages(is('MATERIEL-APPL-SUBMIT'), 'MaterialApplyDetail'),
    marked(has('MATERIEL-IN-STORE'), 'MaterialInStoreDetail'),
    marked(has('MATERIEL-MAT-CHECK'), 'MaterialInventoryVerificationDetail'),
    opened(has('MATERIEL-FB-AUDIT-SUBMIT'), 'MaterialQualityFeedbackDetail'),
  ],
  MONITOR: [
    notInMessages(has('MONITOR-LEG-DISTANCE'), 'rangeTableDetail'),
    notInMessages(has('MONITOR-SAILING-PLAN-TASK'), 'sailPlanDetail'),
  ],
  NAVIGATION: [
    opened(has('NAVIGATION-APPLY', 'NAVIGATION-APPL-CONFIRM'), 'navigationalApplyDetail'),
    opened(has('NAVIGATION_SHIP_SUPPLY'), 'navigationalSupplyDetail'),
  ],
  OIL: [
    marked(is('OIL-FUEL-INVENTORY-APPROVE'), 'inventoryReportDetail', 'oilFuelInventoryReportId'),
    marked(is('OIL-VOYAGE-CONSUMPTION-APPROVE', 'OIL-VOYAGE-CONSUMPTION'), 'monthlyFuelVoyageDetail'),
    marked(is('OIL-APPLY-APPROVE'), 'applOilDetail'),
    notInMessages(has('OIL-BUNKERING-REPORT-APPROVE'), 'addReportDetail'),
    notInMessages(has('OIL-SELF-ASSESSMENT-REPORT-TABLE'), 'assessmentReportDetail'),
  ],
  OIL1: [
    marked(is('OIL-PLAN-EXECUTION-TABLE'), 'scheduleExecutionDetail', 'oilFuelInventoryReportId'),
    marked(is('OIL-CLASSIFICATION-SOCIETY'), 'energyEfficiencyReportDetail', 'oilReportId'),
  ],
  OPERATION: [
    // The server sends some codes without their first letter.
    marked(isOrHas('OPERATION-VOYAGE-TASK-BOOk', 'PERATION-VOYAGE-TASK-BOOk'), 'voyageScheduleDetail'),
    marked(isOrHas('OPERATION-MONTH-PLAN-TASK'), 'monthlyPlanDetail'),
    marked(is('OPERATION-SHIPPING-BILL-APPROVE'), 'MarineFreightListDetail'),
    notInMessages(has('OPERATION-AMOUNT-HANDOVER-TASK'), 'meteringInterchangeSheetDetail'),
    notInMessages(has('OPERATION_DRY_TANK_TEMPLATE'), 'DryTankCertificateDetail'),
    notInMessages(has('OPERATION_SEAL_CHECK_TEMPLATE'), 'CertificateSealInspectionDetail'),
    notInMessages(has('OPERATION_CLEAN_PROVE_TEMPLATE'), 'CleanCertificateDetail'),
    notInMessages(has('OPERATION_SHIP_SAFETY_HANDOVER_TEMPLATE'), 'ShipShoreDocumentHandoverDetail'),
    notInMessages(has('OPERATION_SAMPLING_RECORD_TEMPLATE'), 'SamplingRecordDetail'),
    notInMessages(has('OPERATION_CLEANING_RECORDS_TEMPLATE'), 'CleaningRecordsDetail'),
    notInMessages(has('OPERATION_VEF_STATISTICS_TEMPLATE'), 'veftabDetail'),
    marked(isOrHas('OPERATION-PORT-CHARGE-RECORD'), 'PortChargesRecordDetail'),
    notInMessages(has('OPERATION-PERFORMANCE-APPRAISAL-APPROVE'), 'performanceAppraisalInfo'),
    marked(isOrHas('OPERATION-RESPONSIBILITY-APPROVE'), 'JobResponsibilitiesInfo'),
  ],
  PURCHASE: [
    marked(has('PURCHASE-SP-INQUERY'), 'SpareInquiryDetail'),
    marked(has('PURCHASE-SP-QUOTATION'), 'SpareQuotationDetail'),
    marked(has('PURCHASE-SP-PARITY'), 'spareParityDetail', 'enquiryId'),
    marked(has('PURCHASE-SP-PURCHAS'), 'sparePurchaseDetail', 'purchaseId'),
    marked(has('PURCHASE-SP-BILL'), 'spareStatementDetail', 'billId'),
    marked(has('PURCHASE-MA-INQUERY'), 'MaterialInquiryDetail'),
    marked(has('PURCHASE-MA-QUOTATION'), 'MaterialQuotationDetail'),
    marked(has('PURCHASE-MA-PARITY'), 'MaterialParityDetail', 'enquiryId'),
    marked(has('PURCHASE-MA-PURCHAS'), 'materialPurchaseDetail'),
    marked(has('PURCHASE-MA-BILL'), 'materialStatementDetail', 'billId'),
    opened(has('PURCHASE-MAP-PURCHAS', 'PURCHASE-NAV-PURCHASE'), 'naviPurchaseDetail'),
    opened(has('PURCHASE-NAV-PARITY', 'PURCHASE-MAP-PARITY'), 'naviParityDetail', 'enquiryId'),
    opened(has('PURCHASE-NAV-BILL', 'PURCHASE-MAP-BILL'), 'naviStatementDetail', 'billId'),
  ],
  REPAIR: [
    marked(is('REPAIR-YARD-APPLY'), 'planRepairSingleProjectDetail'),
    marked(is('REPAIR-YEAR-PLAN'), 'yearRepairPlanDetail'),
    marked(is('REPAIR-VOYAGE-APPL'), 'temporaryRepairApplyDetail'),
    marked(isOrHas('REPAIR-SELF-APPLY'), 'singleProjectDetail'),
  ],
  SHIP: [
    notInMessages(has('SHIP-PROBLEM-CHECKLIST'), 'listQuestionsDetail'),
    marked(isOrHas('SHIP-EXTERNAL-INSPECTION'), 'OutsideDetail'),
    notInMessages(has('SHIP-DEFECTIVE-EQUIPMENT-REPORT'), 'equipmentDefectReportDetail'),
    notInMessages(has('SHIP-SECURITY-CHECK-REPORT'), 'safetyInspectionReportDetail'),
    notInMessages(has('SHIP-SECURITY-CHECK-NOTICE'), 'safetyInspectionNoticeDetail'),
  ],
  SPAREPART: [
    marked(has('SPAREPART-SP-APPL', 'SPAREPART-APPL'), 'SparesApplyDetail'),
    marked(has('SPAREPART-IN-STORE'), 'SparesInStoreDetail'),
    marked(has('SPAREPART-CHECK-SUBMIT'), 'SpareInventoryVerificationDetail'),
    notInMessages(is('SPAREPART-CHECK-CONFIRM'), 'SpareInventoryVerificationDetail'),
    opened(has('SPAREPART-FB-AUDIT-SUBMIT'), 'SpareQualityFeedbackDetail'),
  ],
}

/** Opens a new service provider. Tasks for them can have any business area except these. */
export const newProvider = opened(has('SERVICER-MERCHANT-ADD'), 'serviceProviderDetail')
/**
 * Kept by hand and not derived from the keys of `links`, because areas such as OIL, REPAIR or SHIP
 * have links there and can still contain a new provider. An area added to `links` therefore counts
 * as one with providers until it is listed here.
 */
export const areasWithoutProviders = [
  'CERTIFICATE',
  'CIRCULAR',
  'CREW',
  'INS',
  'ISM',
  'MAINTAIN',
  'MATERIEL',
  'NAVIGATION',
  'PURCHASE',
  'SPAREPART',
]
