import { operationMonthlyStatisticsGetPage } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** What each voyage carried, lost on the way and earned. */
export const monthlyStatisticsList = figuresTable({
  title: 'operation.monthlyStatistics',
  page: operationMonthlyStatisticsGetPage,
  query: { statusFlagArr: '1' },
  filters: voyageFilters,
  panels: [
    {
      title: ['word.ship', asSent('vesselName')],
      // A ship has a panel for each voyage.
      aside: 'voyageNum',
      sections: [
        grid(
          [
            ['word.voyage', 'voyageNum'],
            ['operation.rawData03', 'settlementMonth'],
            ['operation.rawData04', 'actualMonth'],
            ['operation.rawData06', 'startPort'],
            ['word.loadingPort', 'loadingPort'],
            ['word.dischargePort', 'unloadingPort'],
            ['operation.monthly07', 'voyageStartDate'],
            ['operation.monthly08', 'oilFillingDate'],
            ['operation.monthly09', 'voyageEndDate'],
            ['word.businessType', 'businessType'],
            ['operation.monthly11', 'cargosType'],
            ['operation.BusinessAnalysis11', 'originalHairVolume'],
            ['operation.monthly13', 'shipVolumeAfter'],
            ['operation.monthly14', 'shipVolumeBefore'],
            ['operation.monthly15', 'actualYield'],
            ['operation.monthly16', 'poorCargo'],
            ['operation.monthly17', 'cargoMarginRatePoor'],
            ['operation.BusinessAnalysis14', 'boatBoardPoorCargo'],
            ['operation.monthly19', 'cargoMarginRateBoatBoard'],
            ['operation.monthly20', 'poorUnloadingCargo'],
            ['operation.monthly21', 'cargoMarginRatePoorUnloading'],
            ['operation.monthly22', 'totalError'],
            ['operation.monthly23', 'cargoMarginRateTotalError'],
          ],
          { columns: 3 },
        ),
        grid(
          [
            ['operation.monthly25', asSent('noLoad')],
            ['operation.monthly26', asSent('cargo')],
            ['word.total', asSent('totalMileage')],
          ],
          { heading: 'operation.monthly24', columns: 3 },
        ),
        grid(
          [
            ['operation.monthly28', 'thousandTurnover'],
            ['operation.monthly29', 'tenThousandTurnover'],
            ['operation.freightRate', 'freightRate'],
            ['operation.monthly31', 'shippingFeeWithoutTax'],
            ['operation.monthly32', 'disbursementFee'],
            ['word.demurrage', 'demurrage'],
            ['operation.monthly34', 'excessLoss'],
            ['operation.monthly35', 'otherAdjustments'],
            ['operation.monthly36', 'shippingIncomeWithoutTax'],
            ['word.total', 'totalIncomeWithoutTax'],
            ['operation.monthly38', 'settlementStatus'],
            ['operation.monthly39', 'operationStatus'],
          ],
          { columns: 3 },
        ),
        grid([['operation.monthly40', 'consignor']], { columns: 1 }),
      ],
    },
  ],
})
