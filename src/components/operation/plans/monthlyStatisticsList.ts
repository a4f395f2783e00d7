import { operationMonthlyStatisticsGetPage } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** The cargo, the cargo losses and the income of each voyage. */
export const monthlyStatisticsList = figuresTable({
  title: 'operation.monthlyStatistics',
  fetchPage: operationMonthlyStatisticsGetPage,
  query: { statusFlagArr: '1' },
  filters: voyageFilters,
  panels: [
    {
      title: ['settlementManagement.NameOfVessel', raw('vesselName')],
      // A ship has a panel for each voyage.
      aside: 'voyageNum',
      sections: [
        grid(
          [
            ['operation.monthly01', 'voyageNum'],
            ['operation.monthly02', 'settlementMonth'],
            ['operation.monthly03', 'actualMonth'],
            ['operation.monthly04', 'startPort'],
            ['operation.monthly05', 'loadingPort'],
            ['operation.monthly06', 'unloadingPort'],
            ['operation.monthly07', 'voyageStartDate'],
            ['operation.monthly08', 'oilFillingDate'],
            ['operation.monthly09', 'voyageEndDate'],
            ['operation.monthly10', 'businessType'],
            ['operation.monthly11', 'cargosType'],
            ['operation.monthly12', 'originalHairVolume'],
            ['operation.monthly13', 'shipVolumeAfter'],
            ['operation.monthly14', 'shipVolumeBefore'],
            ['operation.monthly15', 'actualYield'],
            ['operation.monthly16', 'poorCargo'],
            ['operation.monthly17', 'cargoMarginRatePoor'],
            ['operation.monthly18', 'boatBoardPoorCargo'],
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
            ['operation.monthly25', raw('noLoad')],
            ['operation.monthly26', raw('cargo')],
            ['operation.monthly37', raw('totalMileage')],
          ],
          { heading: 'operation.monthly24', columns: 3 },
        ),
        grid(
          [
            ['operation.monthly28', 'thousandTurnover'],
            ['operation.monthly29', 'tenThousandTurnover'],
            ['operation.monthly30', 'freightRate'],
            ['operation.monthly31', 'shippingFeeWithoutTax'],
            ['operation.monthly32', 'disbursementFee'],
            ['operation.monthly33', 'demurrage'],
            ['operation.monthly34', 'excessLoss'],
            ['operation.monthly35', 'otherAdjustments'],
            ['operation.monthly36', 'shippingIncomeWithoutTax'],
            ['operation.monthly37', 'totalIncomeWithoutTax'],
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
