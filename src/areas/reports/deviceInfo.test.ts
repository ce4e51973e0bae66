import { expect, it } from 'vitest'
import { buildFeedbackDeviceInfo } from './deviceInfo'

it.each([
  ['android', 'Mozilla/5.0 (Linux; wv) Version/4.0 Chrome/120.0', 'android', 'Android System WebView', '4.0'],
  ['ios', 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_2 like Mac OS X)', 'ios', 'WKWebView', '17.2'],
  ['', 'Chrome/120.0 Safari/537.36 Edg/119.1', 'h5', 'Edge', '119.1'],
  ['', 'Version/17.1 Mobile/15E148 Safari/604.1', 'h5', 'Safari', '17.1'],
  ['', 'Lynx/2.8', 'h5', 'Other browser', ''],
  ['', '', '', '', ''],
])('on %j, %j is named', (runsOn, userAgent, platform, browserName, browserVersion) => {
  expect(buildFeedbackDeviceInfo({}, { platform: runsOn }, { userAgent })).toMatchObject({
    platform,
    browserName,
    browserVersion,
  })
})

it('cuts long facts and sends missing ones as empty texts', () => {
  const facts = buildFeedbackDeviceInfo({ model: ` ${'x'.repeat(150)}` }, { platform: 'android' })
  expect(facts).toMatchObject({ model: 'x'.repeat(100), brand: '', osName: 'Android' })
})
