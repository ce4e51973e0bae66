// The adverts of one place in the app. The server names a place by a code, or only in a label.

import { type Fields, firstText, listOf, recordOf, textOf } from '@/lib/fields'

export interface PlacedAdvert {
  picture: string
  title: string
  /** As the advert opener takes it. */
  item: Fields
}

const placedAt = (codes: string[], labels: string[]) => (row: unknown) => {
  const item = recordOf(row)
  const code = firstText(item.module, item.ad_module, item.adModule, item.position).toLowerCase()
  const names = [item.module_text, item.moduleText, item.type_text, item.typeText, item.ad_type_text, item.adTypeText]
  return (
    codes.includes(code) ||
    [...names, item.name, item.title].some((text) => labels.some((label) => textOf(text).toLowerCase().includes(label)))
  )
}

export const isHomeTodayAdvert = placedAt(
  ['home_today', 'home-today', 'home today'],
  ['トップ今日のおすすめ', '首页今日推荐', '首頁今日推薦', 'home today'],
)

export const isMyPageAdvert = placedAt(
  ['user_center', 'my_page', 'mypage'],
  ['マイページ', '个人中心', '個人中心', 'my page', 'mypage'],
)

/** What shows in a carousel: the place's adverts that have a picture. */
export const readPlacedAdverts = (rows: unknown, belongsHere: (row: unknown) => boolean): PlacedAdvert[] =>
  listOf(rows)
    .filter(belongsHere)
    .map(recordOf)
    .map((item) => ({
      item,
      title: firstText(item.title, item.name),
      picture: firstText(item.media, item.image, item.img, item.pic, item.cover),
    }))
    .filter(({ picture }) => picture)
