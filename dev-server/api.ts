// Reads a call, checks it as the real back-end does, and writes the envelope.

import { type Context, Hono } from 'hono'
import { getCookie, setCookie } from 'hono/cookie'
import { signRequest } from '../src/lib/signature'
import { appOriginOf } from './appOrigin'
import { userOfToken } from './data/account/sessions'
import { Envelope, type Fields, type Handler, Refusal, type Routes, Success } from './routes'
import { type Fault, type World, worldOf } from './world'

/**
 * All tables are merged under keys such as `GET /count` before the first request, so a call
 * claimed twice stops the start instead of one handler hiding the other.
 */
export function api(tables: { file: string; table: Routes }[], seed: string): Hono {
  const handlers = new Map<string, { file: string; handler: Handler }>()
  for (const { file, table } of tables)
    for (const [call, handler] of Object.entries(table)) {
      const other = handlers.get(call)
      if (other) throw new Error(`${call} is answered by ${other.file} and by ${file}`)
      handlers.set(call, { file, handler })
    }

  const app = new Hono()
  app.all('*', async (context) => {
    const id = getCookie(context, 'world')
    const world = worldOf(id)
    // Runs before any answer is made, so faults, 404s and refused signatures carry the new cookie
    // too. A browser whose id was accepted gets none.
    if (world.id !== id) setCookie(context, 'world', world.id, { path: '/', httpOnly: true, sameSite: 'Lax' })
    const path = context.req.path.replace(/^\/api/, '')
    // Faults strike before the call is looked up or its signature checked. `flat` alone lets the
    // handler run, and changes only the envelope.
    const fault = nextFault(world, path)
    if (fault && fault !== 'flat') return misbehave(context, fault)

    const found = handlers.get(`${context.req.method} ${path}`)
    if (!found) return context.json({ code: 0, msg: `No such call: ${context.req.method} ${path}` }, 404)
    const { fields, form } = await readBody(context)
    const url = new URL(context.req.url)
    // A web host in front of this server has taken the visitor's https.
    if (context.req.header('X-Forwarded-Proto') === 'https') url.protocol = 'https'
    const { origin } = url
    world.origin = origin
    const query = url.search.slice(1)
    // The fields of a multipart form stay out of the signature; only path and query count there.
    if (!found.handler.unsigned && !isSigned(context.req.header('Sign'), path, query, form ? {} : fields, seed))
      return context.json({ code: 0, msg: 'Sign error' }, 403)

    const token = context.req.header('token') ?? ''
    const lang = context.req.header('Accept-Language')?.split(',')[0] ?? 'ja-JP'
    try {
      // Fields of the body win over query fields of the same name.
      const data = await found.handler({
        body: { ...fieldsOf(new URLSearchParams(query)), ...fields },
        form,
        world,
        user: userOfToken(world, token),
        token,
        lang,
        regionId: Number(context.req.header('X-Region-Id')) || 0,
        origin,
        appOrigin: appOriginOf(origin),
      })
      // A handler can leave the usual envelope: a `Response` goes out as it is, and an `Envelope`
      // brings its whole body. Other results are wrapped as a success.
      if (data instanceof Response) return data
      if (data instanceof Envelope) return context.json(data.body)
      const success = data instanceof Success ? data : new Success('success', data)
      // For `flat`, the data's own keys stand beside `code` and `msg`, and replace them where the
      // names are equal.
      const payload = fault === 'flat' ? (success.data as Fields) : { data: success.data }
      return context.json({ code: 1, msg: success.in(lang), ...payload })
    } catch (error) {
      if (error instanceof Refusal) {
        const { code = 0, data = null, status, httpStatus = 200 } = error.options
        // HTTP 200 unless the refusal names an `httpStatus`; the cast only satisfies Hono's type.
        // An undefined `status` drops out of the JSON.
        return context.json({ code, status, msg: error.in(lang), data }, httpStatus as 200)
      }
      console.error(found.file, error)
      return context.json({ code: 0, msg: 'Internal error' }, 500)
    }
  })
  return app
}

/**
 * Unreadable JSON counts as no fields, which also covers a GET that names a JSON type but has no
 * body. Of a multipart form only the texts become fields; files are reached through `form`.
 */
async function readBody(context: Context): Promise<{ fields: Fields; form?: FormData }> {
  const type = context.req.header('Content-Type') ?? ''
  if (type.includes('application/json')) return { fields: await context.req.json().catch(() => ({})) }
  if (type.includes('urlencoded')) return { fields: fieldsOf(new URLSearchParams(await context.req.text())) }
  if (!type.includes('multipart')) return { fields: {} }
  const form = await context.req.formData()
  return { fields: fieldsOf([...form].filter(([, value]) => typeof value === 'string')), form }
}

/** A repeated key becomes a list, and so does `tags[]=a` even alone, under the name `tags`. */
function fieldsOf(pairs: Iterable<[string, unknown]>): Fields {
  const fields = new Map<string, unknown>()
  for (const [key, value] of pairs) {
    const name = key.replace(/\[\]$/, '')
    // `flat` keeps the list one level deep: `a=1&a=2&a=3` goes from '1' to ['1', '2'] to ['1',
    // '2', '3'].
    if (fields.has(name)) fields.set(name, [fields.get(name), value].flat())
    else fields.set(name, name === key ? value : [value])
  }
  return Object.fromEntries(fields)
}

/** Data of a GET stand behind the query that its address may have had already, so each way to part them may be right. */
function isSigned(sign: string | undefined, path: string, query: string, body: Fields, seed: string): boolean {
  const pairs = query ? query.split('&') : []
  // For `x=1&y=2` three readings are signed: both pairs as data, `x=1` as address with `y` as
  // data, and both as address.
  return Array.from({ length: pairs.length + 1 }, (_, own) => {
    const url = own ? `${path}?${pairs.slice(0, own).join('&')}` : path
    return signRequest(url, { ...Object.fromEntries(new URLSearchParams(pairs.slice(own).join('&'))), ...body }, seed)
  }).includes(sign ?? '')
}

function nextFault(world: World, path: string): Fault['answer'] | undefined {
  // Calls under `/dev/` are spared, so a fault on a broad prefix cannot block the calls that
  // control the server. The first match in the list is used.
  const fault = world.faults.find((fault) => path.startsWith(fault.path) && !path.startsWith('/dev/'))
  if (!fault) return undefined
  fault.times -= 1
  // With `times` 2 the first call leaves 1 and the second removes the fault, so the third is
  // answered normally.
  if (fault.times <= 0) world.faults = world.faults.filter((other) => other !== fault)
  return fault.answer
}

async function misbehave(context: Context, answer: Exclude<Fault['answer'], 'flat'>): Promise<Response> {
  if (answer === 'html') return context.html('<!doctype html><html><body>502 Bad Gateway</body></html>')
  // Never settles, so the client waits until its own time limit.
  if (answer === 'silence') return new Promise(() => {})
  if (answer === 'drop') {
    // Cuts the connection under Node's server. Elsewhere `incoming` may be absent, and the empty
    // response is all that happens.
    context.env.incoming?.destroy()
    return new Response(null)
  }
  return context.json(answer.body ?? { code: 0, msg: '' }, answer.status as 200)
}
