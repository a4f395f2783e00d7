/*
 * Defines the requests about fuel and energy efficiency, and the option lists built from them. A
 * list takes one of the request functions plus the fields that supply text and value, so its
 * request must be declared above it: these constants are evaluated in order at import. The field
 * pairs status and year and the parameter function ofAllShips are shared between lists, and a
 * change to one of them reaches each list that uses it.
 */
import { localized } from '@/lang'
import { reads, readsTuple } from './call'
import { asyncOptionList, optionList, companyParams } from './optionList'

/**
 * Reads the label from statusName directly. The list of bunkering applications has the same two
 * fields but passes the label through localized, so it does not use this pair.
 */
const status = { text: 'statusName', value: 'statusFlag' }
/**
 * The year is its own label: a row with oilYear 2024 becomes the text 2024 with the value 2024.
 */
const year = { text: 'oilYear', value: 'oilYear' }
/**
 * A function, so that companyParams runs at the call and not at import. vesselId comes after the
 * spread, so the empty value wins over a vesselId from companyParams.
 */
const ofAllShips = () => ({ ...companyParams(), vesselId: '' })

// Bunkering

export const oilBunkeringApplyPage = reads('/oilBunkeringApply/query/page')
export const oilBunkeringApplyOne = reads('/oilBunkeringApply/query/one')
export const oilBunkeringApplyGetStatusList = reads('/oilBunkeringApply/query/getStatusList')
export const oilBunkeringApplyStatusOptions = optionList(oilBunkeringApplyGetStatusList, {
  text: localized('statusName'),
  value: 'statusFlag',
})

export const oilBunkeringReportPage = reads('/oilBunkeringReport/query/page')
export const oilBunkeringReportOne = reads('/oilBunkeringReport/query/one')
export const oilBunkeringReportGetStatusList = reads('/oilBunkeringReport/query/getStatusList')
export const oilBunkeringReportStatusOptions = optionList(oilBunkeringReportGetStatusList, status)

export const oilTankGetOilInfos = reads('/oilTank/query/getOilInfos')
/** The oils in the tanks of a ship or, without `vesselId`, of all ships. */
export const oilNameOptions = optionList(oilTankGetOilInfos, {
  text: 'oilNameAndMark',
  value: 'oilNameId',
  // Both null and undefined become an empty vesselId, while compId is passed on as given: ('C1',
  // null) gives compId C1 and vesselId '', and ('C1', 'V2') keeps V2.
  params: (compId?: string, vesselId?: string | null) => ({ compId, vesselId: vesselId ?? '' }),
})

/** The response is an array with the sections at the indexes 1, 2 and 3. */
export const oilFuelDeliveryNotePage = readsTuple('/oilFuelDeliveryNote/query/page')
export const oilFuelDeliveryNoteGetYearList = reads('/oilFuelDeliveryNote/query/getYearList')
export const oilFuelDeliveryNoteYearOptions = optionList(oilFuelDeliveryNoteGetYearList, {
  ...year,
  first: 'operation.allYear',
  params: ofAllShips,
})

// Fuel on board and fuel burnt

export const oilNoonReportIosOilReportDetail = reads('/oilNoonReport/query/IosOilReportDetail')
export const oilNoonReportGetYearList = reads('/oilNoonReport/query/getYearList')
/**
 * Has the fields and parameters of the delivery note years, but sets no first entry and goes
 * through asyncOptionList.
 */
export const oilNoonReportYearOptions = asyncOptionList(oilNoonReportGetYearList, { ...year, params: ofAllShips })

export const oilFuelInventoryReportPage = reads('/oilFuelInventoryReport/query/page')
export const oilFuelInventoryReportGetIosOne = reads('/oilFuelInventoryReport/query/getIosOne')
export const oilFuelInventoryReportGetStatusList = reads('/oilFuelInventoryReport/query/getStatusList')
/** The server may send the options in the field of the year lists or in the fields of the status lists. */
export const oilFuelInventoryReportYearOptions = asyncOptionList(oilFuelInventoryReportGetStatusList, {
  // A row with oilYear 2024 gives 2024 as text and value; a row without it, with statusName Done
  // and statusFlag 3, gives Done and 3. Only null or undefined falls through, so an empty oilYear
  // would be kept.
  text: (row) => row.oilYear ?? row.statusName,
  // Must test the same field as text does; otherwise a label from one kind of row could be paired
  // with a value from the other.
  value: (row) => row.oilYear ?? row.statusFlag,
  params: ofAllShips,
})

export const oilVoyageConsumptionInfoGetPageByCondition = reads('/oilVoyageConsumptionInfo/query/getPageByCondition')
export const oilVoyageConsumptionInfoGetInfo = reads('/oilVoyageConsumptionInfo/query/getInfo')
export const oilVoyageConsumptionInfoGetIosOilDetail = reads('/oilVoyageConsumptionInfo/query/getIosOilDetail')
export const oilVoyageConsumptionInfoGetStatusList = reads('/oilVoyageConsumptionInfo/query/getStatusList')
/**
 * The label is in status here. In the energy efficiency management list further down, the same
 * field name holds the value, so the shared pair fits neither.
 */
export const oilVoyageConsumptionInfoStatusOptions = optionList(oilVoyageConsumptionInfoGetStatusList, {
  text: 'status',
  value: 'statusFlag',
})
export const oilVoyageConsumptionInfoGetOilMonth = reads('/oilVoyageConsumptionInfo/query/getOilMonth')
export const oilVoyageConsumptionInfoMonthOptions = optionList(oilVoyageConsumptionInfoGetOilMonth, {
  text: 'oilMonth',
  value: 'oilMonth',
  params: ofAllShips,
})
export const oilVoyageConsumptionStatisticGetOilInfo = reads('/oilVoyageConsumptionStatistic/query/getOilInfo')

export const oilAnnualStatisticsGetPage = reads('/oilAnnualStatistics/query/getPage')
export const oilAnnualStatisticsGetYearList = reads('/oilAnnualStatistics/query/getYearList')
export const oilAnnualStatisticsYearOptions = optionList(oilAnnualStatisticsGetYearList, {
  ...year,
  first: 'operation.allYear',
  params: ofAllShips,
})

// Energy efficiency

export const oilEfficiencyReportPage = reads('/oilEfficiencyReport/query/page')
export const oilEfficiencyReportOne = reads('oilEfficiencyReport/query/one')
export const oilEfficiencyReportGetStatusList = reads('/oilEfficiencyReport/query/getStatusList')
export const oilEfficiencyReportStatusOptions = optionList(oilEfficiencyReportGetStatusList, status)

export const oilMaritimeEnergyEfficiencyPage = reads('/oilMaritimeEnergyEfficiency/query/page')
export const oilMaritimeEnergyEfficiencyOne = reads('/oilMaritimeEnergyEfficiency/query/one')

export const oilEnergyEfficiencyManagementPage = reads('/oilEnergyEfficiencyManagement/query/page')
export const oilEnergyEfficiencyManagementGetIosOne = reads('/oilEnergyEfficiencyManagement/query/getIosOne')
export const oilEnergyEfficiencyManagementGetStatusList = reads('/oilEnergyEfficiencyManagement/query/getStatusList')
export const oilEnergyEfficiencyManagementStatusOptions = optionList(oilEnergyEfficiencyManagementGetStatusList, {
  text: 'statusName',
  value: 'status',
})

export const oilSelfAssessmentReportPage = reads('/oilSelfAssessmentReport/query/page')
export const oilSelfAssessmentReportOne = reads('/oilSelfAssessmentReport/query/one')
export const oilSelfAssessmentReportGetStatusList = reads('/oilSelfAssessmentReport/query/getStatusList')
export const oilSelfAssessmentReportStatusOptions = optionList(oilSelfAssessmentReportGetStatusList, status)
