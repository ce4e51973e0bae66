import { expect, test } from 'vitest'
import { readPostDetails } from '@/areas/forum/details/postDetails'
import { resolveEngagementStatusKey } from '@/areas/forum/engagement/engagementRules'
import { asPlainPost, textSurveyRules } from './plainPost'

const NOW = 1000
const activity = (row: object) => asPlainPost(readPostDetails({ id: 1, post_type: 'activity', ...row }))

test.each([
  [{ biz_status: 'open', signup_start_at: NOW + 1 }, 'ongoing', true],
  [{ biz_status: 'open', signup_end_at: NOW - 1 }, 'ongoing', true],
  [{ biz_status: 'open', is_full: 1, waitlist_enabled: 1 }, 'signup_closed', true],
  [{ biz_status: ' Finished ', is_full: 1 }, 'ended', false],
  [{}, '', true],
])('the status of %j is "%s", and it takes answers: %s', (row, status, isOpen) => {
  expect(resolveEngagementStatusKey(activity(row), NOW)).toBe(status)
  expect(textSurveyRules.isOpen?.(activity(row), NOW)).toBe(isOpen)
})

test.each([
  [{}, true],
  [{ top_time: 0 }, false],
])('%j counts as pinned: %s', (row, isTop) => expect(activity(row).isTop).toBe(isTop))

test('chosen options become a text', () => {
  const { questions } = activity({
    questions: [{ title: 'Days', question_type: 'multiple_choice', answer: ['Sat', 'Sun'] }],
  })
  expect(questions).toMatchObject([{ type: 'short_text', answer: 'Sat / Sun' }])
})
