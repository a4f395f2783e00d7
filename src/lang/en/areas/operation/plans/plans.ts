/*
 * Holds the English labels for monthly plans, jet fuel allocation and voyage orders, including
 * ports, cargo and tank cleaning.
 */
import type zh from '../../../../zh/areas/operation/plans/plans'
import type { EnglishOf } from '../../../../keys'

/**
 * The keys expectedLoaded and expectedLloaded differ by one letter and share a text; reword them
 * together. The label needWashHold names the cleaning itself, while doYouNeedWash says that it is
 * required.
 */
export default {
  cw: {
    budgetSummary: {
      month: 'Month',
    },
  },
  operation: {
    monthlyPlanDetail: 'Monthly plan',
    monthlySchedule: 'Monthly schedule',
    configurationPlanDetail: 'Monthly allocation plan',
    jetFuelAllocationSchedule: 'Jet fuel allocation',
    voyageScheduleDetail: 'Voyage order',
    voyageMissionBookTask: 'Order No.',
    ownerCargo: 'Cargo owner',
    businessType: 'Type of business',
    needWashHold: 'Tank cleaning',
    doYouNeedWash: 'Tank cleaning required',
    loadingPortDock: 'Loading port and berth',
    portOfDischargeDock: 'Discharge port and berth',
    expectedLoaded: 'Expected loading date',
    expectedLloaded: 'Expected loading date',
    whetherMaterialOrderGenerated: 'Material order generated',
    dateIssue: 'Date issued',
    cargoInformationDescription: 'Cargo',
    quantityCargo: 'Quantity',
    notesSpecialMatters: 'Special instructions',
  },
} satisfies EnglishOf<typeof zh>
