import { computed, reactive, watch } from 'vue'
import type { Courier } from '@/areas/order/afterSales/refundRecord'
import { useUnsentInput } from '@/composables/useUnsentInput'
import type { RefundDetails } from './useRefundDetails'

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
export function useReturnForm({ record }: RefundDetails) {
  const { returnData, saved } = useUnsentInput({
    returnData: { courier: '', trackingNumber: '' },
    saved: { courier: '', trackingNumber: '' },
  })
  watch(
    () => record.data?.shipment,
    (shipment) => {
      for (const name of ['courier', 'trackingNumber'] as const)
        if (shipment && shipment[name] !== saved[name]) returnData[name] = saved[name] = shipment[name]
    },
    { immediate: true },
  )

  const kuaidiList = computed(() => {
    const offered = record.data?.couriers ?? []
    return offered.length ? offered : COURIERS
  })
  const courier = computed(() => {
    const text = returnData.courier
    return kuaidiList.value.find(({ name, code }) => code === text || name === text) ?? { name: text, code: text }
  })

  return reactive({ returnData, kuaidiList, courier })
}
