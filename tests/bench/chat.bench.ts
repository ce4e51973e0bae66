/*
 * Measures a chat under two loads: a long history to which one message is added, and a burst of
 * 300 messages that arrive while the page is open. Both sign in, wait for the messages and only
 * then slow the processor, so that the preparation runs at full speed.
 */
import { expect } from '@playwright/test'
import { signIn, topPage } from '../browser/app'
import { dev } from '../browser/standIn'
import { bench, blockedTime, record } from './bench'
import { slowToPhone } from './phone'

const EMMA = 1048316

bench('a conversation of 2,000 messages', async ({ page }) => {
  // The conversation must hold two messages besides these 1,998 to reach the 2,000 awaited below.
  await dev(page, '/dev/message', { from: 'emma', count: 1998 })
  await signIn(page, `/pages/notice/chat?id=${EMMA}`)
  const scroller = topPage(page).getByTestId('messages')
  const loadOlder = () =>
    scroller.evaluate((box) => {
      // Older messages lie at negative offsets, with the newest at 0. The browser stops at the
      // oldest one loaded, and each poll repeats the jump until all are there.
      box.scrollTop = -1e9
      return box.querySelectorAll('[data-test=message]').length
    })
  await expect.poll(loadOlder, { intervals: [20], timeout: 150_000 }).toBe(2000)
  await scroller.evaluate((box) => box.scrollTo(0, 0))
  await slowToPhone(page)

  const field = topPage(page).getByRole('textbox')
  for (let run = 0; run < 7; run++) {
    await field.fill(`Message ${run}`)
    await page.waitForTimeout(700)
    // From the key to the end of the frame that shows the message.
    const time = await field.evaluate(async (field) => {
      // The key then goes down inside a frame's callback, and the timeout below fires after that
      // frame's layout.
      await new Promise(requestAnimationFrame)
      const start = performance.now()
      field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }))
      await new Promise((drawn) => setTimeout(drawn))
      return performance.now() - start
    })
    record('2,000 messages: add one', time, { aim: 50 })
  }
})

bench('300 live messages', async ({ page }) => {
  await signIn(page, `/pages/notice/chat?id=${EMMA}`)
  const messages = topPage(page).getByTestId('message')
  await expect(messages.first()).toBeVisible()
  await slowToPhone(page)
  // Counted before the burst, since its end is recognised by the total alone.
  const last = (await messages.count()) + 300
  const calls: string[] = []
  page.on('request', (request) => calls.push(request.url()))
  const time = await blockedTime(page, async () => {
    await dev(page, '/dev/message', { from: 'emma', count: 300 })
    await expect(messages).toHaveCount(last)
  })
  record('300 live messages: page blocked', time, { aim: 1000 })
  record('300 live messages: calls', calls.length, { unit: '', aim: 30 })
})
