import { ref } from 'vue'
import { startForumSystemShare } from '@/app/systemShare'
import type { SharePayload } from '@/lib/sharePayload'

/** Opens the phone's share sheet, one at a time. Where there is none or it fails, `sheetOpen` asks for the page's own. */
export function useSystemShare(payload: () => SharePayload) {
  const sheetOpen = ref(false)
  /** A second system sheet would fail, and bring up ours under the first. */
  let systemSheetOpen = false

  async function share(): Promise<void> {
    if (systemSheetOpen) return
    systemSheetOpen = true
    const outcome = await startForumSystemShare(payload())
    systemSheetOpen = false
    sheetOpen.value = outcome === 'failed' || outcome === 'unavailable'
  }

  return { share, sheetOpen }
}
