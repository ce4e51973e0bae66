// Plays the phone's shell in a browser, as far as ads, their measurement and the way to other apps go. `/?shell=android`
// and `/?shell=ios` turn it on for the tab, `/?shell=off` turns it off. The console lists its calls; `pretendShell.calls`
// has them all.

;(() => {
  // What shows in a frame may be anybody's.
  if (self !== top) return
  const asked = new URLSearchParams(location.search).get('shell')
  if (asked !== null) sessionStorage.setItem('pretend-shell:os', asked)
  const os = sessionStorage.getItem('pretend-shell:os')
  if (os !== 'android' && os !== 'ios') return

  const BANNER_HEIGHT = 60
  const LOADING_TIME = 1000
  const FREQUENT = ['isAvailable', 'getState', 'setInlineBannerFrame']

  /** 1 granted, 0 declined, -1 undecided. */
  function consent(name, atFirst) {
    const key = `pretend-shell:${os}:${name}`
    return {
      get: () => Number(sessionStorage.getItem(key) ?? atFirst),
      set(granted) {
        sessionStorage.setItem(key, granted ? '1' : '0')
        return true
      },
    }
  }
  const measurement = consent('measurement', -1)
  const statistics = os === 'ios' ? consent('statistics', 1) : measurement

  /** Like a native view, it lies above all of the page. */
  function view(name, text) {
    const box = Object.assign(document.createElement('div'), { textContent: text })
    box.dataset.test = name
    box.style.cssText = `position: fixed; z-index: 2147483647; display: grid; place-items: center; pointer-events: none;
      background: #d4d4d4; color: #333; font: 14px system-ui`
    return box
  }

  /** In place of a screen of the phone's own. */
  function pretendScreen(name) {
    const note = view('pretend-screen', `The phone opens ${name}.`)
    Object.assign(note.style, { inset: '0 0 auto', height: '44px' })
    document.body.append(note)
    setTimeout(() => note.remove(), 2500)
  }

  const banner = view('test-banner', 'Test banner')
  let showing

  function replaceBanner(token) {
    banner.remove()
    showing = token && { token, loadedAt: performance.now() + LOADING_TIME }
  }

  function placeBanner(json) {
    const { token, x, y, width, height, visible } = JSON.parse(json)
    if (token !== showing?.token) return
    Object.assign(banner.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` })
    if (!visible) banner.remove()
    else if (!banner.isConnected) document.body.append(banner)
  }

  function bannerState() {
    const status = !showing ? 'idle' : performance.now() < showing.loadedAt ? 'loading' : 'loaded'
    return JSON.stringify({ available: true, status, height: BANNER_HEIGHT, privacyOptionsRequired: true })
  }

  const yes = () => true
  const plugins = {
    app: {
      openSettings: () => pretendScreen('its settings'),
      // Another app is another tab. The way back is the tab of this one.
      openUrl: ({ url }) => void window.open(url),
    },
    KobanestAdMobBridge: {
      isAvailable: yes,
      supportsInlineBanner: yes,
      getState: bannerState,
      showInlineBanner: replaceBanner,
      setInlineBannerFrame: placeBanner,
      hideBanner: () => replaceBanner(),
      showPrivacyOptions: () => pretendScreen("the ad network's privacy form"),
    },
    KobanestAdMeasurementBridge: {
      getConsentVersion: () => 3,
      getConsent: measurement.get,
      setConsent: measurement.set,
      activate: yes,
      pause: yes,
      ...(os === 'ios' && { requestSystemConsent: () => measurement.set(true) }),
    },
    KobanestGoogleBridge: {
      getConsent: statistics.get,
      completeRegistrationForAccount: yes,
      ...(os === 'ios' && { getAnalyticsConsentVersion: () => 1, setConsent: statistics.set }),
    },
    KobanestMetaBridge: {
      completeRegistrationForAccount: yes,
      ...(os === 'ios' ? { isTrackingAuthorized: () => measurement.get() === 1 } : { getConsent: measurement.get }),
    },
  }

  const calls = []
  window.pretendShell = { calls }
  window.kobanestSystem = { os }
  window.kobanestShell = {
    has: (plugin, operation) => !!plugins[plugin]?.[operation],
    async call(plugin, operation, argument) {
      const call = `${plugin}.${operation}(${argument ?? ''})`
      calls.push(call)
      if (!FREQUENT.includes(operation)) console.info('[shell]', call)
      return plugins[plugin][operation](argument)
    },
    on: () => () => {},
  }
})()
