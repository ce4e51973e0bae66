import { flushPromises, mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { fakeNetwork } from '../../tests/fakeNetwork'
import { shopNameOf } from './shopNames'

test('the names of one drawing are translated in one call, and known wherever they show next', async () => {
  const calls = fakeNetwork(({ body }) => ({
    code: 1,
    data: { translations: (body.texts as string[]).map((name) => `${name} Store`) },
  }))
  const list = mount({ render: () => ['越後こめ蔵', '木の実', '越後こめ蔵', ''].map(shopNameOf).join(', ') })
  expect(list.text()).toContain('越後こめ蔵, 木の実')
  await flushPromises()
  expect(list.text()).toContain('越後こめ蔵 Store, 木の実 Store, 越後こめ蔵 Store,')
  expect(mount({ render: () => shopNameOf('木の実') }).text()).toBe('木の実 Store')
  expect(calls.map(({ body }) => body.texts)).toEqual([['越後こめ蔵', '木の実']])
})
