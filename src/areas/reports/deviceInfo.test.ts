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

it.each([
  ['Mozilla/5.0 (Linux; Android 14; SM-S918B Build/UP1A) Chrome/120.0', ['Android', '14', 'SM-S918B']],
  ['Mozilla/5.0 (Linux; Android 10; K) Chrome/120.0 Mobile', ['Android', '10', '']],
  ['Mozilla/5.0 (Android 13; Mobile; rv:120.0) Firefox/120.0', ['Android', '13', '']],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_2 like Mac OS X) Version/17.2 Safari', ['iOS', '17.2', 'iPhone']],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/120.0', ['Windows', '10.0', '']],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.2 Safari', ['macOS', '10.15.7', '']],
])('%s tells of the phone', (userAgent, expected) => {
  const { osName, osVersion, model } = buildFeedbackDeviceInfo({}, {}, { userAgent })
  expect([osName, osVersion, model]).toEqual(expected)
})

it('cuts long facts and sends missing ones as empty texts', () => {
  const facts = buildFeedbackDeviceInfo({ model: ` ${'x'.repeat(150)}` }, { platform: 'android' })
  expect(facts).toMatchObject({ model: 'x'.repeat(100), brand: '', osName: 'Android' })
})
