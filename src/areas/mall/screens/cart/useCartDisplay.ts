import { computed, shallowRef, watch } from 'vue'
import { translateTexts } from '@/app/translateTexts'
import type { CartInvalidEntry, CartItem } from '@/areas/mall/cart/cartLine'
import { collectCartProducts } from '@/areas/mall/cart/cartRules'
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import { fetchGoodsDetail } from '@/areas/mall/goods/api'
import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'
import { optionNameOf } from '@/areas/mall/optionNames'
import { cleanProductDisplayText, getProductDisplayLang, shouldTranslatePreviewText } from '@/areas/mall/productTexts'
import { useProductTranslations } from '@/areas/mall/useProductTranslations'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { onPageShow } from '@/platform/pages'

const formatSkuText = (sku?: GoodsSku): string => (sku?.difference ?? []).map(optionNameOf).filter(Boolean).join(' ')

/** A product and a group deal may have the same id. */
const productKey = ({ kind, goodsId }: Pick<CartItem, 'kind' | 'goodsId'>) => `${kind} ${goodsId}`

/**
 * Products whose titles the reader can show at once. One in the merchant's own words is translated first, and goes
 * without a title where that fails: the line keeps its own. A title that a line has too is translated with the lines.
 */
async function inReadersWords(products: GoodsDetail[], ofLines: string[], lang: string): Promise<GoodsDetail[]> {
  const foreign = products.filter(({ title, translated }) => !translated && !ofLines.includes(title))
  const asked = foreign.map(({ title }) => title).filter((title) => shouldTranslatePreviewText(title, lang))
  const result = asked.length ? await translateTexts(asked, { lang }) : undefined
  const translationOf = (title: string) => (result?.ok && result.data[asked.indexOf(title)]) || ''
  return products.map((product) =>
    foreign.includes(product) ? { ...product, title: translationOf(product.title) } : product,
  )
}

/** A line keeps the words with which it was added; the reader gets the product's present ones, in their language. */
export function useCartDisplay() {
  const cart = useCartStore()
  const latest = useLatestRequest()
  const products = shallowRef(new Map<string, GoodsDetail>())
  const shows = shallowRef(0)
  const lines = computed(() => collectCartProducts(cart.list))

  const distinct = computed(
    () => new Map(lines.value.filter(({ goodsId }) => Number(goodsId)).map((line) => [productKey(line), line])),
  )
  // As texts, so that a tick or another quantity starts no request.
  const keys = computed(() => [...distinct.value.keys()].join())
  const titles = computed(() => JSON.stringify([...lines.value, ...cart.invalid].map(({ title }) => title)))
  const translationOf = useProductTranslations(() => (shows.value ? JSON.parse(titles.value) : []))

  watch([keys, getProductDisplayLang, shows], async ([, lang], [, langBefore]) => {
    const isStale = latest.start()
    if (lang !== langBefore) products.value = new Map()
    const asked = [...distinct.value]
    const results = await Promise.all(
      asked.map(([, { kind, goodsId }]) => fetchGoodsDetail(kind, { id: goodsId, lang })),
    )
    if (isStale()) return
    const found = results.flatMap((result, i) => (result.ok ? [{ key: asked[i][0], product: result.data }] : []))
    const shown = await inReadersWords(
      found.map(({ product }) => product),
      JSON.parse(titles.value),
      lang,
    )
    if (!isStale()) products.value = new Map(shown.map((product, i) => [found[i].key, product]))
  })
  onPageShow(() => {
    shows.value += 1
  })

  return (line: CartItem | CartInvalidEntry) => {
    const { title, sku } = line
    const product = products.value.get(productKey(line))
    const name = cleanProductDisplayText(product?.title || title)
    return {
      title: translationOf(name) ?? name,
      specs: formatSkuText(product?.skus.find(({ id }) => id === sku.id)) || formatSkuText(sku),
    }
  }
}
