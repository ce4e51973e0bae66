import { expect, test } from 'vitest'
import { translateLocalRssTitle } from '@/areas/home/api'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { localRssItem, nextPinEnd, placesOf, selectionOf } from './localRss'

const pinned = (...ends: unknown[]) => ends.map((pin_until, id) => localRssItem({ id, pinned: 1, pin_until }))

test.each([
  ['the first of two', pinned(1090, 1030), 1000, 30_500],
  ['one that has run out', pinned(900, 1060), 1000, 1000],
  ['none has time left', pinned(900, 1000), 1000, 1000],
  ['no usable end', pinned(undefined, 'soon'), 1000, undefined],
  ['no server time', pinned(1030), 0, undefined],
  ['far ahead', pinned(9e9), 1000, 2 ** 31 - 1],
  ['no pinned notice', [localRssItem({ pin_until: 1030 })], 1000, undefined],
])('the list is due again: %s', (_name, items, time, due) => expect(nextPinEnd(items, time)).toBe(due))

test('a pin that the server keeps after its end brings one reload', () => {
  const awaited = new Set<string>()
  expect(nextPinEnd(pinned(900, 1060), 1000, awaited)).toBe(1000)
  expect(nextPinEnd(pinned(900, 1060), 1001, awaited)).toBe(59_500)
})

test('a notice is dated by the Japanese calendar', () => {
  const publish_time = Date.UTC(2024, 11, 31, 15) / 1000
  expect(localRssItem({ publish_time, source_name: '港区', source_label: '' })).toMatchObject({
    date: '2025-01-01',
    source: '港区',
  })
  for (const time of ['x', 1e300]) expect(localRssItem({ publish_time: time }).date).toBe('')
})

test('places without a region or a name are none', () => {
  expect(selectionOf({ pref_id: 108 })).toBeUndefined()
  expect(selectionOf('[]')).toBeUndefined()
  expect(selectionOf({ region_id: 3 })).toEqual({ region_id: '3', pref_id: '', city: '' })
  expect(placesOf([{ city: '新宿区', pref_id: 108 }, { city: '' }, null], '3')).toEqual([
    { label: '新宿区', selection: { region_id: '3', pref_id: '108', city: '新宿区' } },
  ])
})

test.each([
  [['Rubbish day']],
  [{ translatedTitle: 'Rubbish day', text: 'Other' }],
  [{ data: { text: 'Rubbish day' } }],
])('a title is translated from %j', async (data) => {
  const calls = fakeNetwork(() => ({ code: 1, data }))
  expect(await translateLocalRssTitle('ごみの日')).toMatchObject({ data: 'Rubbish day' })
  expect(calls[0].body).toEqual({ texts: ['ごみの日'], lang: 'en' })
})
