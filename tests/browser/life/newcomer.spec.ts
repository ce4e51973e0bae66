import { expect } from '../app'
import { photo, pickFiles } from '../files'
import { liveIn, test } from './life'

liveIn('desktop')

test('a newcomer is invited, checks in and hands in a document, which the administrator approves', async ({
  life,
  page,
}) => {
  const { on, say } = life
  await life.launch()
  const name = await life.register()
  await life.expectPoints(200)
  await life.toOwn('checkin')
  await life.expectFigure(on('pointsLabel'), 205)
  await life.expectPoints(205)

  await life.toOwn('verification')
  await pickFiles(page, on('residence_card'), [photo('front.png'), photo('back.png')])
  await expect(on('residence_card')).toContainText(say('審査中'))

  await test.step('the inviter has her reward, and nothing of the newcomer', async () => {
    await life.addAccount('linh')
    await life.expectPoints(1380)
    await life.toOwn('checkin')
    await life.expectFigure(on('pointsLabel'), 1385)
    await life.tap('verification')
    await expect(on('residence_card')).toBeVisible()
    await expect(on('residence_card')).not.toContainText(say('審査中'))
  })

  await life.addAccount('admin')
  await life.tap('management')
  const card = on('document').filter({ hasText: name })
  await expect(card.locator('img[src^="blob:"]')).toHaveCount(2)
  await life.tap(card.getByTestId('approve'))
  await life.agree()
  await expect(card).toHaveCount(0)

  await life.switchTo(name)
  await expect(on('verification').locator('.k-tag--ok')).toBeVisible()
  await expect(on('management')).toHaveCount(0)
  // The verification brings 300 more.
  await life.expectPoints(505)
})
