import { computed, proxyRefs, ref, shallowReactive, shallowRef, watch } from 'vue'
import { toast } from '@/app/toast'
import texts from '@/areas/mall/texts/productGoods'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { requestLiveStock } from './api'
import type { GoodsDetail } from './goodsDetail'
import { type GoodsSku, normalizeCartQuantity } from './goodsSku'
import { availableOptions, type Choice, formatSpecOptionText, getDefaultSku, skuIndexOf, skuPaths } from './skuChoice'

const t = useText(texts)

interface SkuChoiceOptions {
  /**
   * Whether the default SKU is chosen at once, with its live stock, and a group's only option stays chosen. Without spec
   * groups the SKU is selected anyway.
   */
  startsChosen?: (goods: GoodsDetail) => boolean
  /** A group's name or an option in the reader's language. */
  translate: (text: string) => string
}

/** The options, the SKU and the quantity that the user has chosen. Every load of the product starts it anew. */
export function useSkuChoice(goods: () => GoodsDetail | undefined, options: SkuChoiceOptions) {
  const { startsChosen, translate } = options
  const choice = shallowRef<Choice>([])
  /** It stays when a group is cleared again; `complete` then keeps it from being bought. */
  const selected = shallowRef<GoodsSku>()
  const quantity = ref(1)
  const liveStock = shallowReactive(new Map<Id, number>())

  const paths = computed(() => {
    const record = goods()
    return record ? skuPaths(record) : []
  })
  const available = computed(() => availableOptions(paths.value, choice.value))
  const complete = computed(() => !choice.value.includes(-1))
  const sku = computed(() => {
    const chosen = selected.value
    return chosen && { ...chosen, stock: liveStock.get(chosen.id) ?? chosen.stock }
  })

  const groups = computed(() =>
    (goods()?.specGroups ?? []).map(({ name, position, options }, _, all) => ({
      name:
        translate(name) || (all.length > 1 || position ? t('specNumber', { number: position + 1 }) : t('specTitle')),
      labels: options.map((option) => formatSpecOptionText(option, options, translate)),
    })),
  )

  const selectedSpecText = computed(() =>
    (groups.value.length
      ? choice.value.map((option, g) => groups.value[g].labels[option])
      : (selected.value?.difference ?? []).map((option) => translate(option))
    )
      .filter(Boolean)
      .join(' '),
  )

  /** What is chosen, or what is still to choose; empty for a product without options. */
  const summary = computed(() => {
    if (complete.value) return selectedSpecText.value && t('selected', { specs: selectedSpecText.value })
    return t('pleaseSelect', { specs: groups.value.map(({ name }) => name).join(t('specSeparator')) })
  })

  /** Sets the quantity. False, with a word on why, where the stock does not allow it. */
  function changeNum(value: unknown): boolean {
    const wanted = normalizeCartQuantity(value)
    const stock = sku.value?.stock ?? Number.POSITIVE_INFINITY
    quantity.value = Math.max(1, Math.min(wanted, stock))
    if (wanted > stock) void toast(stock ? t('stockLimitCount', { count: stock }) : t('outOfStock'), { large: true })
    return wanted <= stock
  }

  /** Asks for the selected SKU's stock of this moment. After a failure the known stock stays. */
  async function loadStock({ clamp = true } = {}) {
    const id = selected.value?.id ?? ''
    const result = await requestLiveStock(goods()?.kind ?? 'goods', id)
    if (!result.ok || result.data === null || selected.value?.id !== id) return result
    liveStock.set(id, result.data)
    if (clamp) changeNum(quantity.value)
    return result
  }

  function choose(next: Choice): void {
    choice.value = next
    if (!complete.value) return
    selected.value = goods()?.skus[skuIndexOf(paths.value, next)]
    quantity.value = 1
    if (selected.value?.id) void loadStock()
  }

  const isChosen = (group: number, option: number) => choice.value[group] === option
  const isAvailable = (group: number, option: number) => isChosen(group, option) || available.value[group].has(option)

  /** A tap on the chosen option clears its group. */
  function skuClick(group: number, option: number): void {
    const record = goods()
    const isFixed = record && startsChosen?.(record) && record.specGroups[group].options.length === 1
    if (isAvailable(group, option) && !(isFixed && isChosen(group, option)))
      choose(choice.value.map((now, g) => (g !== group ? now : now === option ? -1 : option)))
  }

  watch(
    goods,
    (record) => {
      liveStock.clear()
      quantity.value = 1
      choice.value = record?.specGroups.map(() => -1) ?? []
      const first = record && getDefaultSku(record)
      selected.value = record?.specGroups.length ? undefined : first
      if (!record || !first?.id || !startsChosen?.(record)) return
      const path = paths.value[record.skus.indexOf(first)]
      if (path.includes(-1)) return
      choice.value = path
      selected.value = first
      void loadStock()
    },
    { immediate: true, flush: 'sync' },
  )

  return proxyRefs({
    groups,
    complete,
    sku,
    quantity,
    selectedSpecText,
    summary,
    isChosen,
    isAvailable,
    skuClick,
    changeNum,
    loadStock,
  })
}

export type SkuChoice = ReturnType<typeof useSkuChoice>
