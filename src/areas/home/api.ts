import { shallowReactive } from 'vue'
import { get, inOwnLanguage } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { type PageFacts, type PageOf, rowsOf, withPage } from '@/app/http/withPage'
import { requestTranslation } from '@/app/translateTexts'
import { fetchAdverts } from '@/areas/ads/api'
import { isHomeTodayAdvert, readPlacedAdverts } from '@/areas/ads/placedAdverts'
import { type ForumPost, readHomeFeedPost } from '@/areas/forum/posts/forumPost'
import type { WirePost } from '@/areas/forum/posts/wire'
import { currentLang } from '@/i18n/catalog'
import { extractSingleTranslatedText } from '@/i18n/translationAnswer'
import { firstText, flagOf, idOf, listOf, normalizeCounter, numberOf, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { HomeArea } from '@/stores/region'
import { type HomeBannerItem, readHomeBannerItem } from './banner'
import { type HomeGroupBuyItem, readHomeGroupBuyItem } from './goods'
import {
  type LocalRssItem,
  type LocalRssPlace,
  type LocalRssSelection,
  localRssItem,
  placesOf,
} from './localNews/localRss'
import { postMediaUrl } from './pictures'
import { readWeatherRecord, type WeatherRecord } from './weather'

/** Where the weather is from when the user has told no place: the capital. */
const DEFAULT_WEATHER_AREA = '19612'

/** The place as the weather is asked for, and kept. */
export const weatherPlace = ({ parentId, id, city }: HomeArea): string[] =>
  city ? [parentId, city] : [id || DEFAULT_WEATHER_AREA]

export async function fetchWeather(area: HomeArea, regionId: string): Promise<Result<WeatherRecord>> {
  const [place, city] = weatherPlace(area)
  const query = city ? { pref_id: place, city } : { area_id: place }
  return withData(
    await get('/bbs/common/weather', { ...query, region_id: regionId }, inOwnLanguage()),
    readWeatherRecord,
  )
}

export interface HomeSummary {
  areaName: string
  today: number
  total: number
  weather: WeatherRecord
  banners: HomeBannerItem[]
  /** Where the app's pages lie on the web. */
  webBase: string
}

const MOST_BANNERS = 10

export async function fetchHomeSummary(regionId: string): Promise<Result<HomeSummary>> {
  const tokyo = { latitude: 35.6762, longitude: 139.6503 }
  const result = await get('/index/home', { ...tokyo, area_id: regionId }, inOwnLanguage())
  return withData(result, (data) => {
    const home = recordOf(data)
    const visit = recordOf(home.visit)
    const figures = recordOf(home.forum_stats || home.forumStats)
    return {
      areaName: firstText(recordOf(home.area).name),
      today: normalizeCounter(figures.today_popularity, figures.todayPopularity, visit.today),
      total: normalizeCounter(figures.total_witness, figures.totalWitness, visit.total),
      weather: readWeatherRecord(home.weather),
      banners: listOf(Array.isArray(home.banner) ? home.banner : home.banners)
        .slice(0, MOST_BANNERS)
        .map((row) => readHomeBannerItem(row)),
      webBase: firstText(home.h5_url),
    }
  })
}

/** What the administrators show in place of the summary's banners. */
export async function loadAdminBanners(regionId: string): Promise<Result<HomeBannerItem[]>> {
  const result = await get('/bbs/common/banners', { target: 'home', area_id: Number(regionId) })
  return withData(result, (data) => rowsOf(data).map((row) => readHomeBannerItem(row, true)))
}

export async function fetchAnnouncements(): Promise<Result<{ id: string; title: string; urgent: boolean }[]>> {
  return withData(await get('/bbs/common/announcements'), (data) =>
    rowsOf(data)
      .map(recordOf)
      .map(({ id, title, importance }) => ({ id: idOf(id), title: firstText(title), urgent: importance === 'high' })),
  )
}

export function fetchTodayAdverts() {
  return fetchAdverts((data) => {
    const lists = recordOf(data)
    return readPlacedAdverts(recordOf(lists.data).homeTodayAdverts ?? lists.homeTodayAdverts, isHomeTodayAdvert)
  })
}

export async function fetchRecommendedGoods(page: number): Promise<Result<PageOf<HomeGroupBuyItem>>> {
  const query = { page, list_rows: 6, lang: currentLang.value }
  return withPage(
    await get('/kobanest/forumproduct/index', query, inOwnLanguage()),
    { page, limit: query.list_rows, endsAt: 'lastPage', rowsIn: ['goods', 'products'] },
    readHomeGroupBuyItem,
  )
}

const FEED_PAGE = 15

/** Posts of the whole country, or of one region. */
export async function fetchHomeFeedPage(page: number, regionId = ''): Promise<Result<PageOf<ForumPost>>> {
  const everything = { category_id: '', tag: '', is_top: '', is_hot: '', is_banner: '' }
  const query = { page, limit: FEED_PAGE, area_id: regionId, ...everything, order: 'home_desc' }
  const result = await get('/bbs/post/list', { ...query, exclude_completed_listings: 1, include_media: 0 })
  const endsAt = ({ count, short, lastPage }: PageFacts) => !count || (lastPage ? page >= lastPage : short)
  return withPage(result, { ...query, endsAt }, (row) => shallowReactive(readHomeFeedPost(row)))
}

export interface HeroPost extends ForumPost {
  picture: string
}

/** Posts that were picked for the top of the page: for a region, else for everybody. */
export async function fetchHeroPosts(regionId = ''): Promise<Result<HeroPost[]>> {
  const flag = regionId ? 'is_banner' : 'is_banner_all'
  const everything = { category_id: '', tag: '', is_top: '', is_hot: '', is_featured: '', order: '' }
  const query = { page: 1, limit: 20, area_id: regionId, ...everything, is_banner: '', is_banner_all: '', [flag]: 1 }
  return withData(await get('/bbs/post/list', { ...query, exclude_completed_listings: 1 }), (data) =>
    rowsOf(data)
      .filter((row) => flagOf(wireOf<WirePost>(row)[flag]))
      .map((row) => shallowReactive({ ...readHomeFeedPost(row), picture: postMediaUrl(row) }))
      .filter(({ id, title }) => id && title),
  )
}

export interface AdvertArticle {
  title: string
  html: string
}

/** The article of an advert that has no link. Its pictures stay out. */
export async function fetchAdvertArticle(id: string): Promise<Result<AdvertArticle>> {
  const result = await get('/kobanest/article/adDetails', { id: id || undefined })
  return withData(result, (data, body) => {
    const { title, content } = recordOf(data ?? body)
    const html = typeof content === 'string' ? content : ''
    // The editor that these articles are written with leaves its escapes in.
    return { title: textOf(title), html: html.replace(/\\|<img\b[^>]*>/gi, '') }
  })
}

export interface LocalRssAnswer {
  /** False where nobody collects local news. */
  enabled: boolean
  /** The place has none of its own; these come from its region. */
  fallback: boolean
  places: LocalRssPlace[]
  rows: LocalRssItem[]
  more: boolean
  /** The server's clock, in unix seconds; 0 when it tells none. */
  time: number
}

export async function fetchLocalRss(
  selection: LocalRssSelection,
  { page = 1, full = false, category = '' } = {},
): Promise<Result<LocalRssAnswer>> {
  const fields = { ...selection, more: full ? 1 : 0, page, category }
  const result = await get('/bbs/localrss/index', fields, inOwnLanguage())
  return withData(result, (data, body) => {
    const { enabled, fallback, cities, items, more } = recordOf(data)
    return {
      enabled: flagOf(enabled),
      fallback: flagOf(fallback),
      places: placesOf(cities, selection.region_id),
      rows: listOf(items).map(localRssItem),
      more: flagOf(more),
      time: numberOf(body.time),
    }
  })
}

/** Empty where the translator has nothing. Not by news/api.ts, which is no part of the first screen. */
export const translateLocalRssTitle = async (title: string): Promise<Result<string>> =>
  withData(await requestTranslation([title]), (data) => extractSingleTranslatedText(data, ['translatedTitle', 'title']))
