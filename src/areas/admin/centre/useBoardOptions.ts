import { computed, shallowRef } from 'vue'
import texts from '@/areas/admin/texts/centre'
import { fetchTargetBoards } from '@/areas/forum/boards/api'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { useBoardTexts } from '@/areas/forum/boards/useBoardTexts'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'

export interface BoardOption {
  id: Id
  /** In the reader's language. */
  name: string
  /** As the server writes it. */
  rawName: string
  /** New posts wait for review. */
  postAudit: boolean
}

const t = useText(texts)

/** Their ids count from 1. */
const DEFAULT_BOARD_OPTIONS = [
  'defaultBoardJapan',
  'defaultBoardHelp',
  'defaultBoardSecondhand',
  'defaultBoardTownsmen',
  'defaultBoardLifeShare',
  'defaultBoardCityLife',
] as const

const getDefaultBoardOptions = () =>
  DEFAULT_BOARD_OPTIONS.map((key, i) => ({ id: String(i + 1), name: t(key), rawName: t(key), postAudit: false }))

/**
 * The boards that the centre offers: the server's, or six default ones where those don't come. None while they are on
 * their way, as the server may give a default one's number to another board.
 */
export function useBoardOptions() {
  const request = useAction()
  const loaded = shallowRef<ForumBoard[]>([])
  /** Review modes that were switched here. */
  const switched = shallowRef<Record<Id, boolean>>({})
  const { boardName } = useBoardTexts(() => loaded.value)

  const options = computed((): BoardOption[] => {
    if (request.busy()) return []
    const boards = loaded.value.map((board) => ({ ...board, name: boardName(board), rawName: board.name }))
    return (boards.length ? boards : getDefaultBoardOptions()).map(({ id, name, rawName, postAudit }) => ({
      id,
      name,
      rawName,
      postAudit: switched.value[id] ?? postAudit,
    }))
  })

  return {
    get options(): BoardOption[] {
      return options.value
    },
    /** Empty for an unknown board. */
    nameOf: (boardId: Id): string => options.value.find(({ id }) => id === boardId)?.name ?? '',
    loading: () => request.busy(),
    /** Asks the server unless it has answered: call it when a sheet with boards opens. */
    load(): void {
      if (loaded.value.length) return
      void request.run({
        call: fetchTargetBoards,
        unbidden: true,
        done(boards) {
          loaded.value = boards.filter(({ id }, i) => boards.findIndex((one) => one.id === id) === i)
        },
      })
    },
    setPostAudit(id: Id, on: boolean): void {
      switched.value = { ...switched.value, [id]: on }
    },
  }
}
