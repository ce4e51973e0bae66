// What the three pages share that lead a provider's answer back into the app. They show a provider's words as text only.

const SCHEME = 'lanternbrookia://'
const status = document.getElementById('loading')

/** The first value of that name; one with a broken escape counts as empty. */
export function getParam(text, key) {
  const found = new RegExp(`[?&]${key}=([^&]*)`).exec(text)
  try {
    return found ? decodeURIComponent(found[1].replaceAll('+', ' ')) : ''
  } catch {
    return ''
  }
}

export function query(fields) {
  return Object.entries(fields)
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')
}

export function showError(text) {
  const line = document.getElementById('err')
  line.textContent = text
  line.hidden = false
}

/** The answer ends here: the user goes back to the app by hand. */
export function fail(text) {
  status.hidden = true
  showError(text)
}

/**
 * Where the app runs in this browser, it has left a note of the attempt and left the tab for the provider: then it opens
 * here again, with the same address that would open the phone's app. True when it does.
 */
export function resumeInBrowser(address, state) {
  let attempt
  try {
    attempt = JSON.parse(localStorage.getItem('kobanest:oauth_attempt_state'))
  } catch {
    return false
  }
  if (!state || attempt?.state !== state) return false
  location.replace(`/?launch=${encodeURIComponent(SCHEME + address)}#${attempt.page}`)
  return true
}

/** A browser may keep a page from opening an app by itself, so there is a link as well. */
export function openApp(address, text, { failed = false, wait = 800, again = 0 } = {}) {
  status.textContent = text
  const link = document.createElement('a')
  link.href = SCHEME + address
  link.textContent = 'App に戻る'
  link.classList.toggle('failed', failed)
  status.after(link)
  location.href = link.href
  setTimeout(() => {
    status.textContent = '自動で戻らない場合は、上のボタンをタップしてください'
  }, wait)
  if (again)
    setTimeout(() => {
      location.href = link.href
    }, again)
}
