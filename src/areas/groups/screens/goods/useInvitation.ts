import { watch } from 'vue'
import { ask, tell } from '@/app/dialogs'
import type { GroupDealGoods, OpenGroup } from '@/areas/groups/deal/groupDeal'
import { resolveSharedGroupEntry } from '@/areas/groups/deal/invitation'
import texts from '@/areas/groups/texts/deal'
import { useText } from '@/i18n/useText'
import { onPageShow, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

const t = useText(texts)

/** Asks once whether to join the group that the page's link names, or says that it is too late. */
export function useInvitation(
  reference: string,
  deal: () => GroupDealGoods | undefined,
  accept: (group: OpenGroup) => void,
) {
  const page = usePage()
  const user = useUserStore()
  let sharedGroupEntryId = reference
  let pending: OpenGroup | 'unavailable' | undefined

  function prepareSharedGroupEntry({ groups }: GroupDealGoods): void {
    const entry = resolveSharedGroupEntry({ sharedGroupId: sharedGroupEntryId, groups, user })
    sharedGroupEntryId = ''
    if (!entry.active) pending = 'unavailable'
    else if (entry.shouldPrompt) pending = entry.choice
  }

  async function promptSharedGroupJoin(): Promise<void> {
    const group = pending
    if (!group || !page.isTop()) return
    pending = undefined
    if (group === 'unavailable')
      return tell({
        title: t('sharedGroupUnavailableTitle'),
        text: t('sharedGroupUnavailableContent'),
        confirm: t('sharedGroupUnavailableConfirm'),
      })
    const accepted = await ask({
      title: t('sharedJoinTitle'),
      text: t('sharedJoinContent', { nickname: group.leader?.name || t('groupLeader'), count: group.needed }),
      confirm: t('sharedJoinConfirm'),
      cancel: t('sharedJoinCancel'),
    })
    if (accepted) accept(group)
  }

  watch(
    deal,
    (goods) => {
      if (goods && sharedGroupEntryId) prepareSharedGroupEntry(goods)
      void promptSharedGroupJoin()
    },
    { flush: 'post' },
  )
  // The deal may have arrived under another page.
  onPageShow(promptSharedGroupJoin)

  /** The group to ask the server about; empty once it has answered. */
  return () => sharedGroupEntryId
}
