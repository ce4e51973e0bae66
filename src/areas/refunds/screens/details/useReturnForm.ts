import { computed, reactive, watch } from 'vue'
import type { Courier, RefundRecord } from '@/areas/order/afterSales/refundRecord'

/** Where the server offers none. */
const COURIERS: Courier[] = [
  { name: '日本郵便', code: 'jp.post' },
  { name: 'ヤマト運輸', code: 'jp.yamato' },
  { name: '佐川急便', code: 'jp.sagawa' },
  { name: '日通  Nippon Express', code: 'jp.nittsu' },
  { name: 'EMS', code: 'jp.ems' },
  { name: 'eパケット', code: 'jp.epacket' },
  { name: '販売者配送', code: 'jibunn' },
  { name: '購入者引き取り', code: 'torihiki' },
]

export type ReturnForm = ReturnType<typeof useReturnForm>

/** How the goods go back. A reload keeps what the buyer has entered, unless the saved shipment has changed. */
export function useReturnForm(refund: () => RefundRecord | undefined) {
  const returnData = reactive({ courier: '', trackingNumber: '' })
  for (const name of ['courier', 'trackingNumber'] as const)
    watch(
      () => refund()?.shipment[name] ?? '',
      (saved) => {
        returnData[name] = saved
      },
      { immediate: true },
    )

  const kuaidiList = computed(() => {
    const offered = refund()?.couriers ?? []
    return offered.length ? offered : COURIERS
  })
  const courier = computed(() => {
    const text = returnData.courier
    return kuaidiList.value.find(({ name, code }) => code === text || name === text) ?? { name: text, code: text }
  })

  return reactive({ returnData, kuaidiList, courier })
}
