/*
 * Follows links between purchase records and filters of the purchase statistics, with the
 * browser's back button in between. The first test recognises each bill by the start of its
 * number, for three kinds of purchase. The second chooses a year and a ship on the screen with the
 * months, and checks how long this choice lasts. Both look at visible elements only, because
 * screens left behind may stay in the document.
 */
import { expect, test } from 'vitest'
import { logIn, open, startAs, usePhones } from './phone'

usePhones()

test.each([
  ['sparePurchase/spareInquiryDetail?id=BX20', 'B'],
  ['materialPurchase/materialInquiryDetail?id=WX20', 'W'],
  ['naviPurchase/inquiryDetail?id=HX20', 'H'],
])('related bills lead from the inquiry %s to the statement, and going back shows each one again', async (inquiry, letter) => {
  const page = await startAs('manager')
  const number = page.locator('.cell-group:visible dd').first()
  // For the letter "B" and the bill "X", the number must start with "BX-".
  const shows = (bill: string) => expect.poll(() => number.innerText()).toMatch(new RegExp(`^${letter}${bill}-`))
  const openRelated = async (kind: string) => {
    await page.locator('.associated-no:visible').click()
    await page.locator('.van-popup:visible .van-cell', { hasText: kind }).first().click()
  }

  await open(page, `#/purchase/${inquiry}`)
  await shows('X')
  await openRelated('申请单')
  await shows('S')
  await page.goBack()
  await shows('X')
  await openRelated('采购单')
  await shows('C')
  // The order is opened from another bill here and offers no decision, unlike the statement that
  // follows.
  expect(await page.locator('.decision-buttons:visible').count()).toBe(0)
  await openRelated('结算单')
  await page.locator('.decision-buttons:visible').waitFor()
  await page.goBack()
  // Waits for the order's number first; otherwise the count below could be taken while the
  // statement is still shown.
  await shows('C')
  expect(await page.locator('.decision-buttons:visible').count()).toBe(0)
  await page.goBack()
  await shows('X')
})

test('a ship and year chosen for the months apply to the years after going back, but not to later visits', async () => {
  const page = await startAs('manager')
  const menus = () => page.locator('.van-dropdown-menu__item:visible').allInnerTexts()
  // The order is that of the menus: the year first, then the ship.
  const current = [String(new Date().getFullYear()), '远洋明珠']
  const chosen = [String(new Date().getFullYear() - 1), '海鸿']

  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(current)
  await page.locator('.record-card:visible').first().click()
  await page.locator('.figures-panel:visible').waitFor()
  await page.locator('.van-dropdown-menu__item:visible').nth(1).click()
  await page.locator('.van-dropdown-item__option:visible', { hasText: chosen[1] }).click()
  await page.locator('.van-dropdown-menu__item:visible').first().click()
  await page.locator('.van-picker-column:visible').getByText(chosen[0]!).click()
  await page.locator('.van-picker__confirm:visible').click()
  await expect.poll(menus).toEqual(chosen)
  await page.goBack()
  await page.locator('.record-card:visible').first().waitFor()
  // Read once instead of polled: the choice must be there as soon as the cards are, not after a
  // correction.
  expect(await menus()).toEqual(chosen)

  // If the years are opened in any other way, they show the current year.
  const openMonths = async () => {
    await page.locator('.record-card:visible').first().click()
    await page.locator('.figures-panel:visible').waitFor()
  }
  await openMonths()
  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(current)

  await openMonths()
  // A new hash doesn't reload the page, so a choice held in memory would outlast this login unless
  // the application drops it.
  await open(page, '#/login')
  await logIn(page, 'manager')
  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(current)
})
