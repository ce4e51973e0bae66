import { toast } from '@/app/toast'
import { openShop } from '@/areas/mall/shopNavigation'
import texts from '@/areas/mall/texts/productGoods'
import { useText } from '@/i18n/useText'
import { chatLink } from '@/links/notice'
import { openPage } from '@/platform/pages'
import type { GoodsShop } from './goodsDetail'

const t = useText(texts)

export function openGoodsShop({ id }: GoodsShop): void {
  if (id) openShop(id)
  else void toast(t('shopUnavailable'))
}

export function openShopChat({ id, ownerId }: Pick<GoodsShop, 'id' | 'ownerId'>): void {
  if (ownerId) openPage(chatLink(ownerId, { chat_id: id }))
  else void toast(t('shopLoading'))
}
