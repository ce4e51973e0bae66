// Vant speaks the app's language, and what it opens lies above the tab bar. Comes along with whatever uses a part of
// Vant, see vite.config.ts.

import { Locale } from 'vant'
import { setGlobalZIndex } from 'vant/es/composables/use-global-z-index'
import chinese from 'vant/es/locale/lang/zh-CN'
import { watch } from 'vue'
import { currentLang } from './catalog'
import type { Lang } from './languages'
import type { VantMessages } from './vant-messages'

const messages: Record<Lang, () => Promise<{ default: object }>> = {
  // Vant has it built in.
  'zh-CN': async () => ({ default: chinese }),
  'en-US': () => import('vant/es/locale/lang/en-US'),
  'ja-JP': () => import('vant/es/locale/lang/ja-JP'),
  'vi-VN': () => import('vant/es/locale/lang/vi-VN'),
  'zh-TW': () => import('vant/es/locale/lang/zh-TW'),
  'ko-KR': () => import('vant/es/locale/lang/ko-KR'),
  'ne-NP': () => import('./vant-ne'),
}

setGlobalZIndex(11_000)
watch(
  currentLang,
  async (lang) => {
    const { default: found } = await messages[lang]()
    if (lang === currentLang.value) Locale.use(lang, found as VantMessages)
  },
  { immediate: true },
)
