// Loads the tool that the page names into its frame, and passes the page's query on as it is written.

function nameOf(pair) {
  const [name] = pair.split('=')
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}

const route = document.documentElement.dataset.toolRoute ?? ''
const host = document.getElementById('tool-host')
const frame = document.getElementById('tool-frame')

if (host && frame && route.startsWith('/pages/user/tools/')) {
  const pairs = location.search.slice(1).split('&')
  const query = ['embedded=1', ...pairs.filter((pair) => pair && nameOf(pair) !== 'embedded')].join('&')
  frame.addEventListener('load', () => host.classList.add('is-ready'))
  frame.src = `${location.origin}/#${route}?${query}`
}
