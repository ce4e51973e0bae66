import { expect, test } from 'vitest'
import { centreDesk, readCentreReport } from './centreDesk'
import { targetLine } from './reportDesk'
import { readWorkbenchReport, workbenchDesk } from './workbenchDesk'

test.each([
  [{ status: 0 }, 'pending'],
  [{ status: 1 }, 'processed'],
  [{ status: 1, state: 2 }, 'rejected'],
  [{ status_type: 'Pending_review' }, 'pending'],
  [{ status_type: 'dismissed' }, 'rejected'],
  [{ status_type: 'done' }, 'processed'],
])('%j is %s', (row, status) => {
  expect(readCentreReport(row).status).toBe(status)
})

const atCentre = (row: object) => centreDesk.wordsOf(readCentreReport(row))
const atWorkbench = (row: object) => workbenchDesk.wordsOf(readWorkbenchReport(row))

test.each([
  [{ reason_code: 4, reason: 'abuse' }, 'Personal attack or harassment'],
  [{ reason_code: 5, reason_text: 'Duplicate post' }, 'Duplicate post'],
  [{ reason_code: 99, reason_text: 'Off topic' }, 'Other (Off topic)'],
  [{ reason_code: 99, reason_text: 'その他' }, 'Other'],
  [{ reason_code: 42, reason_text: 'Too loud' }, 'Too loud'],
  [{ reason_code: 42 }, '--'],
])('the centre names the reason of %j', (row, reason) => {
  expect(atCentre(row).reason).toBe(reason)
})

test.each([
  [{ reason: 'job', reason_text: 'No contract' }, 'False job offer'],
  [{ reason: 'constructor', reason_text: 'Too loud' }, 'Too loud'],
  [{}, 'Other'],
])('the workbench names the reason of %j', (row, reason) => {
  expect(atWorkbench(row).reason).toBe(reason)
})

test('a comment leads to its post, and can not be limited', () => {
  const report = readCentreReport({ target: { type: 'Comment', id: 55 }, post_id: 9, comment_images: ['a'] })
  expect(report).toMatchObject({ postId: '9', commentId: '55', targetImages: ['a'] })
  expect(targetLine(report, 'Comment')).toBe('Type: Comment | ID: 55 | Post ID: 9')
  expect(centreDesk.actionsFor(report)).toEqual(['mute', 'warn', 'delete', 'reject'])
  expect(readCentreReport({ target_type: 'comment', comment_images: ['a'] }).targetImages).toEqual(['a'])
})

test('a target without a type is a post in the workbench alone', () => {
  expect(readWorkbenchReport({ target_id: 7 }).postId).toBe('7')
  expect([atWorkbench({ target_id: 7 }).target, atCentre({ target_id: 7 }).target]).toEqual(['Post', 'Content'])
})
