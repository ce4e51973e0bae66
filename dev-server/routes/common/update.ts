// The app at hand is the newest there is; tests put their own offer in its place. A shell is offered the packages that
// `npm run package` has left, and takes what is newer than its pages.

import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { routes, text, unsigned } from '../../routes'

const packages = () => readdirSync('.').filter((name) => name.endsWith('.wgt'))

function newestPackage() {
  const name = packages()
    .sort((a, b) => a.localeCompare(b, 'en', { numeric: true }))
    .at(-1)
  if (!name) return null
  const content = readFileSync(name)
  return {
    id: 1,
    wgtVersion: /\d[\d.]*\d/.exec(name)?.[0],
    wgtUrl: `/api/dev/package?name=${name}`,
    packageSize: content.length,
    sha256: createHash('sha256').update(content).digest('hex'),
  }
}

export default routes({
  'GET /kobanest/common/update': () => null,
  'GET /kobanest/common/resourceUpdate': newestPackage,
  'GET /dev/package': unsigned(({ body }) => {
    const name = packages().find((name) => name === text(body.name))
    return new Response(name ? readFileSync(name) : 'No such package', { status: name ? 200 : 404 })
  }),
})
