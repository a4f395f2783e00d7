/*
 * Maps the business area and code of a task or message to the screen that shows its record. Each
 * area has an ordered list of tuples, whose first element is a test built by `is`, `has` or `any`.
 * The areas in `commonLinks` are spread into both the home table and the task table, which then
 * add the areas where the two differ. Since the first covering link counts, narrow tests have to
 * stand before broad ones. The tuples are positional, so a link that sets `onlyIn` has to fill in
 * the query and `inMessages` as well.
 */
import type { LocationQueryRaw } from 'vue-router'
import type { TaskMessage } from '@/api/tasks'
import type { RouteName } from '@/router/table'

/**
 * Taken from the message type, so the tests and query functions below follow if the type of the id
 * changes.
 */
type Id = TaskMessage['businessId']

/** A kind of item, the screen that shows its record, and how that screen's address names the record. */
export type Link = readonly [
  covers: (businessCode: string, businessId: Id) => boolean,
  opens: RouteName | undefined,
  query?: string | ((businessId: Id) => LocationQueryRaw),
  inMessages?: 'marked' | 'absent',
  onlyIn?: 'tasks',
]
/**
 * Any string is accepted as an area, so the type doesn't prove that an entry exists: 'SERVICER',
 * for example, has none in either table. An area written after the spread of `commonLinks`
 * replaces the common list of that name as a whole; the two lists are not merged.
 */
type LinkTable = Record<string, readonly Link[]>

/**
 * Covers a code only if it equals one of the given codes in full, including upper and lower case.
 * The function ignores the business id that `covers` also receives.
 */
const is =
  (...codes: string[]) =>
  (code: string) =>
    codes.includes(code)
/**
 * Covers a code that contains one of the parts at any position, so the order of links matters. In
 * CREW, 'HANDOVER_WARK_FILL' also contains 'HANDOVER'. It opens 'ChangesShiftsDetail' only because
 * that link stands before the one for 'ScheduleDetail'. An empty part would cover every code.
 */
const has =
  (...parts: string[]) =>
  (code: string) =>
    parts.some((part) => code.includes(part))
/**
 * Covers whatever reaches it, so it belongs at the end of an area. In ISM it catches the codes
 * that the links before it have not covered, and a link added after it would never be used.
 */
const any = () => true

/**
 * Two kinds of report open 'OutsideDetail', and `typeId` tells them apart. The type is fixed when
 * the table is built and the id follows later: visitBy('2')('7') gives { id: '7', typeId: '2' }.
 */
const visitBy = (typeId: string) => (id: Id) => ({ id, typeId })

/** Ship visits have no screen of their own. */
const noScreen = undefined

/**
 * ISM and INS have the same five kinds of inspection, which differ only in the prefix of the code:
 * with 'INS', the second link covers codes that contain 'INS-VISIT-SHIP'. That link is needed
 * although it opens nothing. Without it, a ship visit in ISM would fall through to the `any` link
 * at the end and open 'systemCirculation'. For the same reason ISM has to spread this list before
 * its `any` link.
 */
const inspections = (area: 'ISM' | 'INS'): Link[] => [
  [has(`${area}-SHIPSELF-INSPECTION-REPORT`), 'OwnDetail', 'id'],
  [has(`${area}-VISIT-SHIP`), noScreen],
  [has(`${area}-SHIPPSC-INSPECTION-REPORT`), 'OutsideDetail', visitBy('1')],
  [has(`${area}-SHIPFSC-INSPECTION-REPORT`), 'OutsideDetail', visitBy('2')],
  [has(`${area}-INCOMPATIBLE-REPORT`), 'IncompatibleReportDetail', 'id'],
]

/** The first link of an area that covers the code counts. */
const commonLinks: LinkTable = {
  CIRCULAR: [[any, 'noticeDetail', 'id', 'marked']],
  SPAREPART: [
    [has('SPAREPART-SP-APPL', 'SPAREPART-APPL'), 'SparesApplyDetail', 'id', 'marked'],
    [has('SPAREPART-IN-STORE'), 'SparesInStoreDetail', 'id', 'marked'],
    [has('SPAREPART-CHECK-SUBMIT'), 'SpareInventoryVerificationDetail', 'id', 'marked'],
    [is('SPAREPART-CHECK-CONFIRM'), 'SpareInventoryVerificationDetail', 'id', 'absent'],
    [has('SPAREPART-FB-AUDIT-SUBMIT'), 'SpareQualityFeedbackDetail', 'id'],
  ],
  MATERIEL: [
    [has('MATERIEL-MAT-APPL'), 'MaterialApplyDetail', 'id', 'marked'],
    [is('MATERIEL-APPL-SUBMIT'), 'MaterialApplyDetail', 'id', 'absent', 'tasks'],
    [has('MATERIEL-IN-STORE'), 'MaterialInStoreDetail', 'id', 'marked'],
    [has('MATERIEL-MAT-CHECK'), 'MaterialInventoryVerificationDetail', 'id', 'marked'],
    [has('MATERIEL-FB-AUDIT-SUBMIT'), 'MaterialQualityFeedbackDetail', 'id'],
  ],
  PURCHASE: [
    [has('PURCHASE-SP-INQUERY'), 'SpareInquiryDetail', 'id', 'marked'],
    [has('PURCHASE-SP-QUOTATION'), 'SpareQuotationDetail', 'id', 'marked'],
    [has('PURCHASE-SP-PARITY'), 'spareParityDetail', 'enquiryId', 'marked'],
    [has('PURCHASE-SP-PURCHAS'), 'sparePurchaseDetail', 'purchaseId', 'marked'],
    [has('PURCHASE-SP-BILL'), 'spareStatementDetail', 'billId', 'marked'],
    [has('PURCHASE-MA-INQUERY'), 'MaterialInquiryDetail', 'id', 'marked'],
    [has('PURCHASE-MA-QUOTATION'), 'MaterialQuotationDetail', 'id', 'marked'],
    [has('PURCHASE-MA-PARITY'), 'MaterialParityDetail', 'enquiryId', 'marked'],
    [has('PURCHASE-MA-PURCHAS'), 'materialPurchaseDetail', 'id', 'marked'],
    [has('PURCHASE-MA-BILL'), 'materialStatementDetail', 'billId', 'marked'],
    [has('PURCHASE-MAP-PURCHAS', 'PURCHASE-NAV-PURCHASE'), 'naviPurchaseDetail', 'id'],
    [has('PURCHASE-NAV-PARITY', 'PURCHASE-MAP-PARITY'), 'naviParityDetail', 'enquiryId'],
    [has('PURCHASE-NAV-BILL', 'PURCHASE-MAP-BILL'), 'naviStatementDetail', 'billId'],
  ],
  MAINTAIN: [[has('MAINTAIN-WORKORDER'), 'maintenanceReportDetail', 'id', 'marked']],
  ISM: [
    [has('ISM-SYSTEM-OPERATION'), 'fileChangeList'],
    ...inspections('ISM'),
    [any, 'systemCirculation'],
  ],
  NAVIGATION: [
    [has('NAVIGATION-APPLY', 'NAVIGATION-APPL-CONFIRM'), 'navigationalApplyDetail', 'id'],
    [has('NAVIGATION_SHIP_SUPPLY'), 'navigationalSupplyDetail', 'id'],
  ],
  INS: inspections('INS'),
  CREW: [
    [has('ONBOARDDAYS'), 'CrewDetail', 'seafarerId'],
    [is('CREW-ANNUAL-TRAINING-PROGRAM'), 'AnnualTrainingPlanDetail', 'id', 'absent', 'tasks'],
    [has('CREW-INTERVIEW'), 'AssessDetail', 'id'],
    [
      has('CREW-TRAINING', 'CREW-ASSESS-TRAINING', 'CREW-SINGLE-PRE-JOB-TRAINING', 'CREW-SYSTEM-TRAINING'),
      'TrainingDetail',
      'id',
    ],
    [has('CREW-HANDOVER', 'HANDOVER_WARK_AFFIRM', 'HANDOVER_WARK_FILL'), 'ChangesShiftsDetail', 'id'],
    [has('CREW-BATCHSHIFTS', 'HANDOVER'), 'ScheduleDetail', 'id'],
    [has('CREW-DISEMBARKATION-EVALUATION', 'EVALUATE_UP_WARK'), 'DisembarkDetail', 'id'],
    [has('CREW-EVALUATION'), 'ExaminationDetail', 'id'],
  ],
}

/** What the areas without common links share: new service providers come from any of them. */
export const newProvider: Link = [has('SERVICER-MERCHANT-ADD'), 'serviceProviderDetail', 'id']
/**
 * Derived from `commonLinks`, so an area added there is excluded from `newProvider` too.
 * CERTIFICATE is added by hand because its links differ between home and tasks and so stand in the
 * two tables below. Areas such as REPAIR or OIL have links of their own but are not excluded, so a
 * code with 'SERVICER-MERCHANT-ADD' can still occur in them.
 */
export const areasWithoutProviders = [...Object.keys(commonLinks), 'CERTIFICATE']

/** Where the items of the home screen and the messages lead. */
export const homeLinkTable: LinkTable = {
  ...commonLinks,
  CERTIFICATE: [
    [is('CERTIFICATE-CRTREMIND'), 'CertChange', 'id', 'absent'],
    [is('CERTIFICATE-CRTWARNING', 'CERTIFICATE-CRTDELAY'), 'CertChange', 'id', 'marked'],
    [is('CERTIFICATE-SURVEYWARNING', 'CERTIFICATE-SURVEYDELAY'), 'CertCheckComplete', 'surveyId', 'marked'],
    [is('CERTIFICATE-SURVEYREMIND'), 'CertDetail', (id) => ({ id, crtId: id, forward: '2' }), 'marked'],
  ],
  OIL1: [
    [is('OIL-PLAN-EXECUTION-TABLE'), 'scheduleExecutionDetail', 'oilFuelInventoryReportId', 'marked'],
    [is('OIL-CLASSIFICATION-SOCIETY'), 'energyEfficiencyReportDetail', 'oilReportId', 'marked'],
  ],
  OIL: [
    [is('OIL-FUEL-INVENTORY-APPROVE'), 'inventoryReportDetail', 'oilFuelInventoryReportId', 'marked'],
    [is('OIL-VOYAGE-CONSUMPTION-APPROVE', 'OIL-VOYAGE-CONSUMPTION'), 'monthlyFuelVoyageDetail', 'id', 'marked'],
    [is('OIL-APPLY-APPROVE'), 'applOilDetail', 'id', 'marked'],
  ],
  REPAIR: [
    [is('REPAIR-YARD-APPLY'), 'planRepairSingleProjectDetail', 'id', 'marked'],
    [is('REPAIR-YEAR-PLAN'), 'yearRepairPlanDetail', 'id', 'marked'],
    [is('REPAIR-VOYAGE-APPL'), 'temporaryRepairApplyDetail', 'id', 'marked'],
    [is('REPAIR-SELF-APPLY'), 'singleProjectDetail', 'id', 'marked'],
  ],
  OPERATION: [
    [is('OPERATION-VOYAGE-TASK-BOOk'), 'voyageScheduleDetail', 'id', 'marked'],
    [is('OPERATION-MONTH-PLAN-TASK'), 'monthlyPlanDetail', 'id', 'marked'],
    [is('OPERATION-RESPONSIBILITY-APPROVE'), 'JobResponsibilitiesInfo', 'id', 'marked'],
    [is('OPERATION-SHIPPING-BILL-APPROVE'), 'MarineFreightListDetail', 'id', 'marked'],
    [is('OPERATION-PORT-CHARGE-RECORD'), 'PortChargesRecordDetail', 'id', 'marked'],
  ],
  SHIP: [[is('SHIP-EXTERNAL-INSPECTION'), 'OutsideDetail', 'id', 'marked']],
}

/** Where the items of the task list lead. */
export const taskLinkTable: LinkTable = {
  ...commonLinks,
  CERTIFICATE: [
    [is('CERTIFICATE-CRTREMIND'), 'CertChange', 'id'],
    [is('CERTIFICATE-SURVEYREMIND'), 'CertCheckComplete', 'surveyId'],
    [(_code, businessId) => businessId !== '', 'CertList'],
  ],
  MONITOR: [
    [has('MONITOR-LEG-DISTANCE'), 'rangeTableDetail', 'id'],
    [has('MONITOR-SAILING-PLAN-TASK'), 'sailPlanDetail', 'id'],
  ],
  REPAIR: [[has('REPAIR-SELF-APPLY'), 'singleProjectDetail', 'id']],
  OIL: [
    [is('OIL-VOYAGE-CONSUMPTION-APPROVE', 'OIL-VOYAGE-CONSUMPTION'), 'monthlyFuelVoyageDetail', 'id'],
    [is('OIL-APPLY-APPROVE'), 'applOilDetail', 'id'],
    [has('OIL-BUNKERING-REPORT-APPROVE'), 'addReportDetail', 'id'],
    [has('OIL-SELF-ASSESSMENT-REPORT-TABLE'), 'assessmentReportDetail', 'id'],
  ],
  OPERATION: [
    // Some codes lack their first letter.
    [has('PERATION-VOYAGE-TASK-BOOk'), 'voyageScheduleDetail', 'id'],
    [has('OPERATION-MONTH-PLAN-TASK'), 'monthlyPlanDetail', 'id'],
    [has('OPERATION-AMOUNT-HANDOVER-TASK'), 'meteringInterchangeSheetDetail', 'id'],
    [has('OPERATION_DRY_TANK_TEMPLATE'), 'DryTankCertificateDetail', 'id'],
    [has('OPERATION_SEAL_CHECK_TEMPLATE'), 'CertificateSealInspectionDetail', 'id'],
    [has('OPERATION_CLEAN_PROVE_TEMPLATE'), 'CleanCertificateDetail', 'id'],
    [has('OPERATION_SHIP_SAFETY_HANDOVER_TEMPLATE'), 'ShipShoreDocumentHandoverDetail', 'id'],
    [has('OPERATION_SAMPLING_RECORD_TEMPLATE'), 'SamplingRecordDetail', 'id'],
    [has('OPERATION_CLEANING_RECORDS_TEMPLATE'), 'CleaningRecordsDetail', 'id'],
    [has('OPERATION_VEF_STATISTICS_TEMPLATE'), 'veftabDetail', 'id'],
    [has('OPERATION-PORT-CHARGE-RECORD'), 'PortChargesRecordDetail', 'id'],
    [has('OPERATION-PERFORMANCE-APPRAISAL-APPROVE'), 'performanceAppraisalInfo', 'id'],
    [has('OPERATION-RESPONSIBILITY-APPROVE'), 'JobResponsibilitiesInfo', 'id'],
  ],
  SHIP: [
    [has('SHIP-PROBLEM-CHECKLIST'), 'listQuestionsDetail', 'id'],
    [has('SHIP-EXTERNAL-INSPECTION'), 'OutsideDetail', 'id'],
    [has('SHIP-DEFECTIVE-EQUIPMENT-REPORT'), 'equipmentDefectReportDetail', 'id'],
    [has('SHIP-SECURITY-CHECK-REPORT'), 'safetyInspectionReportDetail', 'id'],
    [has('SHIP-SECURITY-CHECK-NOTICE'), 'safetyInspectionNoticeDetail', 'id'],
  ],
}
