// Figures and banner of the home page, and the announcement that it makes.

import { shallowRef } from 'vue'
import { toast } from '@/app/toast'
import { fetchAnnouncements, fetchHomeSummary, type HomeSummary, loadAdminBanners } from '@/areas/home/api'
import type { HomeBannerItem } from '@/areas/home/banner'
import { takeEarlyResponse } from '@/areas/home/earlyRequests'
import { announcementIsDue } from '@/areas/home/stored'
import texts from '@/areas/home/texts/home'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import { useCommonStore } from '@/stores/common'
import { currentRegionId } from '@/stores/region'

const t = useText(texts)

export function useHomeSummary(onAnswer: (summary: HomeSummary) => void) {
  /** Nothing until the first answer. */
  const figures = shallowRef<Pick<HomeSummary, 'today' | 'total'>>()
  const banner = shallowRef<HomeBannerItem>()
  const latest = useLatestRequest()

  async function loadHomeData(): Promise<void> {
    const isStale = latest.start()
    const regionId = currentRegionId()
    const result = await (takeEarlyResponse('summary') ?? fetchHomeSummary(regionId))
    if (isStale()) return
    if (!result.ok) {
      const fallback =
        import.meta.env.DEV &&
        (await (await import('@/areas/home/localFallback')).ensureLocalForumHomeFallback(location.hostname))
      if (fallback) banner.value = fallback
      else if (result.why === 'unreachable') void toast(t('loadFailed'), { duration: 2500 })
      return
    }
    const { today, total, banners, webBase } = result.data
    figures.value = { today, total }
    banner.value = banners[0]
    if (webBase) useCommonStore().setH5Url(webBase)
    onAnswer(result.data)
    void announce()
    const own = await loadAdminBanners(regionId)
    if (!isStale() && own.ok && own.data.length) banner.value = own.data[0]
  }

  async function announce(): Promise<void> {
    const result = await fetchAnnouncements()
    const urgent = result.ok && result.data.find((one) => one.urgent)
    if (urgent && announcementIsDue(urgent.id)) void toast(urgent.title || t('announcement'), { duration: 3000 })
  }

  return { figures, banner, loadHomeData }
}
