import { computed, proxyRefs, ref, shallowReactive, shallowRef } from 'vue'
import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import type { AddressChange } from '@/areas/order/addresses/addressResult'
import texts from '@/areas/order/texts/checkout'
import { hasScheduledPickupCapacity } from '@/areas/pickup/formation'
import { buildScheduledPickupPreviewSelections } from '@/areas/pickup/homeDelivery'
import type { ScheduledPickupPoint, ScheduledPickupSlot } from '@/areas/pickup/pickupRecords'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { readSharedPickup } from '@/links/pickupContext'
import { usePage } from '@/platform/pages'
import { fetchQuote } from './api'
import type { CheckoutKind } from './checkoutKind'
import {
  type PickupSelections,
  pickSlot,
  pickupChoiceOf,
  syncScheduledPickupSelections,
  withoutHomeDelivery,
} from './pickupChoice'
import { type CheckoutQuote, type CheckoutShopOrder, parseOptionData } from './quote'
import { quoteProblem } from './quoteProblem'

const t = useText(texts)
const PATIENCE = 15_000

/**
 * The quote for the goods lines of the page's query, and the choices that make the server quote anew. After a refused
 * order nobody but the buyer chooses, and what is no longer on offer stays open. `prepare` completes a quote before it is
 * shown.
 */
export function useQuote(kind: CheckoutKind, prepare: (quote: CheckoutQuote) => Promise<void>) {
  const { query } = usePage()
  const latest = useLatestRequest()
  const guard = usePageTimer()
  const optionData = parseOptionData(query.data)
  const shared = readSharedPickup(query)

  /** It stays while the next one loads, and when that fails. */
  const data = shallowRef<CheckoutQuote>()
  const status = shallowReactive({
    pageState: 'loading' as 'loading' | 'loaded' | 'error',
    needsAddress: false,
    message: '',
    refused: false,
  })
  const deliveryMethod = ref(0)
  const scheduledPickupSelections = shallowRef<PickupSelections>({})
  /** The chosen address has gone: the quote is for another one. */
  const addressGone = ref(false)
  /** An order was refused. From then on a quote drops nothing that the buyer has chosen. */
  const keepsChoices = ref(false)
  /** The address that was last picked or quoted: a retry asks for it again. */
  let addressId: Id = ''

  const shops = computed(() => data.value?.shops ?? [])
  const address = computed(() => (status.needsAddress || addressGone.value ? undefined : data.value?.address))
  const isScheduled = computed(() => deliveryMethod.value === DELIVERY_METHODS.SCHEDULED_PICKUP)
  const fail = (problem: Partial<typeof status>) => void Object.assign(status, problem, { pageState: 'error' })

  async function loadData(wantedAddress = addressId): Promise<void> {
    if (optionData === undefined) return fail({ message: t('invalidOrder'), refused: true })
    addressId = wantedAddress
    Object.assign(status, { pageState: 'loading', needsAddress: false, message: '', refused: false })
    // The request goes on: a late response still counts.
    guard.after(PATIENCE, () => fail({ message: t('loadFailedNetwork') }))
    const result = await latest.send(async () => {
      const quoted = await fetchQuote(kind, {
        data: optionData,
        addressId,
        deliveryMethod: deliveryMethod.value,
        pickupSelections: buildScheduledPickupPreviewSelections(
          shops.value,
          scheduledPickupSelections.value,
          deliveryMethod.value,
        ),
      })
      if (quoted.ok && quoted.data) await prepare(quoted.data)
      return quoted
    })
    if (!result) return
    guard.stop()
    if (!result.ok) return fail(quoteProblem(result))
    if (!result.data) return fail({ message: t('invalidData'), refused: true })
    take(result.data)
    status.pageState = 'loaded'
  }

  function take(quote: CheckoutQuote): void {
    const isFirst = !data.value?.deliveryMethods.length
    const remarks = new Map(shops.value.map((shop) => [shop.shopId, shop.remarks]))
    data.value = {
      ...quote,
      shops: quote.shops.map((shop) => ({ ...shop, remarks: remarks.get(shop.shopId) ?? shop.remarks })),
    }
    addressGone.value = !!addressId && quote.address?.id !== addressId
    if (!addressGone.value) addressId = quote.address?.id ?? ''
    const { deliveryMethods, quotedMethod } = quote
    const holds = deliveryMethods.includes(deliveryMethod.value) && [0, deliveryMethod.value].includes(quotedMethod)
    if (isFirst || !keepsChoices.value) deliveryMethod.value = quote.deliveryMethod
    else if (!holds) deliveryMethod.value = 0
    scheduledPickupSelections.value = syncScheduledPickupSelections(
      quote.shops,
      scheduledPickupSelections.value,
      shared,
      keepsChoices.value,
    )
  }

  /** After a refused order. */
  function renew(): Promise<void> {
    keepsChoices.value = true
    return loadData()
  }

  /** Other addresses don't matter, and a new quote would drop coupons and points. A second address has to be picked. */
  function onAddressChange({ what, id }: AddressChange): void {
    if (what === 'picked') void loadData(id)
    else if (id === addressId) void loadData(what === 'deleted' ? '' : id)
    else if (!addressId || !address.value?.address) void loadData(id ? addressId : '')
  }

  /** Without home delivery, which may be what the server has refused. */
  function retryLoadData(): void {
    if (status.refused || !keepsChoices.value)
      scheduledPickupSelections.value = withoutHomeDelivery(scheduledPickupSelections.value, keepsChoices.value)
    void loadData()
  }

  function onSelectDeliveryMethod(code: number): void {
    if (code === deliveryMethod.value) return
    deliveryMethod.value = code
    scheduledPickupSelections.value = withoutHomeDelivery(scheduledPickupSelections.value)
    void loadData()
  }

  /** Nothing is chosen under another method. */
  const pickupOf = (shop: CheckoutShopOrder) =>
    pickupChoiceOf(shop, isScheduled.value ? scheduledPickupSelections.value : {})

  function select({ shopId }: CheckoutShopOrder, pointId: number, slotId = 0, homeDelivery = false): void {
    scheduledPickupSelections.value = {
      ...scheduledPickupSelections.value,
      [shopId]: { pointId, slotId, homeDelivery },
    }
    void loadData()
  }

  function selectScheduledPoint(shop: CheckoutShopOrder, point: ScheduledPickupPoint): void {
    if (point.id !== pickupOf(shop).point?.id) select(shop, point.id, pickSlot(point)?.id)
  }

  function selectScheduledSlot(shop: CheckoutShopOrder, slot: ScheduledPickupSlot): void {
    const { point, slot: before } = pickupOf(shop)
    if (point && slot.id !== before?.id && hasScheduledPickupCapacity(slot)) select(shop, point.id, slot.id)
  }

  function onScheduledHomeDeliveryChange(shop: CheckoutShopOrder, wanted: boolean): void {
    const { point, slot, homeDelivery } = pickupOf(shop)
    if (point && slot && wanted !== homeDelivery) select(shop, point.id, slot.id, wanted)
  }

  return proxyRefs({
    data,
    shops,
    address,
    addressGone,
    keepsChoices,
    status,
    deliveryMethod,
    isScheduled,
    hasOrderGoods: computed(() => shops.value.some(({ products }) => products.length)),
    loadData,
    renew,
    retryLoadData,
    onAddressChange,
    onSelectDeliveryMethod,
    pickupOf,
    selectScheduledPoint,
    selectScheduledSlot,
    onScheduledHomeDeliveryChange,
  })
}

export type Quoting = ReturnType<typeof useQuote>
