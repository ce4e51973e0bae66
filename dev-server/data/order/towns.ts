// The third level of an address. A dozen towns have their real postal code; every other city has a 本町 without one.

import { type Area, areaNamed, areaOf, areas, areasIn } from '../forum/areas'

const known = [
  ['169-0073', '新宿区', '百人町'],
  ['169-0072', '新宿区', '大久保'],
  ['169-0075', '新宿区', '高田馬場'],
  ['171-0021', '豊島区', '西池袋'],
  ['134-0088', '江戸川区', '西葛西'],
  ['110-0005', '台東区', '上野'],
  ['332-0021', '川口市', '西川口'],
  ['231-0023', '横浜市', '中区山下町'],
  ['460-0011', '名古屋市', '中区大須'],
  ['542-0071', '大阪市', '中央区道頓堀'],
  ['812-0011', '福岡市', '博多区博多駅前'],
  ['900-0013', '那覇市', '牧志'],
]

function townsIn(city: Area) {
  const own = known.filter(([, name]) => name === city.name)
  return (own.length ? own : [['', city.name, '本町']]).map(([zip, , name], i) => ({
    id: city.id * 100 + i + 1,
    name,
    zip,
  }))
}

export function postalAreasIn(pid: number): { id: number; name: string }[] {
  const parent = areaOf(pid)
  if (parent?.level === 'city') return townsIn(parent)
  const inside = pid ? areasIn(pid) : areas.filter(({ level }) => level === 'prefecture')
  return inside.map(({ id, name }) => ({ id, name }))
}

export const places = known.flatMap(([zip, cityName]) => {
  const city = areaNamed(cityName)
  const prefecture = areaOf(city?.pid)
  const town = city && townsIn(city).find((town) => town.zip === zip)
  return prefecture && city && town ? [{ prefecture, city, town }] : []
})
