import { expect, test, vi } from 'vitest'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { showApp } from '../../../../../tests/showApp'
import { useMallHome } from './useMallHome'

test('whoever comes back to the mall keeps their place in the feed, whose first page is loaded anew', async () => {
  let price = 100
  fakeNetwork(({ body }) => {
    const data = Array.from({ length: 10 }, (_, i) => ({ id: Number(body.page) * 10 + i, price }))
    return { code: 1, data: { data, last_page: 9 } }
  })
  let feed = {} as ReturnType<typeof useMallHome>['feed']
  await mountInPage({
    setup() {
      feed = useMallHome().feed
      return () => null
    },
  })
  await vi.waitFor(() => expect(feed.rows).toHaveLength(10))
  await feed.loadMore()
  await feed.loadMore()
  price = 90
  showApp(false)
  showApp(true)
  await vi.waitFor(() => expect(feed.rows[0].price).toBe('90'))
  expect([feed.rows.length, feed.rows.at(-1)?.price]).toEqual([30, '100'])
})
