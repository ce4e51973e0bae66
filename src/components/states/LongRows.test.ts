import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { h } from 'vue'
import { pause } from '@/lib/time'
import { dropStrayTaps } from '@/platform/taps'
import LongRows from './LongRows.vue'

dropStrayTaps()

test('a row that has just moved takes no tap; one that has stayed does, also when others come at the end', async () => {
  const list = mount(LongRows, {
    attachTo: document.body,
    props: { rows: 'abcdef'.split(''), rowKey: (row: unknown) => String(row) },
    slots: { default: ({ row }: { row: unknown }) => h('button', String(row)) },
  })
  function counts(name: string, ms = 0): boolean {
    const button = list.findAll('button').find((one) => one.text() === name)?.element ?? document.body
    document.elementFromPoint = () => button
    const timeStamp = performance.now() + ms
    const touch = (type: string) => {
      const event = new Event(type, { bubbles: true, cancelable: true })
      Object.defineProperty(event, 'timeStamp', { value: timeStamp })
      // Each in a place of its own: none is a repeated tap.
      return Object.assign(event, { changedTouches: [{ clientX: timeStamp * 100, clientY: name.charCodeAt(0) * 100 }] })
    }
    button.dispatchEvent(touch('touchstart'))
    return button.dispatchEvent(touch('touchend'))
  }
  const tried = (ms?: number) => [...list.text()].filter((name) => counts(name, ms)).join('')
  const show = (rows: string) => list.setProps({ rows: rows.split('') })

  await show('abcdefg')
  expect(tried()).toBe('abcdefg')
  await show('abdefg')
  expect(tried()).toBe('ab')
  expect(tried(400)).toBe('abdefg')
  await show('anbdefg')
  expect(tried()).toBe('a')
  await show('andbefg')
  expect(tried()).toBe('a')
  await pause(300)
  await show('adnbefg')
  expect(tried()).toBe('abefg')
})
