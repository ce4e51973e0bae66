import { expect, test } from 'vitest'
import { readReport } from './report'
import { actionsFor } from './reportActions'
import { getReportReasonText, targetMeta } from './reportWords'

test.each([
  [{ status: 0 }, 'pending'],
  [{ status: 1 }, 'processed'],
  [{ status: 1, state: 2 }, 'rejected'],
  [{ status_type: 'Pending_review' }, 'pending'],
  [{ status_type: 'dismissed' }, 'rejected'],
  [{ status_type: 'done' }, 'processed'],
])('%j is %s', (row, status) => {
  expect(readReport(row, 'centre').status).toBe(status)
})

test.each([
  ['centre', { reason_code: 4, reason: 'abuse' }, 'Personal attack or harassment'],
  ['centre', { reason_code: 5, reason_text: 'Duplicate post' }, 'Duplicate post'],
  ['centre', { reason_code: 99, reason_text: 'Off topic' }, 'Other (Off topic)'],
  ['centre', { reason_code: 99, reason_text: 'その他' }, 'Other'],
  ['centre', { reason_code: 42, reason_text: 'Too loud' }, 'Too loud'],
  ['centre', { reason_code: 42 }, '--'],
  ['workbench', { reason: 'job', reason_text: 'No contract' }, 'False job offer'],
  ['workbench', { reason: 'constructor', reason_text: 'Too loud' }, 'Too loud'],
  ['workbench', {}, 'Other'],
] as const)('the %s names the reason of %j', (desk, row, text) => {
  expect(getReportReasonText(readReport(row, desk), desk)).toBe(text)
})

test('a comment leads to its post, and can not be limited', () => {
  const report = readReport({ target: { type: 'Comment', id: 55 }, post_id: 9, comment_images: ['a'] }, 'centre')
  expect(report).toMatchObject({ postId: '9', commentId: '55', targetImages: ['a'] })
  expect(targetMeta(report, 'centre')).toBe('Type: Comment | ID: 55 | Post ID: 9')
  expect(actionsFor(report, 'centre')).toEqual(['mute', 'warn', 'delete', 'reject'])
})

test('a target without a type is a post in the workbench alone', () => {
  expect(readReport({ target_id: 7 }, 'workbench').postId).toBe('7')
  expect(targetMeta(readReport({ target_id: 7 }, 'centre'), 'centre')).toBe('Type: Content | ID: 7')
})
