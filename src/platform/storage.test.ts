/*
 * Checks that stored values read back by the kind of their fallback, and how writes behave when
 * the store is full. The cases share the key x, which is emptied after each of them.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { stored } from './storage'

const put = (raw: string) => localStorage.setItem('x', raw)

afterEach(() => {
  vi.restoreAllMocks()
  // Also drops a value held in memory after a refused write.
  stored('x', '').remove()
})

// With a text fallback, 12345678901234567890 comes back as its raw text, since parsing it as a
// number would lose digits.
it.each([
  ['plain', '-', 'plain'],
  ['"quoted"', '-', 'quoted'],
  ['0123', '-', '0123'],
  ['true', '-', 'true'],
  ['12345678901234567890', '-', '12345678901234567890'],
  ['{"code":1}', '-', '{"code":1}'],
  ['null', '-', '-'],
  ['"12"', 5, 12],
  ['"much"', 5, 5],
  ['1', false, true],
  ['"{\\"a\\":1}"', {}, { a: 1 }],
  ['{"a":', { b: 1 }, { b: 1 }],
  ['[1]', null, null],
  ['{"a":1}', [], []],
] as const)('reads %s (else %j) as %j', (raw, fallback, value) => {
  expect(stored<string | object | null>('x', fallback as string).read()).toEqual(fallback)
  put(raw)
  expect(stored<string | object | null>('x', fallback as string).read()).toEqual(value)
})

/** A store of so many characters, as a full phone has it. */
function limitStore(limit: number) {
  const { setItem } = Storage.prototype
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, value) {
    // The old value under this key doesn't count, as the write replaces it.
    const others = Object.keys(localStorage).filter((other) => other !== key)
    const used = others.reduce((sum, other) => sum + (localStorage.getItem(other)?.length ?? 0), 0)
    if (used + value.length > limit) throw new DOMException('full', 'QuotaExceededError')
    setItem.call(this, key, value)
  })
}

it('drops what can be rebuilt, largest first, before it refuses a write', () => {
  const small = stored('small', '', { rebuildable: true })
  const large = stored('large', '', { rebuildable: true })
  const draft = stored('x', '')
  limitStore(200)
  small.write('s'.repeat(20))
  large.write('l'.repeat(100))
  // With quotes and the key list, 22 + 102 + 17 + 92 = 233 exceeds 200; without the large value it
  // is 131.
  expect(draft.write('d'.repeat(90))).toBe(true)
  expect([small.read().length, large.read().length]).toEqual([20, 0])
})

it('keeps a refused value while the app runs', () => {
  const draft = stored('x', '')
  draft.write('old')
  limitStore(10)
  expect(draft.write('a new and longer text')).toBe(false)
  // The held value wins over "old", which still lies in the store.
  expect(draft.read()).toBe('a new and longer text')
  draft.remove()
  expect(draft.read()).toBe('')
})
