import { computed, watch } from 'vue'
import { mapData, type Result, tellFailure } from '@/app/http/results'
import { fetchBoards } from '@/areas/forum/boards/api'
import { canManageCategory } from '@/areas/forum/boards/canManageCategory'
import { type ForumBoard, readBoard } from '@/areas/forum/boards/forumBoard'
import { updateKeptBoard } from '@/areas/forum/boards/forumFrame'
import { savePostAudit } from '@/areas/forum/manage/api'
import texts from '@/areas/forum/texts/boardIntro'
import { useAction } from '@/composables/useAction'
import { useRecord } from '@/composables/useRecord'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { resolveManagementAccess } from '@/stores/managementAccess'
import { useUserStore } from '@/stores/user'
import { saveIntro } from './api'

const t = useText(texts)

/** The first board stands in for one that the list lacks, and an empty record for that. */
const loadCategoryDetail = async (categoryId: Id): Promise<Result<ForumBoard>> =>
  mapData(await fetchBoards(), (all) => all.find(({ id }) => id === categoryId) ?? all[0] ?? readBoard({}))

/** A board, and what those who manage it can change. */
export function useBoardSettings(categoryId: Id) {
  const user = useUserStore()
  const action = useAction()
  const board = useRecord(() => loadCategoryDetail(categoryId))
  watch(currentLang, board.load)

  const canEditIntro = computed(() => !!board.data && canManageCategory(user, board.data))
  const isAdmin = () => resolveManagementAccess(user).isSuperAdmin

  /** True when it is saved. */
  function confirmEdit({ id }: ForumBoard, typed: string): Promise<boolean> {
    const intro = typed.trim()
    const changes = { intro, storedIntro: intro }
    return action.run({
      key: 'intro',
      call: () => saveIntro(id, intro, isAdmin()),
      sync: () => updateKeptBoard(id, changes),
      success: (_, msg) => msg || t('saveSuccess'),
      failure: t('saveFailed'),
      done: () => board.update(changes),
    })
  }

  /** The switch moves at once, and back after a failure. */
  function togglePostAudit({ id }: ForumBoard, postAudit: boolean): void {
    void action.run({
      key: 'audit',
      call() {
        board.update({ postAudit })
        return savePostAudit(id, postAudit, isAdmin())
      },
      sync: () => updateKeptBoard(id, { postAudit }),
      success: t(postAudit ? 'auditEnabled' : 'auditDisabled'),
      failed(result) {
        board.update({ postAudit: !postAudit })
        tellFailure(result, t('auditSaveFailed'))
      },
    })
  }

  return { board, canEditIntro, confirmEdit, togglePostAudit, busy: action.busy }
}
