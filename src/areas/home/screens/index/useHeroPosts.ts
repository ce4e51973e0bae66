// The posts that were picked for the top of the page, in the reader's language where the server has it.

import { computed, shallowRef, watch } from 'vue'
import { translateTexts } from '@/app/translateTexts'
import { fetchHeroPosts, type HeroPost } from '@/areas/home/api'
import { takeEarlyResponse } from '@/areas/home/earlyRequests'
import { type BannerHeroTranslation, dropHeroTextsExcept, storedHeroTexts } from '@/areas/home/stored'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { currentLang } from '@/i18n/catalog'
import { firstLangOf } from '@/i18n/langOf'
import { currentRegionId } from '@/stores/region'

const MOST = 12

export function useHeroPosts() {
  const bannerHeroPosts = shallowRef<HeroPost[]>([])
  const answered = shallowRef(false)
  /** In the order of the posts. */
  const translations = shallowRef<BannerHeroTranslation[]>([])
  const latest = useLatestRequest()
  let shownRegion = ''

  async function loadBannerHeroPosts(): Promise<void> {
    const isStale = latest.start()
    const regionId = currentRegionId()
    const answers = await Promise.all([
      ...(regionId ? [takeEarlyResponse('localHero') ?? fetchHeroPosts(regionId)] : []),
      takeEarlyResponse('hero') ?? fetchHeroPosts(),
    ])
    if (isStale()) return
    answered.value = true
    if (regionId === shownRegion && !answers.some(({ ok }) => ok)) return
    shownRegion = regionId
    const seen = new Set<string>()
    bannerHeroPosts.value = answers
      .flatMap((result) => (result.ok ? result.data : []))
      .filter(({ id }) => !seen.has(id) && seen.add(id))
      .slice(0, MOST)
    if (bannerHeroPosts.value.length) dropHeroTextsExcept(bannerHeroPosts.value)
    void translateBannerHeroPosts()
  }

  /** What the server has translated already comes in one call, and is kept until the post changes. */
  async function translateBannerHeroPosts(): Promise<void> {
    const lang = currentLang.value
    const shown = bannerHeroPosts.value
    // The two Chinese writings look alike, so there the translator decides.
    const isOwn = (text: string) => lang !== 'zh-CN' && firstLangOf(text) === lang
    const kept = shown.map((post) => storedHeroTexts(post, lang).read())
    const missing = shown.flatMap((post, i) =>
      (['title', 'excerpt'] as const)
        .map((part) => ({ i, part, text: post[part].trim() }))
        .filter(({ part, text }) => text && !kept[i][part] && !isOwn(text)),
    )
    translations.value = kept
    if (!missing.length) return
    const texts = missing.map(({ text }) => text)
    const result = await translateTexts(texts, { cacheOnly: true })
    if (!result.ok || shown !== bannerHeroPosts.value || lang !== currentLang.value) return
    for (const [n, { i, part }] of missing.entries()) kept[i][part] = result.data[n] ?? ''
    translations.value = [...kept]
    for (const i of new Set(missing.map(({ i }) => i)))
      if (kept[i].title || kept[i].excerpt) storedHeroTexts(shown[i], lang).write(kept[i])
  }

  /** A translation that the reader has asked for on the post's card goes first. */
  const slides = computed(() =>
    bannerHeroPosts.value.map((post, i) => {
      const own = translations.value[i]
      const shown = post.showTranslated && post.cachedTranslationLang === currentLang.value
      return {
        post,
        title: (shown && post.translatedText) || own?.title || post.title,
        excerpt: (shown && post.translatedExcerpt) || own?.excerpt || post.excerpt,
      }
    }),
  )

  watch(currentLang, translateBannerHeroPosts)
  return { bannerHeroPosts, slides, answered, loadBannerHeroPosts, translateBannerHeroPosts }
}
