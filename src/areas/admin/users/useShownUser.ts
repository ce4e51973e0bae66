import { shallowReactive } from 'vue'
import { isRefusal, orArrived } from '@/app/http/results'
import { toast } from '@/app/toast'
import { useManagementCentre } from '@/areas/admin/centre/managementCentre'
import decisions from '@/areas/admin/texts/decisions'
import texts from '@/areas/admin/texts/users'
import { newsIn, onLostAnswer } from '@/composables/lostAnswers'
import { type ActionSteps, useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { searchUser } from './api'
import type { ManagementUserRow } from './managementUser'

const t = useText(texts)
const tDecisions = useText(decisions)

interface Deed extends Pick<ActionSteps<unknown>, 'key' | 'confirm' | 'call' | 'failure'> {
  /** Comes from a sheet, which shows the wait itself and can be closed meanwhile. */
  inSheet?: boolean
  /** Where the server has no words of its own. */
  success: string
  changes?: Partial<ManagementUserRow>
  done?: () => void
}

export type ShownUser = ReturnType<typeof useShownUser>

/**
 * The user of the detail view. What is done to them changes the record at hand; only a new search, or a lost answer, asks
 * the server. Another user gets a view of their own, so no late response reaches the wrong one.
 */
export function useShownUser(found: ManagementUserRow) {
  const centre = useManagementCentre()
  const action = useAction()
  const user = shallowReactive({ ...found })
  /** So many entries the history lacks: of what was done here since it was loaded. */
  let unlisted = 0

  /** Whether the server has something new; undefined without an answer. */
  async function look(): Promise<boolean | undefined> {
    const result = await searchUser(user.id)
    if (!result.ok) return isRefusal(result) ? false : undefined
    const now = result.data.find(({ id }) => id === user.id)
    const changed = !!now && newsIn({ ...now, lastActive: '' }) !== newsIn({ ...user, lastActive: '' })
    if (changed) {
      Object.assign(user, now)
      unlisted = 0
    }
    return changed
  }
  onLostAnswer(look)

  async function act({ inSheet, success, changes, done, ...steps }: Deed): Promise<void> {
    if (!user.id) return toast(t('userNotFound'))
    const entries = user.history.length + unlisted
    const isListed = async () => ((await look()) === undefined ? undefined : user.history.length > entries)
    await action.run({
      ...steps,
      async call() {
        const result = await steps.call()
        if (result.ok) unlisted += 1
        return orArrived(result, isListed)
      },
      loading: inSheet ? undefined : tDecisions('submitting'),
      sync: () => centre.invalidateListCaches('log'),
      success: (_, msg) => msg || success,
      done() {
        Object.assign(user, changes)
        done?.()
      },
    })
  }

  return { user, name: () => user.name || tDecisions('fallbackUser'), act, busy: action.busy }
}
