import { expect, test } from 'vitest'
import { storedCart } from '@/areas/mall/cart/stored'
import CartPage from '@/pages/cart.vue'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../tests/fakeNetwork'
import { mountInPage } from '../../tests/mountInPage'

test('while the cart loads, the phone’s lines stand where they will stay', async () => {
  fakeNetwork(() => new Promise(() => {}))
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  storedCart.write([{ goods_id: 1, sku_id: 2, title: 'Rice', number: 1 }])
  const page = await mountInPage(CartPage)
  expect(page.get('main').element.firstElementChild?.textContent).toContain('Rice')
})
