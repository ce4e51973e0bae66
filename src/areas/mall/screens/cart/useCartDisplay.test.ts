/*
 * Checks which titles a cart line shows over time, from the first render until product details and
 * translations have arrived. `titlesOf` fakes the network, signs a user in, mounts a page that
 * renders every line and records each change of title. The tests then compare the whole sequence,
 * so a brief flash of a wrong title fails too.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { h } from 'vue'
import { lineKey } from '@/areas/mall/cart/cartLine'
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { useCartDisplay } from './useCartDisplay'

const TRANSLATIONS: Record<string, string | undefined> = { お米: 'Rice', お茶: 'Tea' }

/** All titles that a line shows, one after the other. The server has the cart's titles in the reader's language. */
async function titlesOf(inCart: string, product: object, later = inCart): Promise<string[]> {
  // Read when a response is made, so assigning `later` below changes what the next synchronisation
  // returns.
  let title = inCart
  // Paths ending in "synchro" give the cart and those ending in "translation" the translations.
  // Any other path gets the product's detail.
  fakeNetwork(({ path, body }) => {
    if (path.endsWith('synchro')) return { code: 1, data: [{ goods_id: 1, sku_id: 2, title }] }
    if (path.endsWith('translation'))
      return { code: 1, data: { translations: (body.texts as string[]).map((text) => TRANSLATIONS[text] ?? '') } }
    return { code: 1, data: { id: 1, sku: [{ id: 2 }], ...product } }
  })
  useUserStore().$patch({ id: 7, token: 'token', isLogin: true })
  await useCartStore().login()
  const shown: string[] = []
  await mountInPage({
    setup() {
      const wordsOf = useCartDisplay()
      return () =>
        useCartStore().list.flatMap(({ products }) =>
          products.map((line) => {
            const { title } = wordsOf(line)
            // A new render with the same title adds nothing.
            if (shown.at(-1) !== title) shown.push(title)
            return h('p', { key: lineKey(line) }, title)
          }),
        )
    },
  })
  // Details and translations must have settled before the cart's title changes, or the two steps
  // would mix.
  await flushPromises()
  title = later
  await useCartStore().get()
  await flushPromises()
  return shown
}

// A product title that no line has is translated before it is shown, and without a translation the
// line's own stays. One that equals the line's title appears untranslated first.
test.each([
  ['Rice, 5 kg', { title: 'お米' }, ['Rice, 5 kg', 'Rice']],
  ['Rice, 5 kg', { title: '未知' }, ['Rice, 5 kg']],
  ['お茶', { title: 'お茶' }, ['お茶', 'Tea']],
  ['Rice', { title: 'New rice', translation_status: 'translated', translation_lang: 'en' }, ['Rice', 'New rice']],
])('the line %j of the product %j never turns Japanese', async (inCart, product, shown) => {
  expect(await titlesOf(inCart, product)).toEqual(shown)
})

test('a translated title stays when the cart is synchronised', async () => {
  expect(await titlesOf('お茶', { title: 'お茶' }, 'Tea, 100 g')).toEqual(['お茶', 'Tea'])
})
