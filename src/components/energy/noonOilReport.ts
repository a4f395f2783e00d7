/*
 * Shows a table of noon fuel stock, chosen by ship and year, with a panel for each oil and day.
 * The request is made to look like a first page and then like a list without further pages, so
 * that it fits what the table fetches. Inside a panel, twelve fields form the grid of months and
 * the remark follows below. `open: Infinity` sets no upper limit for the open panels.
 */
import type { Data } from '@/api/call'
import { oilNoonReportIosOilReportDetail, oilNoonReportYearOptions } from '@/api/energy'
import { shipOptionsWithoutAll } from '@/api/shared'
import { language, t } from '@/lang'
import { figuresTable } from '@/shared/figures/figuresTable'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { asyncMenu } from '@/shared/lists/asyncFilters'
import { cells, grid } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'

/** A ship's fuel at noon. Each panel shows one oil on one day of the month, for all twelve months. */
export const noonOilReport = figuresTable({
  title: 'energy.NoonOilReport',
  fetchPage: unpaged(asFirstPage(oilNoonReportIosOilReportDetail, { currentPage: 1 })),
  filters: [
    asyncMenu('vesselId', async () => shipOptionsWithoutAll()),
    asyncMenu('oilYear', oilNoonReportYearOptions),
  ],
  panels: [
    {
      // A function, so that the language is read when the title is built and not once when the
      // module loads.
      title: ({ oilDay }: Data) => {
        // `||` also puts the placeholder in for an empty string or a 0, not just for a missing
        // day.
        const day = oilDay || emptyTxt
        // The word order depends on the language: for day 5, English puts the label first, then a
        // space and 5, while other languages put 5 directly before the label.
        return language() === 'en' ? `${t('energy.NoDate')} ${day}` : `${day}${t('energy.NoDate')}`
      },
      aside: 'oilName',
      sections: [
        grid([
          ['energy.January', 'oilStockMonthOne'],
          ['energy.February', 'oilStockMonthTwo'],
          ['energy.March', 'oilStockMonthThree'],
          ['energy.April', 'oilStockMonthFour'],
          ['energy.May', 'oilStockMonthFive'],
          ['energy.June', 'oilStockMonthSix'],
          ['energy.July', 'oilStockMonthSeven'],
          ['energy.August', 'oilStockMonthEight'],
          ['energy.September', 'oilStockMonthNine'],
          ['energy.October', 'oilStockMonthTen'],
          ['energy.November', 'oilStockMonthEleven'],
          ['energy.December', 'oilStockMonthTwelve'],
        ]),
        cells([['cg.sparePurchase.remark', 'recordMemo']]),
      ],
    },
  ],
  open: Infinity,
})
