import { computed, shallowRef } from 'vue'
import texts from '@/areas/admin/texts/centre'
import { fetchTargetBoards } from '@/areas/forum/boards/api'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { useBoardTexts } from '@/areas/forum/boards/useBoardTexts'
import { useLatestRequest } from '@/composables/useLatestRequest'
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

/** The boards that the centre offers: six default ones until the server has named its own. */
export function useBoardOptions() {
  const latest = useLatestRequest()
  const loaded = shallowRef<ForumBoard[]>([])
  /** Review modes that were switched here. */
  const switched = shallowRef<Record<Id, boolean>>({})
  const { boardName } = useBoardTexts(() => loaded.value)

  const options = computed((): BoardOption[] => {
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
    /** Asks the server unless it has answered: call it when a sheet with boards opens. */
    async load(): Promise<void> {
      if (loaded.value.length) return
      const result = await latest.send(fetchTargetBoards)
      if (result?.ok) loaded.value = result.data.filter(({ id }, i, all) => all.findIndex((one) => one.id === id) === i)
    },
    setPostAudit(id: Id, on: boolean): void {
      switched.value = { ...switched.value, [id]: on }
    },
  }
}
