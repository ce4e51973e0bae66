import texts from '@/areas/groups/texts/groupShare'
import { buildGoodsSharePayload } from '@/areas/mall/shareLinks'
import { bar } from '@/i18n/punctuation'
import { useText } from '@/i18n/useText'
import type { LinkId } from '@/lib/pageLink'
import type { SharePayload } from '@/lib/sharePayload'

const t = useText(texts)

/** The invitation to a group, which is named by its id or by its number. */
export const buildGroupSharePayload = (
  goods: { goodsId: LinkId; title: string },
  group: LinkId,
  text: string,
): SharePayload =>
  buildGoodsSharePayload(goods, {
    id: goods.goodsId,
    type: 'groups',
    groupsId: group,
    title: [t('inviteShareTitle'), goods.title.trim()].filter(Boolean).join(bar()),
    text,
  })
