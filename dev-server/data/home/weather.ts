// A weather for every place of Japan: its usual temperature of the month, a warmer afternoon, and a sky that changes from
// day to day and is the same for neighbours.

import { type Area, areasIn, pathOf } from '../forum/areas'
import { luck } from '../forum/posts'
import { placeName } from './placeNames'

/** From January, in Tokyo. */
const months = [5, 6, 10, 15, 19, 22, 26, 27, 24, 18, 13, 8]
/** The regions from north to south. */
const warmer = [-6, -2, 0, 0, 0, 0, 1, 4]
const skies = [0, 1, 1, 2, 2, 3, 3, 61, 63, 80]
const words: Record<number, string> = {
  0: '快晴',
  1: '晴れ',
  2: '一部曇り',
  3: '曇り',
  61: '雨',
  63: '雨',
  71: '雪',
  80: 'にわか雨',
}

/** Where the weather of a place is measured: the first town of the prefecture that stands for it. */
function stationOf(area: Area): Area {
  const [first] = areasIn(area.id)
  return area.level === 'city' || !first ? area : stationOf(first)
}

export function weatherAt(area: Area, lang: string, now = new Date()) {
  const [region, prefecture, city] = pathOf(area)
  const station = stationOf(area)
  const day = Math.floor((now.getTime() + 9 * 3_600_000) / 86_400_000)
  const hour = (now.getUTCHours() + 9) % 24
  const usual = months[now.getUTCMonth()] + warmer[region.id - 19_555]
  const swing = Math.round(4 * Math.sin(((hour - 8) / 24) * 2 * Math.PI))
  const temp = usual + swing + Math.round(luck(`heat${day}${region.id}`) * 4 - 2)
  const sky = skies[Math.floor(luck(`sky${day}${region.id}`) * skies.length)]
  const code = sky >= 61 && temp < 2 ? 71 : sky
  const named = (place: Area | undefined) => (place ? placeName(place.name, lang) : '')
  return {
    temp,
    code,
    text: words[code],
    feels_like: temp + (temp > 20 ? 1 : -2),
    humidity: Math.round(45 + luck(`damp${day}${region.id}`) * 25 + (code >= 61 ? 18 : 0)),
    area_name: named(prefecture ?? region),
    city_name: named(city),
    reference_name: city ? '' : named(station),
  }
}

/** Without a place the server tells the weather of the capital. */
export const capital = (): Area => areasIn(19_557)[0]
