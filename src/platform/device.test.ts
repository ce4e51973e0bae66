import { expect, it, vi } from 'vitest'
import { fakeShell } from '../../tests/fakeShell'
import { isInsideOtherApp } from './device'

const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko)'
const IPAD = IPHONE.replace('iPhone; CPU iPhone', 'iPad; CPU')
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko)'
const ANDROID = 'Mozilla/5.0 (Linux; Android 10; K) AppleWebKit/537.36 (KHTML, like Gecko)'
const WEB_VIEW =
  'Mozilla/5.0 (Linux; Android 14; SM-A546E Build/UP1A.231005.007; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/138.0.7204.63 Mobile Safari/537.36'

const runIn = (userAgent: string, standalone?: boolean) => vi.stubGlobal('navigator', { userAgent, standalone })

it.each([
  ['Safari on an iPhone', `${IPHONE} Version/18.5 Mobile/15E148 Safari/604.1`],
  ['Safari on an iPad', `${MAC} Version/18.5 Safari/605.1.15`],
  ['Safari on an iPad that asks for phone pages', `${IPAD} Version/18.5 Mobile/15E148 Safari/604.1`],
  ['Chrome on an iPhone', `${IPHONE} CriOS/138.0.7204.53 Mobile/15E148 Safari/604.1`],
  ['Firefox on an iPhone', `${IPHONE} FxiOS/140.0 Mobile/15E148 Safari/605.1.15`],
  ['Edge on an iPhone', `${IPHONE} Version/18.0 EdgiOS/138.0.3351.65 Mobile/15E148 Safari/605.1.15`],
  ['Chrome on Android', `${ANDROID} Chrome/138.0.0.0 Mobile Safari/537.36`],
  ["Samsung's browser", `${ANDROID} SamsungBrowser/28.0 Chrome/130.0.0.0 Mobile Safari/537.36`],
  ['Firefox on Android', 'Mozilla/5.0 (Android 15; Mobile; rv:140.0) Gecko/140.0 Firefox/140.0'],
  [
    'Chrome on a computer',
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/138.0.0.0 Safari/537.36',
  ],
])('%s is no browser inside another app', (_, userAgent) => {
  runIn(userAgent)
  expect(isInsideOtherApp()).toBe(false)
})

it.each([
  ['LINE', `${IPHONE} Mobile/15E148 Safari Line/15.9.0`],
  ['LINE', `${WEB_VIEW} Line/15.9.0/IAB`],
  ['WeChat', `${IPHONE} Mobile/15E148 MicroMessenger/8.0.60(0x18003c2f) NetType/WIFI Language/zh_CN`],
  ['WeChat', `${WEB_VIEW} XWEB/1380143 MMWEBSDK/20250503 MicroMessenger/8.0.61.2880(0x28003D36) WeChat/arm64`],
  ['KakaoTalk', `${IPHONE} Mobile/15E148 KAKAOTALK/25.5.0 (INAPP)`],
  ['KakaoTalk', `${WEB_VIEW};KAKAOTALK 2410550`],
  ['Zalo', `${IPHONE} Mobile/15E148 Zalo iOS/655 ZaloTheme/light ZaloLanguage/vn`],
  ['Zalo', `${WEB_VIEW} Zalo android/12100733 ZaloTheme/light ZaloLanguage/vi`],
  ['Facebook', `${IPHONE} Mobile/15E148 Safari/604.1 [FBAN/FBIOS;FBAV/521.0.0.38.97;FBDV/iPhone15,2]`],
  ['Messenger', `${WEB_VIEW.replace('; wv', '')} [FB_IAB/Orca-Android;FBAV/514.0.0.44.109;]`],
  ['Instagram', `${IPHONE} Mobile/15E148 Instagram 387.0.0.28.86 (iPhone15,2; iOS 18_5; en_US)`],
])('%s has a browser of its own: %s', (_, userAgent) => {
  runIn(userAgent)
  expect(isInsideOtherApp()).toBe(true)
})

it("neither the home screen's app nor the phone's own is another", () => {
  runIn(`${IPHONE} Mobile/15E148`, true)
  expect(isInsideOtherApp()).toBe(false)
  runIn(`${IPHONE} Mobile/15E148`)
  fakeShell({ os: 'ios' }, {})
  expect(isInsideOtherApp()).toBe(false)
  // Its frames don't know of it.
  vi.unstubAllGlobals()
  runIn(WEB_VIEW)
  vi.stubGlobal('parent', {})
  expect(isInsideOtherApp()).toBe(false)
})
