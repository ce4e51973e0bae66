import { type Component, defineAsyncComponent } from 'vue'
import { reloadForNewFiles } from '@/app/reloadForNewFiles'
import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { withTexts } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'

const t = useText(texts)

/** A sheet whose file the page does without at first. Where it can't be fetched, `close` lets the next tap try again. */
export function lateSheet<T extends Component>(load: () => Promise<{ default: T }>, close: () => void) {
  let failed = false
  return defineAsyncComponent({
    loader: () => withTexts(load()),
    onError(_error, _retry, fail) {
      close()
      void toast(t('networkRetry'), { icon: 'error' })
      if (failed) void reloadForNewFiles()
      failed = true
      fail()
    },
  })
}
