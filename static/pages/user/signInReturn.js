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
 * Where the app runs in this browser, it has kept the attempt, with the page that waits for the answer. After a sign-out
 * meanwhile only the tab still knows that it came from the app.
 */
function waitingPage(state) {
  try {
    const attempt = JSON.parse(localStorage.getItem('kobanest:oauth_attempt_state'))
    return state && attempt?.state === state ? `#${attempt.page}` : sessionStorage.getItem('kobanest:left_page')
  } catch {
    return null
  }
}

/** Opens the app here again, with the same address that would open the phone's app. True when this browser runs it. */
export function resumeInBrowser(address, state) {
  const page = waitingPage(state)
  if (page !== null) location.replace(`/?launch=${encodeURIComponent(SCHEME + address)}${page}`)
  return page !== null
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
