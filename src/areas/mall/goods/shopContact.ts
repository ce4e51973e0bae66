import { toast } from '@/app/toast'
import { openShop } from '@/areas/mall/shopNavigation'
import texts from '@/areas/mall/texts/productGoods'
import { chatLink } from '@/areas/notice/links'
import { useText } from '@/i18n/useText'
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
