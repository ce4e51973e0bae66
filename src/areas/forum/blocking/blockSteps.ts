import { requestToggleBlock } from '@/areas/forum/blocking/api'
import texts from '@/areas/forum/texts/homepage'
import type { ActionSteps } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'

const t = useText(texts)

export const getActionBlockLabel = (isBlocked: boolean): string => t(isBlocked ? 'unblockUser' : 'blockUser')

/** Blocks somebody, or lifts the block: `action.run({ ...blockSteps(id, name, isBlocked), done })`. */
export function blockSteps(userId: Id, name: string, isBlocked: boolean): ActionSteps<boolean> {
  const verb = isBlocked ? 'unblock' : 'block'
  return {
    key: 'block',
    confirm: {
      title: t(`${verb}ConfirmTitle`),
      text: t(`${verb}ConfirmContent`, { name }),
      confirm: getActionBlockLabel(isBlocked),
      danger: !isBlocked,
    },
    call: () => requestToggleBlock(userId, isBlocked),
    success: (blocked) => t(blocked ? 'blockSuccess' : 'unblockSuccess'),
    failure: t(`${verb}Failed`),
  }
}
