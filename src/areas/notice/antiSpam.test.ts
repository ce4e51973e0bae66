/*
 * Tests the way from a server refusal to the countdown under an input: finding the scope, choosing
 * the message, formatting the time and showing the hint. The limits live in a map of the module
 * that isn't emptied between tests, so the hint test uses a user and scope that no earlier test
 * has stored.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { h, nextTick, ref } from 'vue'
import { currentLang } from '@/i18n/catalog'
import { useUserStore } from '@/stores/user'
import { mountInPage } from '../../../tests/mountInPage'
import { antiSpamCountdown, antiSpamMessage, antiSpamScope, captureAntiSpam, refusedAsSpam } from './antiSpam'
import AntiSpamHint from './components/AntiSpamHint.vue'

/**
 * `code` is the number 0; a later test shows that the string '0' isn't accepted.
 */
const refusal = (reason: string, retry_after?: unknown) => ({ code: 0, data: { anti_spam: true, reason, retry_after } })

// The frozen clock gives capture and countdown the same present, so the expected times are exact.
beforeEach(() => {
  currentLang.value = 'ja-JP'
  vi.useFakeTimers({ now: 1_800_000_000_000 })
})
afterEach(() => {
  vi.useRealTimers()
})

// The query is cut off and case ignored before matching. A chat without a recipient falls back to
// 0.
test.each([
  ['/bbs/comment/submit', {}, 'comment'],
  ['/bbs/news_comment/submit?id=3', {}, 'comment'],
  ['/bbs/post/updateOwn?from=list', {}, 'post'],
  ['/kobanest/chat/send', { to_id: '25' }, 'chat:25'],
  ['/kobanest/chat/send', undefined, 'chat:0'],
  ['/bbs/comment/list', {}, ''],
])('%s with %j concerns the input "%s"', (url, data, scope) => {
  expect(antiSpamScope(url, data)).toBe(scope)
})

test.each([
  ['duplicate_post', '同じ内容を繰り返し送信しています'],
  ['account_locked', '現在、発言が制限されています'],
  ['', 'しばらくしてからお試しください'],
])('the reason "%s" reads %s', (reason, message) => {
  expect(antiSpamMessage(reason)).toBe(message)
})

// Parts of a second round up, so 1.5 gives 2. Hours appear from 3600 on, unpadded.
test.each([
  [1.5, '00:02'],
  [300, '05:00'],
  [3599, '59:59'],
  ['3600', '1:00:00'],
])('a wait of %s s starts at %s', (seconds, time) => {
  const limit = captureAntiSpam(refusal('duplicate_post', seconds), 'post', 7)
  expect(antiSpamCountdown(limit)).toBe(`同じ内容を繰り返し送信しています · ${time} 後に再試行できます`)
})

test('only refusals of a signed-in user to an input make a limit', () => {
  expect(captureAntiSpam(refusal('x', 5), 'post', 0)).toBeNull()
  expect(captureAntiSpam(refusal('x', 5), '', 7)).toBeNull()
  expect(captureAntiSpam({ ...refusal('x', 5), code: '0' }, 'post', 7)).toBeNull()
  // A negative wait counts as 0: a limit is returned, but it has already run out.
  expect(antiSpamCountdown(captureAntiSpam(refusal('x', -5), 'post', 7))).toBe('')
})

test('the hint counts down for the refused user and input, then leaves', async () => {
  const user = useUserStore()
  Object.assign(user, { id: 8, token: 'a', isLogin: true })
  const scope = ref('chat:12')
  // Mounted before the refusal, so the hint has to pick up a limit that arrives later.
  const hint = await mountInPage(() => h(AntiSpamHint, { scope: scope.value }))
  expect(hint.text()).toBe('')

  const message = refusedAsSpam('/kobanest/chat/send', { to_id: 12 }, 8, refusal('awaiting_reply', 65))
  expect(message).toBe('相手の返信後にメッセージを続けられます')
  // Without a waiting time, the earlier limit stays in force.
  refusedAsSpam('/kobanest/chat/send', { to_id: 12 }, 8, refusal('peer_blocked'))
  // 65 seconds less 5 leaves 60, shown as 01:00.
  await vi.advanceTimersByTimeAsync(5000)
  expect(hint.text()).toContain('返信後にメッセージを続けられます · 01:00')

  scope.value = 'chat:13'
  await nextTick()
  expect(hint.text()).toBe('')
  scope.value = 'chat:12'
  // The scope matches again but the user doesn't, and limits are kept per user.
  user.id = 9
  await nextTick()
  expect(hint.text()).toBe('')
  user.id = 8
  await nextTick()
  expect(hint.text()).toContain('01:00')

  await vi.advanceTimersByTimeAsync(60_000)
  expect(hint.text()).toBe('')
  // A hint whose time is up must leave no timer running.
  expect(vi.getTimerCount()).toBe(0)
})
