import { afterEach, expect, it, vi } from 'vitest'
import { stored } from './storage'

const put = (raw: string) => localStorage.setItem('x', raw)

afterEach(() => {
  vi.restoreAllMocks()
  stored('x', 'text', '').remove()
})

it.each([
  ['text', 'plain', '-', 'plain'],
  ['text', '"quoted"', '-', 'quoted'],
  ['text', '0123', '-', '0123'],
  ['text', 'true', '-', 'true'],
  ['text', '12345678901234567890', '-', '12345678901234567890'],
  ['text', '{"code":1}', '-', '{"code":1}'],
  ['text', 'null', '-', '-'],
  ['number', '"12"', 5, 12],
  ['number', '"much"', 5, 5],
  ['flag', '1', false, true],
  ['record', '"{\\"a\\":1}"', {}, { a: 1 }],
  ['record', '{"a":', { b: 1 }, { b: 1 }],
  ['record', '[1]', null, null],
  ['list', '{"a":1}', [], []],
] as const)('reads the %s %s (else %j) as %j', (kind, raw, fallback, value) => {
  put(raw)
  expect(stored(kind, kind, fallback as never).read()).toEqual(fallback)
  expect(stored('x', kind, fallback as never).read()).toEqual(value)
})

/** A store of so many characters, as a full phone has it. */
function limitStore(limit: number) {
  const { setItem } = Storage.prototype
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, value) {
    const others = Object.keys(localStorage).filter((other) => other !== key)
    const used = others.reduce((sum, other) => sum + (localStorage.getItem(other)?.length ?? 0), 0)
    if (used + value.length > limit) throw new DOMException('full', 'QuotaExceededError')
    setItem.call(this, key, value)
  })
}

it('drops what can be rebuilt, largest first, before it refuses a write', () => {
  const small = stored('small', 'text', '', { rebuildable: true })
  const large = stored('large', 'text', '', { rebuildable: true })
  const draft = stored('x', 'text', '')
  limitStore(200)
  small.write('s'.repeat(20))
  large.write('l'.repeat(100))
  expect(draft.write('d'.repeat(90))).toBe(true)
  expect([small.read().length, large.read().length]).toEqual([20, 0])
})

it('keeps a refused value while the app runs', () => {
  const draft = stored('x', 'text', '')
  draft.write('old')
  limitStore(10)
  expect(draft.write('a new and longer text')).toBe(false)
  expect(draft.read()).toBe('a new and longer text')
  draft.remove()
  expect(draft.read()).toBe('')
})
