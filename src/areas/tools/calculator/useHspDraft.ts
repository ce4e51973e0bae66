import { ref, watch } from 'vue'
import { usePageTimer } from '@/composables/usePageTimer'
import { clearHspDraft, loadHspDraft, saveHspDraft } from './hspDraft'
import { createDefaultHspForm, normalizeHspForm } from './hspForm'

const SAVE_DELAY = 350
const MESSAGE_SHOWS = 1800

/** The form, which saves itself shortly after each change, and the key of the note that says so. */
export function useHspDraft() {
  const draft = loadHspDraft()
  const form = ref(draft?.form ?? createDefaultHspForm())
  const saveMessage = ref<'' | 'restored' | 'savedNow' | 'cleared'>(draft ? 'restored' : '')
  const saveTimer = usePageTimer()
  const messageTimer = usePageTimer()

  function showSaveMessage(key: typeof saveMessage.value): void {
    saveMessage.value = key
    messageTimer.after(MESSAGE_SHOWS, () => {
      saveMessage.value = ''
    })
  }

  const save = () => showSaveMessage(saveHspDraft(normalizeHspForm(form.value)) ? 'savedNow' : '')

  // Answers change the form in place. Only clearing puts another in its place, and that one is not to be saved.
  watch(form, (now, before) => (now === before ? saveTimer.after(SAVE_DELAY, save) : saveTimer.stop()), { deep: true })

  function clear(): void {
    clearHspDraft()
    form.value = createDefaultHspForm()
    showSaveMessage('cleared')
  }

  return { form, saveMessage, clear }
}
