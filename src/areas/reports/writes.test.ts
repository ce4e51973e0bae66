import { expect } from 'vitest'
import { testWrites } from '../../../tests/writes'
import { sendFeedback, sendReport } from './api'

const report = { target_type: 'post', target_id: '7', reason_code: 99, reason_text: 'Spam', images: ['/a.jpg'] }

testWrites([
  [() => sendReport(report), 'POST /bbs/report/submit', report],
  [
    () => sendFeedback('Nice', ['/a.jpg']),
    'POST /kobanest/Feedback/add',
    { content: 'Nice', images: ['/a.jpg'], device: expect.objectContaining({ appVersion: expect.any(String) }) },
  ],
])
