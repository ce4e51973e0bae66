/*
 * Times taps that lead to other pages, in four rounds that start and end on the home page. Loading
 * and prefetching happen at full speed; network and processor are slowed only then.
 */
import { expect } from '@playwright/test'
import { topPage } from '../browser/app'
import { FIRST_CARD } from '../browser/firstScreen'
import { bench, record, timeTap } from './bench'
import { slowTo4G, slowToPhone } from './phone'

bench('from a tap to the page', async ({ page }) => {
  await page.goto('/')
  await expect(page.locator(FIRST_CARD).first()).toBeVisible()
  // Time to read, and for the app to prefetch.
  await page.waitForTimeout(4000)
  await slowTo4G(page)
  await slowToPhone(page)

  for (let run = 0; run < 4; run++) {
    const open = async (name: string, button: string, route: string, content = 'main') => {
      const time = await timeTap(topPage(page).locator(button).first(), route, content)
      // The first round has rows of its own without an aim, so that it doesn't enter the median of
      // the other three.
      if (run) record(`Open ${name}`, time, { aim: 100 })
      else record(`Open ${name}, the first time`, time)
    }
    await open('the search', '[data-test=search]', '/pages/forum/v2/search')
    await page.goBack()
    await open('the post list', '[data-test=feed] .k-head__link', '/pages/forum/v2/postList')
    // The author is tapped in the post list, which is therefore still open here.
    await open("a user's homepage", 'button.author', '/pages/forum/v2/homepage')
    await page.goBack()
    // The list must be back before the next step back leaves it.
    await expect(topPage(page, '/pages/forum/v2/postList')).toBeVisible()
    await page.goBack()
    await open('the forum tab', '[data-test=tab-discover]', '/pages/forum/v2/home')
    await open('the home tab', '[data-test=tab-index]', '/pages/index', '.home')
  }
})
