import { proxyRefs, ref, watch } from 'vue'
import texts from '@/areas/mall/texts/productGoods'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import { useStatisticsStore } from '@/stores/statistics'
import { toggleGoodsFollow } from './api'
import type { GoodsDetail } from './goodsDetail'

const t = useText(texts)

/** The star and the user's count of favourites change at once, and go back after any failure. */
export function useGoodsFavorite(goods: () => GoodsDetail | undefined) {
  const action = useAction()
  const statistics = useStatisticsStore()
  const followed = ref(false)
  watch(
    goods,
    (record) => {
      followed.value = !!record?.follow
    },
    { immediate: true },
  )

  // All in the call, as the count has to be right even after the page has closed.
  async function toggle({ kind, id }: GoodsDetail) {
    const [previous, count] = [followed.value, statistics.dynamic.collection]
    const apply = (state: boolean) => {
      followed.value = state
      statistics.setDynamic({ collection: Math.max(0, count + Number(state) - Number(previous)) })
    }
    apply(!previous)
    const result = await toggleGoodsFollow(kind, id)
    if (result.ok) apply(result.data ?? !previous)
    else if (result.why !== 'dropped') apply(previous)
    return result
  }

  function follow(): void {
    const record = goods()
    if (record?.id && ensureLoggedIn()) void action.run({ call: () => toggle(record), failure: t('actionFailed') })
  }

  return proxyRefs({ followed, follow, busy: action.busy })
}
