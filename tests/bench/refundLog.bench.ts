import { signIn, topPage } from '../browser/app'
import { bench, record, timeTap } from './bench'
import { slowToPhone } from './phone'

bench('a refund log of 200 lines that nearly fit a pattern', async ({ page }) => {
  const content = `提交${'退款，物流状态：未着，退款原因：空包裹，退款金额：1元'.repeat(19)}`
  const data = Array.from({ length: 200 }, (_, id) => ({ id, name: 'Linh', createtime_text: '2026-01-05', content }))
  await page.route('**/refund/getRefundLog*', (route) => route.fulfill({ json: { code: 1, data } }))
  await signIn(page, '/pages/user/refund/details?id=50009')
  await slowToPhone(page)

  for (let run = 0; run < 4; run++) {
    const time = await timeTap(topPage(page).getByTestId('log'), '/pages/user/refund/log', '[data-test=step]')
    if (run) record('Open a refund log of 200 long lines', time, { aim: 500 })
    await page.goBack()
  }
})
