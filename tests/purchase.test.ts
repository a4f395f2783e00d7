import { expect, test } from 'vitest'
import { enter, open, startAs, usePhones } from './phone'

usePhones()


test.each([
  ['sparePurchase/spareInquiryDetail?id=BX20', 'B'],
  ['materialPurchase/materialInquiryDetail?id=WX20', 'W'],
  ['naviPurchase/inquiryDetail?id=HX20', 'H'],
])('from the inquiry %s related bills lead to the statement, and the same way back', async (inquiry, letter) => {
  const page = await startAs('manager')
  const number = page.locator('.cell-group:visible dd').first()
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
  expect(await page.locator('.decision-buttons:visible').count()).toBe(0)
  await openRelated('结算单')
  await page.locator('.decision-buttons:visible').waitFor()
  await page.goBack()
  await shows('C')
  expect(await page.locator('.decision-buttons:visible').count()).toBe(0)
  await page.goBack()
  await shows('X')
})

test('the months hand their ship and year back to the years, but neither to a later visit nor to the next user', async () => {
  const page = await startAs('manager')
  const menus = () => page.locator('.van-dropdown-menu__item:visible').allInnerTexts()
  const present = [String(new Date().getFullYear()), '远洋明珠']
  const chosen = [String(new Date().getFullYear() - 1), '海鸿']

  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(present)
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
  expect(await menus()).toEqual(chosen)

  // Any other way than a step back leads to the present year.
  const openMonths = async () => {
    await page.locator('.record-card:visible').first().click()
    await page.locator('.figures-panel:visible').waitFor()
  }
  await openMonths()
  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(present)

  await openMonths()
  await open(page, '#/login')
  await enter(page, 'manager')
  await open(page, '#/purchase/purchasingStatisticsList')
  await expect.poll(menus).toEqual(present)
})
