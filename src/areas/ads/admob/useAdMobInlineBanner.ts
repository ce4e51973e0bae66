import { computed, onScopeDispose, shallowRef } from 'vue'
import { cssLength } from '@/platform/cssLength'
import { systemInfo } from '@/platform/device'
import { currentDialog } from '@/platform/dialogs'
import { onPageHide, onPageShow } from '@/platform/pages'
import { hasAdMobBridge } from './adMobClient'
import { createAdMobBannerController } from './bannerController'
import type { AdMobInlineRequest } from './inlineTracker'

interface Options {
  /** The px of the page's own bar below the status bar. */
  barHeight?: number
  /** Something of the page lies over its content. Dialogs and action sheets count by themselves. */
  blocked?: () => boolean
}

/** A banner in the page's content: `<AdMobBannerSlot :request="adMobInlineRequest" @frame="onAdMobInlineFrame" />`. */
export function useAdMobInlineBanner({ barHeight = 0, blocked }: Options = {}) {
  const banner = shallowRef({ active: false, token: '', height: 0, bottomInset: 0 })
  const statusBarHeight = shallowRef(0)
  const controller = createAdMobBannerController({
    inline: true,
    onState({ height }, { token = '', bottomInset }) {
      banner.value = { active: height > 0, token, height, bottomInset }
    },
  })

  onPageShow(() => {
    if (!hasAdMobBridge()) return
    statusBarHeight.value = Math.max(systemInfo().statusBarHeight, cssLength('var(--safe-top)'))
    controller.show()
  })
  onPageHide(controller.hide)
  onScopeDispose(controller.dispose)

  const adMobInlineRequest = computed<AdMobInlineRequest>(() => ({
    ...banner.value,
    clipTop: statusBarHeight.value + barHeight,
    blocked: !!currentDialog() || !!blocked?.(),
  }))
  return { adMobInlineRequest, onAdMobInlineFrame: controller.updateFrame }
}
