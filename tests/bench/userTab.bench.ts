import { signIn, topPage } from '../browser/app'
import { bench, record, timeTap } from './bench'
import { slowTo4G, slowToPhone } from './phone'

bench('from a tap to the user’s tab', async ({ page }) => {
  await signIn(page, '/pages/user')
  await slowTo4G(page)
  await slowToPhone(page)
  for (let run = 0; run < 5; run++) {
    await topPage(page).locator('[data-test=tab-discover]').tap()
    const tab = topPage(page, '/pages/forum/v2/home').locator('[data-test=tab-user]')
    record('Open the user’s tab', await timeTap(tab, '/pages/user', '[data-test=profile]'), { aim: 100 })
  }
})
