import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { h } from 'vue'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { readBlock } from './block'
import { blockStyle, columnsOf, cssValue, pictureCell, pictureColumns, tintOf } from './looks'
import PageBlocks from './PageBlocks.vue'

afterEach(() => void vi.useRealTimers())

async function show(...blocks: object[]) {
  const page = await mountInPage({ render: () => h(PageBlocks, { blocks: blocks.map(readBlock) }) })
  await flushPromises()
  return page
}

test.each([
  ['12px', '12px'],
  ['20rpx -1.5rpx', 'calc(20 * var(--rpx)) calc(-1.5 * var(--rpx))'],
  ['url(/a/20rpx.png)', 'url(/a/20rpx.png)'],
  [0, '0'],
  [{}, undefined],
])('the size %j', (value, css) => {
  expect(cssValue(value)).toBe(css)
})

test('a style keeps nothing that places a block elsewhere', () => {
  const style = { position: 'fixed', zIndex: 9, transform: 'scale(9)', cssText: 'top: 0', paddingTop: '4px', color: '' }
  expect(blockStyle(style)).toEqual({ 'padding-top': '4px' })
})

test('unknown classes look neutral', () => {
  expect(['5', 'col-3-20', 'col-12', ''].map((name) => columnsOf(name, 2))).toEqual([5, 3, 2, 2])
  expect(['bg-red light', 'bg-bored'].map((name) => tintOf(name))).toEqual(['var(--tint-rose)', undefined])
})

test('picture arrangements', () => {
  expect([1, 5, 11, 17, 9, 0].map(pictureColumns)).toEqual([1, 5, 4, 4, 1, 1])
  expect([1, 2, 3, 6].map((at) => pictureCell(13, at).gridColumn)).toEqual(['1 / 5', '1 / 3', undefined, '3 / 5'])
  expect(pictureCell(11, 1).gridRow).toBe('span 2')
})

test('unknown types and blocks without their row show nothing', async () => {
  const empty = ['live', 'constructor', 'video', 'notice', 'categoryTitle'].map((type) => ({ type }))
  const page = await show(...empty, { type: 'bargain', name: 'Deal' })
  expect(page.findAll('.block')).toHaveLength(4)
  expect(page.find('video, button').exists()).toBe(false)
  expect(page.text()).toBe('Dealquelpage-bargain')
})

test('articles are requested in the order of the rows, and shown in that of the response', async () => {
  const calls = fakeNetwork(() => ({
    code: 1,
    data: [
      { id: 3, title: 'B', createtime_text: 'May' },
      { id: 7, title: 'A' },
    ],
  }))
  const data = [7, 3, 9].map((articleLink) => ({ articleLink }))
  const page = await show({ type: 'article', data, params: { showView: true } })
  expect(calls[0].body).toEqual({ ids: '7,3,9' })
  expect(page.findAll('button').map((row) => row.text())).toEqual(['B0 views', 'A0 views'])
})

test('five headlines make three slides', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  fakeNetwork(() => ({ code: 1, data: [...'abcde'].map((title) => ({ id: 1, title })) }))
  const page = await show({ type: 'headlines' })
  for (const titles of ['ab', 'cd', 'e', 'ab']) {
    expect(page.findAll('.k-one').map((line) => line.text())).toEqual([...titles])
    await vi.advanceTimersByTimeAsync(5000)
  }
})

test('a failed page of recommended goods is requested again', async () => {
  const calls = fakeNetwork(({ body }) =>
    calls.length === 2 ? undefined : { code: 1, data: { data: [{ id: body.page }], last_page: 2, total: 2 } },
  )
  const page = await show({ type: 'likes' })
  for (const foot of ['button.k-more', 'button.k-more.is-bad']) {
    await vi.waitFor(() => page.get(foot).trigger('click'))
    await flushPromises()
  }
  expect(calls.map(({ body }) => body.page)).toEqual(['1', '2', '2'])
  expect(page.findAll('article')).toHaveLength(2)
  expect(page.text()).toContain('No more products')
})
