import type zh from '../../../../zh/areas/operation/plans/plans'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    monthlySchedule: 'Monthly schedule',
    jetFuelAllocationSchedule: 'Jet fuel allocation',
    voyageScheduleDetail: 'Voyage order',
    voyageMissionBookTask: 'Order No.',
    needWashHold: 'Tank cleaning',
    doYouNeedWash: 'Tank cleaning required',
    loadingPortDock: 'Loading port and berth',
    portOfDischargeDock: 'Discharge port and berth',
    expectedLoaded: 'Expected loading date',
    whetherMaterialOrderGenerated: 'Material order generated',
    dateIssue: 'Date issued',
    cargoInformationDescription: 'Cargo',
    quantityCargo: 'Quantity',
    notesSpecialMatters: 'Special instructions',
  },
} satisfies EnglishOf<typeof zh>
