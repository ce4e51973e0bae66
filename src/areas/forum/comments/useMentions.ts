/*
 * Turns typing in a comment box into a delayed user search, and a pick into a mention in the text.
 * Each input updates the text first, then searches for the word at its end or hides the list.
 */
import { type Ref, reactive, ref, shallowRef } from 'vue'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { searchUser } from './api'
import { insertMention, type MentionCandidate, mentionedIn, mentionKeyword, withoutBrokenMention } from './mentions'

const DEBOUNCE = 220

/** Offers users for the "@word" at the end of a text, and remembers in `picked` who was picked. */
export function useMentions(text: Ref<string>, picked: Ref<MentionCandidate[]> = ref([])) {
  const mentionSearchTimer = usePageTimer()
  const latest = useLatestRequest()
  const mentionUsers = shallowRef<MentionCandidate[]>([])

  function hide(): void {
    mentionSearchTimer.stop()
    // Otherwise a search still under way could fill the list again.
    latest.cancel()
    mentionUsers.value = []
  }

  function scheduleMentionSearch(keyword: string): void {
    latest.cancel()
    mentionSearchTimer.after(DEBOUNCE, async () => {
      const result = await latest.send(() => searchUser(keyword))
      // An overtaken search gives no result and changes nothing; a failed one empties the list.
      if (result) mentionUsers.value = result.ok ? result.data : []
    })
  }

  return reactive({
    mentionUsers,
    hide,
    /** A text that an input method is still composing must not be rewritten. */
    onCommentInput(typed: string, composing: boolean): void {
      // The old text is compared with the typed one, so it must be read before being replaced.
      text.value = composing ? typed : withoutBrokenMention(text.value, typed, picked.value)
      const keyword = mentionKeyword(text.value)
      if (keyword) scheduleMentionSearch(keyword)
      else hide()
    },
    onSelectMention({ id, name }: MentionCandidate): void {
      if (!id || !name) return
      text.value = insertMention(text.value, name)
      picked.value = [...picked.value.filter((one) => one.id !== id), { id, name }]
      hide()
    },
    // `picked` keeps deleted names; the text decides who counts.
    ids: () => mentionedIn(text.value, picked.value).map(({ id }) => id),
  })
}
