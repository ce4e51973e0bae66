import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { downloadFile } from './downloadFile'

const never = (signal: AbortSignal) =>
  new Promise((_, reject) => {
    signal.addEventListener('abort', reject)
    vi.advanceTimersByTime(20_000)
  })

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test.each<[string, (signal: AbortSignal) => unknown, string | undefined]>([
  ['a file of the greatest size', () => new Response('1234', { headers: { 'Content-Length': '4' } }), 'blob:file'],
  ['one that announces more', () => new Response('1', { headers: { 'Content-Length': '5' } }), undefined],
  ['one that turns out larger', () => new Response('12345'), undefined],
  ['an empty one', () => new Response(''), undefined],
  ['a missing one', () => new Response('no', { status: 404 }), undefined],
  ['a host that forbids it', () => Promise.reject(new TypeError('Failed to fetch')), undefined],
  ['a host that stays silent', never, undefined],
])('%s', async (_, respond, file) => {
  const fetch = vi.fn(async (_url: string, { signal }: { signal: AbortSignal }) => respond(signal))
  vi.stubGlobal('fetch', fetch)
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:file')
  const limits = { signal: new AbortController().signal, timeout: 20_000, mostBytes: 4 }
  expect(await downloadFile('https://v.test/a.mp4', limits)).toBe(file)
  expect(fetch.mock.calls[0][1]).toEqual({ credentials: 'omit', signal: expect.objectContaining({ aborted: true }) })
})
