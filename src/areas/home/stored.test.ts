import { expect, test } from 'vitest'
import { storedHeroTexts, storedPlace, storedWeather } from './stored'

const odd = { a: 1 }
const city = { id: '札幌市', name: 'Sapporo', canonical_name: '札幌市', _isCity: true }

test.each([
  [storedPlace('1'), { parent: { id: 7, name: odd }, child: city }, { parent: { id: '7', name: '' }, child: city }],
  [storedPlace('1'), { parent: odd, child: 'text' }, { parent: null, child: null }],
  [
    storedWeather('1'),
    { time: odd, weather: { temp: 0, humidity: odd } },
    { time: 0, weather: { temp: '0', humidity: '' } },
  ],
  [storedHeroTexts({ id: 1, updatetime: 2 }, 'en-US'), { title: odd }, { title: '', excerpt: '' }],
])('stored fields of the wrong kind read as empty: %#', (value, written, read) => {
  localStorage.setItem(value.key, JSON.stringify(written))
  expect(value.read()).toMatchObject(read)
})
