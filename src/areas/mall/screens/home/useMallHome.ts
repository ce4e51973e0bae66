import { computed, ref, watch } from 'vue'
import { toast } from '@/app/toast'
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import type { MallGoodsCard } from '@/areas/mall/goods/goodsRow'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import texts from '@/areas/mall/texts/mallHome'
import { usePagedList } from '@/composables/usePagedList'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import { goodsPageLink } from '@/links/mall'
import { onPageHide, onPageLoad, onPageShow, openPage } from '@/platform/pages'
import { currentRegionId } from '@/stores/region'
import { fetchMallGoods, loadBannerData, loadFeaturedShops, loadHomeData } from './api'

const t = useText(texts)

/** What the mall's first page shows, and when it is loaded anew. Its goods depend on the region and the language. */
export function useMallHome() {
  const cart = useCartStore()
  const regionId = ref(currentRegionId())
  const active = ref(false)
  const reportedCartCount = ref(0)
  let dealsPerPage = 6
  let backFromDetail = false

  const banners = useRecord(loadBannerData, { quiet: true })
  const shops = useRecord(loadFeaturedShops, { quiet: true })
  const feed = usePagedList((page) => fetchMallGoods('goods', page, 10))
  const deals = usePagedList<MallGoodsCard>(async (page) => {
    if (page > 1) return fetchMallGoods('groups', page, dealsPerPage)
    const result = await loadHomeData()
    if (result.ok) {
      dealsPerPage = result.data.pageSize
      reportedCartCount.value = result.data.cartCount
    }
    return result
  })

  async function loadGoods({ clear = false } = {}): Promise<void> {
    if (clear) for (const list of [deals, feed]) list.clear()
    await Promise.all([deals.restart(), feed.poll()])
    // An empty feed says it itself.
    if (deals.state === 'failed' && feed.rows.length && active.value) void toast(t('mallLoadFailed'), { icon: 'error' })
  }

  function retryFailed(): void {
    for (const record of [banners, shops]) if (record.state === 'failed') void record.load()
    for (const list of [deals, feed]) if (list.state === 'failed') void list.loadMore()
  }

  onPageLoad(() => loadGoods())
  onPageShow((first) => {
    const moved = regionId.value !== currentRegionId()
    regionId.value = currentRegionId()
    active.value = true
    if (moved || !(first || backFromDetail)) void loadGoods({ clear: moved })
    backFromDetail = false
  })
  onPageHide(() => {
    active.value = false
  })
  watch(getProductDisplayLang, () => {
    void shops.load()
    void loadGoods({ clear: true })
  })
  // Without a connection everything has failed, and one retry brings it all back.
  watch(
    () => feed.state,
    (_, before) => before === 'failed' && retryFailed(),
  )

  /** The lists stay as they are for the way back. */
  function openMallProductDetail(goods: MallGoodsCard): void {
    backFromDetail = openPage(goodsPageLink(goods))
  }

  const cartBadgeCount = computed(() => (cart.loaded ? cart.cartnum : reportedCartCount.value))
  return { banners, shops, deals, feed, regionId, active, cartBadgeCount, retryFailed, openMallProductDetail }
}
