/*
 * Sends reports and feedback through the one report page, whose target type decides whether
 * reasons are offered. The first test loses a call at loading and another at sending, and goes on
 * from the same form each time. The bodies sent are compared with what was typed, picked or
 * tapped.
 */
import { expect, open, signIn, test, toast, topPage } from './app'
import { cameraPhoto, notAPhoto, photo, pickFiles } from './files'
import { bodiesTo } from './requests'
import { loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED/ })

test('a report with two pictures survives lost connections and is sent once', async ({ page }) => {
  await signIn(page)
  // Set before the page opens, so that the first load of the reasons fails and the button to load
  // again appears.
  await loseNextCall(page, '/bbs/report/reasons')
  await open(page, '/pages/forum/report?target_type=post&id=40900')
  const form = topPage(page, '/pages/forum/report')
  const send = form.getByRole('button', { name: '送信' })
  await form.getByRole('button', { name: '再読み込み' }).click()
  await form.getByText('その他').click()
  await send.click()
  await expect(form.getByRole('alert')).toHaveText('詳しい内容を入力してください')
  // The spaces at both ends are cut off before the text is sent.
  await form.getByRole('textbox').fill(' 同じ写真を別の人も使っています ')

  // The refused file takes up no place, so the count below is 2 of 4.
  await pickFiles(page, form.getByTestId('add-picture'), [notAPhoto])
  await expect(toast(page)).toContainText('画像形式に対応していません')
  await pickFiles(page, form.getByTestId('add-picture'), [photo(), await cameraPhoto(page)])
  await expect(form.getByTestId('add-picture')).toContainText('2/4', { timeout: 30_000 })

  await loseNextCall(page, '/bbs/report/submit')
  await send.click()
  await expect(toast(page)).toContainText('通信エラー')
  // Recording starts after the lost call, so the list has just what the double tap sends, and that
  // must be one report.
  const sent = bodiesTo(page, '/report/submit')
  await send.dblclick()
  await expect(toast(page)).toContainText('受け付けました')
  await expect(topPage(page, '/debug')).toBeVisible()
  const picture = expect.stringMatching(/^\/uploads\//)
  expect(sent).toEqual([
    {
      target_type: 'post',
      target_id: '40900',
      reason_code: 99,
      reason_text: '同じ写真を別の人も使っています',
      images: [picture, picture],
    },
  ])
})

test('a report through the feedback page names its reason', async ({ page }) => {
  await signIn(page, '/pages/user/feedback/feedback?target_type=comment&id=7')
  const sent = bodiesTo(page, '/report/submit')
  const form = topPage(page, '/pages/forum/report')
  await form.getByText('広告・スパム').click()
  await form.getByRole('button', { name: '送信' }).click()
  // No text is typed, so the label of the reason is sent in its place.
  await expect.poll(() => sent).toMatchObject([{ target_type: 'comment', target_id: '7', reason_text: '広告・スパム' }])
})

test('feedback goes with the facts of the device', async ({ page }) => {
  await signIn(page, '/pages/forum/report?target_type=feedback')
  await expect(topPage(page).getByRole('radio')).toHaveCount(0)
  await topPage(page).getByRole('textbox').fill('文字をもっと大きくしたい')
  // The wait begins before the tap, or the request could be gone before anyone looks.
  const request = page.waitForRequest('**/kobanest/Feedback/add')
  await topPage(page).getByRole('button', { name: '送信' }).click()
  expect((await request).postDataJSON()).toMatchObject({
    content: '文字をもっと大きくしたい',
    device: { platform: 'h5' },
  })
  await expect(toast(page)).toContainText('受け付けました')
})
