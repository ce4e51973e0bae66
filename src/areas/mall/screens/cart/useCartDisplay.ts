import { computed, shallowRef, watch } from 'vue'
import type { CartInvalidEntry, CartItem } from '@/areas/mall/cart/cartLine'
import { collectCartProducts } from '@/areas/mall/cart/cartRules'
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import { fetchGoodsDetail } from '@/areas/mall/goods/api'
import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'
import { cleanProductDisplayText, getProductDisplayLang, translateProductSpecText } from '@/areas/mall/productTexts'
import { useProductTranslations } from '@/areas/mall/useProductTranslations'
import { useLatestRequest } from '@/composables/useLatestRequest'
import type { Id } from '@/lib/fields'
import { onPageShow } from '@/platform/pages'

const formatSkuText = (sku?: GoodsSku): string =>
  (sku?.difference ?? [])
    .map((option) => translateProductSpecText(option))
    .filter(Boolean)
    .join(' ')

/** A line keeps the words with which it was added; the reader gets the product's present ones, in their language. */
export function useCartDisplay() {
  const cart = useCartStore()
  const latest = useLatestRequest()
  const products = shallowRef(new Map<Id, GoodsDetail>())
  const shows = shallowRef(0)
  const lines = computed(() => collectCartProducts(cart.list))

  // As texts, so that a tick or another quantity starts no request.
  const ids = computed(() => [...new Set(lines.value.map(({ goodsId }) => goodsId))].filter(Number).join())
  const titles = computed(() => JSON.stringify([...lines.value, ...cart.invalid].map(({ title }) => title)))
  const translationOf = useProductTranslations(() => (shows.value ? JSON.parse(titles.value) : []))

  watch([ids, getProductDisplayLang, shows], async ([wanted, lang], [, langBefore]) => {
    const isStale = latest.start()
    if (lang !== langBefore) products.value = new Map()
    const asked = wanted.split(',').filter(Boolean)
    const results = await Promise.all(asked.map((id) => fetchGoodsDetail('goods', { id, lang })))
    if (!isStale())
      products.value = new Map(results.flatMap((result, i) => (result.ok ? [[asked[i], result.data]] : [])))
  })
  onPageShow(() => {
    shows.value += 1
  })

  return ({ goodsId, title, sku }: CartItem | CartInvalidEntry) => {
    const product = products.value.get(goodsId)
    const name = cleanProductDisplayText(product?.title || title)
    return {
      title: translationOf(name) ?? name,
      specs: formatSkuText(product?.skus.find(({ id }) => id === sku.id)) || formatSkuText(sku),
    }
  }
}
